namespace Zorvel.Progress.Local;

/// <summary>Keeps the sections on the device.</summary>
public interface ILocalSaveService : ISectionSource
{
    /// <summary>From now on every change of a section is saved at once.</summary>
    void Initialize();

    bool HasSavedProgress { get; }

    /// <summary>Queues every stored section for the cloud.</summary>
    void CollectAllSaveData();

    /// <summary>Gives the sections what is stored; with notice when it came from the server.</summary>
    void LoadProgress(bool saveFromServer);

    /// <summary>Takes over the values of older saves; tells whether there were any.</summary>
    bool MigrationProgress();

    /// <summary>Stores a section whose damage was mended, keeps the damaged text beside it, and has the player told.</summary>
    void SaveMended(IPersistent section);

    /// <summary>Stores a section as it came from the server, to be loaded afterwards.</summary>
    void SetData(ProgressType progressType, string data);
}
