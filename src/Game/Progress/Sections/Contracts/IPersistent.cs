namespace Zorvel.Progress;

/// <summary>A section of the player's saved state. Whoever changes its model in place calls <see cref="SaveData"/>.</summary>
public interface IPersistent
{
    /// <summary>Raised with the model whenever it is to be saved.</summary>
    event Action<object>? OnDataUpdated;

    ProgressType ProgressType { get; }

    object GetData();

    void SetData(object data, bool notify);

    /// <summary>Moves the values of an older save into the model, once; tells whether there were any.</summary>
    bool MigrationData();

    void SaveData(bool notify);
}
