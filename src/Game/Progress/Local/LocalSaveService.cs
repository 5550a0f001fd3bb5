using Newtonsoft.Json;
using Zorvel.Framework.Logging;
using Zorvel.Framework.Startup;
using Zorvel.Progress.Server;

namespace Zorvel.Progress.Local;

/// <summary>Keeps the sections on the device.</summary>
public sealed class LocalSaveService(
    World world, Container container, ProgressTransactionService transactions, UncomparedSave uncomparedSave) : ISectionSource
{
    private readonly IReadOnlyList<IPersistent> _sections = container.ResolveAll<IPersistent>();
    private readonly Notices _notices = Notices.Of(world);

    public bool HasSavedProgress => _sections.Any(IsStored);

    /// <summary>From now on every change of a section is saved at once.</summary>
    public void Initialize()
    {
        foreach (var section in _sections)
            section.OnDataUpdated += model => Save(section, model);
        world.Storage.Failed += error => _notices.Add(error is UnreadFileException ? Notices.SaveUnread : Notices.CannotSave, world.DataFolder.Path);
        // Its whole path would be too long for a line.
        world.Storage.SetAside += place => _notices.Add(Notices.OtherSave, $"{Path.GetDirectoryName(place)}:\n{Path.GetFileName(place)}");
        if (NoticeOf(world.Storage.Damage) is { } notice)
            _notices.Add(notice, world.DataFolder.Path);
        // Every section is stored from the first start on.
        if (world.Storage.Damage == StorageDamage.Mended)
            _sections.Where(section => !IsStored(section)).ToList().ForEach(TellLost);
    }

    /// <summary>Queues every stored section for the cloud.</summary>
    public void CollectAllSaveData()
    {
        foreach (var section in _sections.Where(IsStored))
            transactions.AddTransaction(new(section.ProgressType, section.GetData()));
    }

    /// <summary>Gives the sections what is stored; with notice when it came from the server.</summary>
    public void LoadProgress(bool saveFromServer)
    {
        foreach (var section in _sections.Where(IsStored))
        {
            var stored = Stored(section);
            if (stored.IsWhole)
                section.SetData(stored.Model!, saveFromServer);
            else
                Rescue(section, stored.Model);
        }
        Log.Progress.Info("Load local progress data.");
    }

    /// <summary>Takes over the values of older saves; tells whether there were any.</summary>
    public bool MigrationProgress() => _sections.Where(Migrate).ToList() is not [];

    /// <summary>Stores a section whose damage was mended, keeps the damaged text beside it, and has the player told.</summary>
    public void SaveMended(IPersistent section)
    {
        world.Storage.KeepCopy(KeyOf(section));
        Save(section, section.GetData());
        _notices.Add(Notices.SectionMended, NameKeyOf(section));
    }

    /// <summary>Stores a section as it came from the server, to be loaded afterwards. What cannot be read at all takes the place of nothing.</summary>
    public void SetData(ProgressType progressType, string data)
    {
        var section = SectionOf(progressType);
        if (SectionReading.Of(section, data) is not { Model: { } model } reading)
            return;
        world.Storage.Set(KeyOf(section), data);
        if (reading.IsWhole)
            return;
        section.SetData(model, notify: false);
        SaveMended(section);
    }

    public T? GetDataOfType<T>(ProgressType progressType) where T : class, IModelProgress
    {
        var section = SectionOf(progressType);
        return IsStored(section) ? Stored(section).Model as T : null;
    }

    private static string? NoticeOf(StorageDamage damage) => damage switch
    {
        StorageDamage.WentBack => Notices.SaveWentBack,
        StorageDamage.Mended => Notices.SaveMended,
        StorageDamage.Lost => Notices.SaveLost,
        _ => null,
    };

    private void Save(IPersistent section, object model)
    {
        var text = JsonConvert.SerializeObject(model, SerializationSettings.Settings);
        transactions.AddTransaction(new(section.ProgressType, section.GetData()));
        world.Storage.Set(KeyOf(section), text);
        world.Events.Add(KeyOf(section), "saved");
    }

    private SectionReading Stored(IPersistent section) => SectionReading.Of(section, world.Storage.GetText(KeyOf(section)));

    /// <summary>Goes back to the section's last good text, or else keeps what can be read of the damaged one.</summary>
    private void Rescue(IPersistent section, object? remains)
    {
        var lastGood = world.Storage.LastGoodText(KeyOf(section)) is { } text ? SectionReading.Of(section, text) : null;
        if ((lastGood is { IsWhole: true } ? lastGood.Model : remains) is { } model)
        {
            section.SetData(model, notify: false);
            SaveMended(section);
            return;
        }
        world.Storage.KeepCopy(KeyOf(section));
        world.Storage.Delete(KeyOf(section));
        TellLost(section);
    }

    private void TellLost(IPersistent section)
    {
        uncomparedSave.Note(section.ProgressType);
        _notices.Add(Notices.SectionLost, NameKeyOf(section));
    }

    /// <summary>A section that fails must not keep the others from their old values.</summary>
    private static bool Migrate(IPersistent section)
    {
        try
        {
            return section.MigrationData();
        }
        catch (Exception error)
        {
            Log.Migration.Error($"The old values of {section.ProgressType} could not be taken over.", error);
            return false;
        }
    }

    private IPersistent SectionOf(ProgressType progressType) => _sections.First(section => section.ProgressType == progressType);

    private bool IsStored(IPersistent section) => world.Storage.Has(KeyOf(section));

    private static string KeyOf(IPersistent section) => section.ProgressType.ToString();

    private static string NameKeyOf(IPersistent section) => $"ui/section/{section.ProgressType}";
}

/// <summary>A place where the player's state is stored.</summary>
public interface ISectionSource
{
    /// <summary>A copy of a section as it is stored there.</summary>
    T? GetDataOfType<T>(ProgressType progressType) where T : class, IModelProgress;
}

public static class StorageExtensions
{
    /// <summary>Copies a damaged text to a key that nothing writes to. The same text is kept once.</summary>
    public static void KeepCopy(this Storage storage, string key)
    {
        var (text, number) = (storage.GetText(key), 1);
        while (storage.Has(Place()) && storage.GetText(Place()) != text)
            number++;
        storage.Set(Place(), text);

        string Place() => $"{key} unreadable {number}";
    }
}
