namespace Engine;

/// <summary>The folder in which a game keeps its own files between two runs; a game without one keeps nothing.</summary>
public sealed class DataFolder(string path)
{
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
            return File.OpenHandle(mark, FileMode.Open, FileAccess.Read, FileShare.None);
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

/// <summary>Two programs that save into one folder would undo each other.</summary>
public sealed class FolderInUseException(string message) : Exception(message);
