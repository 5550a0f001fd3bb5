using Zorvel.Framework.Builds;
using Zorvel.Framework.Logging;

namespace Zorvel.Config.Tables;

/// <summary>Lets a development build try out tables from the designers' documents before they are shipped.</summary>
/// <param name="storage">Keeps the version that the developer chose under each table's key.</param>
public sealed class GoogleConfigService(ISheetSource sheets, BuildEnvironmentConfig environment, Storage storage) : IGoogleConfigService
{
    private readonly Dictionary<Type, object> _records = [];

    public T? Find<T>() where T : class => _records.GetValueOrDefault(typeof(T)) as T;

    public async Task Initialize()
    {
        if (environment.BuildEnvironment != BuildEnvironment.Development)
            return;
        try
        {
            foreach (var table in ConfigTable.All)
                await Fetch(table);
        }
        catch (Exception error)
        {
            Log.Config.Error(error.Message);
        }
    }

    private async Task Fetch(ConfigTable table)
    {
        var version = table.VersionKey is { } key ? storage.GetInt(key, ConfigTable.NotChosen) : ConfigTable.NotChosen;
        var record = await table.Make(sheets, version);
        if (record is INeedsRows { HasRows: false })
            Log.Config.Error($"Version {version} of {table.Member} has no rows, so it is not tried out.");
        else if (record != null)
            _records[table.Record] = record;
    }
}

/// <summary>The records that a development build took from the designers' documents.</summary>
public interface IGoogleConfigService
{
    /// <summary>None for a record that was not fetched.</summary>
    T? Find<T>() where T : class;

    /// <summary>Fetches the chosen tables; a table that fails is logged, and it and those after it stay absent.</summary>
    Task Initialize();
}
