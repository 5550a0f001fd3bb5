using System.Formats.Tar;
using Microsoft.Win32.SafeHandles;

namespace Engine;

/// <summary>
/// The takes of all sound effects, as the build has rendered them (<c>tools/Bake</c>): WAV files in an archive beside the program.
/// </summary>
public sealed class StoredSounds
{
    public const string FileName = "Sounds.tar";

    /// <summary>Seconds. A few long effects, such as the murmur of a crowd, would take as much memory as all others.</summary>
    private const float LongestInMemory = 1;

    private readonly SafeFileHandle _file;
    private readonly ILookup<string, (long Start, long Length)> _takes;

    public StoredSounds(string path)
    {
        _file = File.OpenHandle(path);
        _takes = Entries(path).ToLookup(static take => NameOf(take.Name), static take => (take.DataOffset, take.Length));
    }

    public IEnumerable<string> Names => _takes.Select(static takes => takes.Key);

    /// <summary>What the archive calls a take, which is counted from 1.</summary>
    public static string FileOf(string name, int take) => $"{name}-{take}.wav";

    /// <summary>May be called on any thread. Long takes stay on the disk and are read while they play.</summary>
    public IReadOnlyList<Samples> Load(string name)
    {
        var takes = _takes[name].Select(take => WaveFile.Open(_file, take.Start, take.Length)).ToList();
        if (takes.Count == 0)
            throw new FileNotFoundException($"There is no sound {name}.");
        return takes.ConvertAll(static take => take.Seconds > LongestInMemory ? take : take.ToMemory());
    }

    private static string NameOf(string file) => file[..file.LastIndexOf('-')];

    private static IEnumerable<TarEntry> Entries(string path)
    {
        using var archive = new TarReader(File.OpenRead(path));
        while (archive.GetNextEntry() is { } entry)
            yield return entry;
    }
}
