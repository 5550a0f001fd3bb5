using System.Formats.Tar;
using Microsoft.Win32.SafeHandles;

namespace Engine;

/// <summary>
/// The takes of all sound effects, as the build has rendered them (<c>tools/Bake</c>): WAV files in an archive beside the program.
/// </summary>
public sealed class StoredSounds : IDisposable
{
    public const string FileName = "Sounds.tar";

    /// <summary>Seconds. A few long effects, such as the murmur of a crowd, would take as much memory as all others.</summary>
    private const float LongestInMemory = 1;

    private readonly SafeFileHandle _file;
    private readonly ILookup<string, (long Start, long Length)> _takes;

    public StoredSounds(string path)
    {
        _file = File.OpenHandle(path);
        _takes = Takes(path).ToLookup(static take => take.Name, static take => (take.Start, take.Length));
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

    public void Dispose() => _file.Dispose();

    private static string NameOf(string file) => file[..file.LastIndexOf('-')];

    /// <summary>Of a damaged archive those before the damage.</summary>
    private static List<(string Name, long Start, long Length)> Takes(string path)
    {
        var takes = new List<(string, long, long)>();
        using var archive = new TarReader(File.OpenRead(path));
        try
        {
            while (archive.GetNextEntry() is { } take)
                takes.Add((NameOf(take.Name), take.DataOffset, take.Length));
        }
        catch (Exception error) when (error is IOException or InvalidDataException)
        {
        }
        return takes;
    }
}
