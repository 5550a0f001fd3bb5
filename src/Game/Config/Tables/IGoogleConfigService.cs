namespace Zorvel.Config.Tables;

/// <summary>The records that a development build took from the designers' documents.</summary>
public interface IGoogleConfigService
{
    /// <summary>None for a record that was not fetched.</summary>
    T? Find<T>() where T : class;

    /// <summary>Fetches the chosen tables; a table that fails is logged, and it and those after it stay absent.</summary>
    Task Initialize();
}
