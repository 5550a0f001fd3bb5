using Newtonsoft.Json;
using Zorvel.Framework.Logging;
using Zorvel.Progress.Models;

namespace Zorvel.Progress.Local;

public sealed class LocalSaveService(World world, Container container, IProgressTransactionService transactions)
    : ILocalSaveService
{
    private readonly IReadOnlyList<IPersistent> _sections = container.ResolveAll<IPersistent>();

    public bool HasSavedProgress => _sections.Any(IsStored);

    public void Initialize()
    {
        foreach (var section in _sections)
            section.OnDataUpdated += model => Save(section, model);
    }

    public void CollectAllSaveData()
    {
        foreach (var section in _sections.Where(IsStored))
            transactions.AddTransaction(new(section.ProgressType, section.GetData()));
    }

    public void LoadProgress(bool saveFromServer)
    {
        foreach (var section in _sections.Where(IsStored))
        {
            if (Read(section, world.Storage.GetText(KeyOf(section))) is { } model)
                section.SetData(model, saveFromServer);
            else
                world.Storage.SetAside(KeyOf(section));
        }
        Log.Progress.Info("Load local progress data.");
    }

    public bool MigrationProgress() => _sections.Count(Migrate) > 0;

    public void SetData(ProgressType progressType, string data)
    {
        var section = SectionOf(progressType);
        // What cannot be read must not take the place of what can.
        if (!string.IsNullOrEmpty(data) && Read(section, data) != null)
            world.Storage.Set(KeyOf(section), data);
    }

    public T? GetDataOfType<T>(ProgressType progressType) where T : class, IModelProgress
    {
        var section = SectionOf(progressType);
        return IsStored(section) ? Read(section, world.Storage.GetText(KeyOf(section))) as T : null;
    }

    private void Save(IPersistent section, object model)
    {
        var text = JsonConvert.SerializeObject(model, SerializationSettings.Settings);
        transactions.AddTransaction(new(section.ProgressType, section.GetData()));
        world.Storage.Set(KeyOf(section), text);
        world.Events.Add(KeyOf(section), "saved");
    }

    private static object? Read(IPersistent section, string text)
    {
        try
        {
            return JsonConvert.DeserializeObject(text, section.GetData().GetType(), SerializationSettings.Reading);
        }
        catch (JsonException error)
        {
            Log.Progress.Error($"The saved section {section.ProgressType} cannot be read.", error);
            return null;
        }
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
}
