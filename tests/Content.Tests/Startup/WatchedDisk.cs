using Zorvel.Desktop.Server;

namespace Zorvel.Content.Tests.Startup;

/// <summary>Counts the steps in which a game writes its save and its store's ledger. It keeps what each could leave behind, and lets some fail.</summary>
internal sealed class WatchedDisk
{
    private readonly string _folder;
    private IReadOnlyDictionary<string, byte[]> _synced;

    /// <param name="fails">Tells by its number, from 1 on, whether a step fails.</param>
    public WatchedDisk(DataFolder folder, Predicate<int>? fails = null)
    {
        _folder = folder.Path;
        _synced = Files();
        folder.Interference = (step, file) =>
        {
            // The stand-in's file is only a copy of the save.
            if (Path.GetFileName(file).StartsWith(Path.GetFileNameWithoutExtension(LocalServer.FileName)))
                return;
            Steps++;
            // The program dies here, or the power goes and takes along what was not synced.
            Moments.Add(Files());
            Moments.Add(_synced);
            if (fails?.Invoke(Steps) == true)
                throw new IOException($"{step} of {file} fails.");
            if (step == DiskStep.Sync)
                _synced = Files();
        };
    }

    public int Steps { get; set; }

    /// <summary>The files that the next start could find.</summary>
    public List<IReadOnlyDictionary<string, byte[]>> Moments { get; } = [];

    /// <summary>What stands on the disk at each moment, each different state once.</summary>
    public List<T> Finds<T>(Func<World, T> look) => [.. Moments.Select(files => Find(files, look)).Distinct()];

    public static T Find<T>(IReadOnlyDictionary<string, byte[]> files, Func<World, T> look)
    {
        var folder = Directory.CreateTempSubdirectory("moment-").FullName;
        foreach (var (name, content) in files)
            File.WriteAllBytes(Path.Combine(folder, name), content);
        using (var world = new World(new WorldOptions { Scripted = true, DataFolder = folder }))
        {
            var found = look(world);
            Assert.Equal(StorageDamage.None, world.Storage.Damage);
            world.Storage.Seal();
            Directory.Delete(folder, recursive: true);
            return found;
        }
    }

    private Dictionary<string, byte[]> Files() =>
        Directory.Exists(_folder) ? Directory.GetFiles(_folder, "*.json").ToDictionary(static file => Path.GetFileName(file), File.ReadAllBytes) : [];
}
