using System.Formats.Tar;
using System.Text;

namespace Engine.Baking;

/// <summary>Renders the recipes of sound effects into the archive from which the engine plays them. A take whose recipe is still the same comes from a folder that keeps it.</summary>
internal sealed class SoundStore(string folder)
{
    private static readonly byte[] Version = SourceCode.HashOf("Sounds");

    private readonly CacheFolder _kept = new(folder);

    public IReadOnlyList<StoredTake> Render(string file)
    {
        var (name, text) = (Path.GetFileNameWithoutExtension(file), File.ReadAllText(file));
        var recipe = new Recipe(Path.GetFileName(file), text);
        byte[] source = [.. Version, .. Encoding.UTF8.GetBytes(text)];
        return [.. Enumerable.Range(1, recipe.Versions).AsParallel().AsOrdered().Select(take => Render(StoredSounds.FileOf(name, take), source, () => recipe.Render(take)))];
    }

    private StoredTake Render(string file, byte[] source, Func<Samples> render)
    {
        if (_kept.Read(file, source) is { } kept)
            return new StoredTake(file, kept.ToArray());
        var content = WaveFile.BytesOf(render());
        _kept.Write(file, source, content);
        return new StoredTake(file, content);
    }

    public static void Write(string path, IEnumerable<StoredTake> takes)
    {
        // A build may be stopped at any time.
        var draft = $"{path}.{Path.GetRandomFileName()}";
        using (var archive = new TarWriter(File.Create(draft)))
        {
            foreach (var take in takes)
                archive.WriteEntry(new UstarTarEntry(TarEntryType.RegularFile, take.File) { DataStream = new MemoryStream(take.Content) });
        }
        File.Move(draft, path, overwrite: true);
    }
}

/// <summary>A take as a file of the archive.</summary>
internal sealed record StoredTake(string File, byte[] Content);
