using System.Runtime.InteropServices;
using Microsoft.Win32.SafeHandles;

namespace Engine;

/// <summary>The folder in which a game keeps its own files between two runs; a game without one keeps nothing.</summary>
public sealed partial class DataFolder(string path)
{
    /// <summary>As Linux and macOS number it.</summary>
    private const int ReadOnlyDisk = 30;

    public string Path { get; } = path == "" ? "" : System.IO.Path.GetFullPath(path);

    public bool Exists => Path != "" && Directory.Exists(Path);

    /// <summary>For what took long to make; empty in a game without a folder.</summary>
    public string Cache => Path == "" ? "" : PathTo("Cache");

    /// <summary>
    /// The folders of the cache that the game has made itself. The player may have named any folder for his saves, and what
    /// a link leads to is not the game's.
    /// </summary>
    public IReadOnlyList<string> CacheFolders =>
        IsOwn(Cache) ? [.. CacheFolder.Names.Select(name => System.IO.Path.Combine(Cache, name)).Where(IsOwn)] : [];

    /// <summary>Comes before every step that changes a kept file, with the step and the file; what it throws happens instead.</summary>
    public Action<DiskStep, string>? Interference { get; set; }

    /// <summary>A text that must not be lost, by the name of its file; none in a game without a folder.</summary>
    /// <param name="isWhole">Judges a text that has no checksum.</param>
    public SparedFile? FileOf(string name, Predicate<string> isWhole) => Path == "" ? null : new SparedFile(this, name, isWhole);

    /// <summary>A file or folder of the game by its name.</summary>
    public string PathTo(string name) => System.IO.Path.Combine(Path, name);

    /// <summary>Keeps other programs out until the claim is disposed or this one ends. A folder that cannot be written needs none.</summary>
    /// <exception cref="FolderInUseException">Another program has claimed it.</exception>
    public IDisposable? Claim()
    {
        var mark = PathTo("in-use");
        if (Path == "" || !TryCreate(mark))
            return null;
        try
        {
            return new HeldFiles().Try(() => Lock(mark));
        }
        catch (UnauthorizedAccessException)
        {
            return null;
        }
        catch (IOException)
        {
            throw new FolderInUseException($"The game runs already with the saves in {Path}.");
        }
    }

    /// <summary>Gives the cache back to the disk; false if there was none.</summary>
    internal bool MakeRoom()
    {
        var files = CacheFolders.SelectMany(Directory.GetFiles).Where(CacheFolder.IsKept).ToList();
        files.ForEach(File.Delete);
        return files.Count > 0;
    }

    /// <summary>Other users of the machine cannot read it.</summary>
    internal void WriteDraft(string file, byte[] content)
    {
        Directory.CreateDirectory(Path);
        var draft = DraftOf(file);
        Interference?.Invoke(DiskStep.Write, draft);
        // One that a run of another user left behind could not be written to.
        File.Delete(draft);
        var options = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using var stream = new FileStream(draft, options);
        stream.Write(content);
        stream.Flush(flushToDisk: true);
    }

    /// <summary>The draft takes the file's place; whenever the program dies, the file holds the old content or the new one.</summary>
    internal void PublishDraft(string file)
    {
        Interference?.Invoke(DiskStep.Rename, file);
        File.Move(DraftOf(file), file, overwrite: true);
    }

    /// <summary>Without it a power cut could undo the last renames, and not in their order. Windows sees to that itself.</summary>
    internal void Sync(string folder)
    {
        Interference?.Invoke(DiskStep.Sync, folder);
        if (OperatingSystem.IsWindows())
            return;
        using var opened = new SafeFileHandle(Open(folder, 0), ownsHandle: true);
        if (!opened.IsInvalid)
            RandomAccess.FlushToDisk(opened);
    }

    /// <summary>Network folders lock only what is open for writing, and the mark of another user may only be read.</summary>
    private static SafeFileHandle Lock(string mark)
    {
        try
        {
            return File.OpenHandle(mark, FileMode.Open, FileAccess.Write, FileShare.None);
        }
        catch (Exception error) when (error is UnauthorizedAccessException || error.HResult == ReadOnlyDisk)
        {
            return File.OpenHandle(mark, FileMode.Open, FileAccess.Read, FileShare.None);
        }
    }

    private static string DraftOf(string file) => $"{file}.new";

    [LibraryImport("libc", EntryPoint = "open", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int Open(string path, int flags);

    private bool TryCreate(string file)
    {
        try
        {
            Directory.CreateDirectory(Path);
            File.OpenHandle(file, FileMode.CreateNew, FileAccess.Write).Dispose();
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return File.Exists(file);
        }
    }

    private static bool IsOwn(string folder) => Directory.Exists(folder) && new DirectoryInfo(folder).LinkTarget == null;
}

/// <summary>What changes a kept file on the disk.</summary>
public enum DiskStep
{
    Write,
    Rename,
    Sync,
}

/// <summary>Two programs that save into one folder would undo each other.</summary>
public sealed class FolderInUseException(string message) : Exception(message);
