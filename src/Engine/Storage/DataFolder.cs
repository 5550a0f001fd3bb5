namespace Engine;

/// <summary>The folder in which a game keeps its own files between two runs; a game without one keeps nothing.</summary>
public sealed class DataFolder(string path)
{
    public string Path { get; } = path == "" ? "" : System.IO.Path.GetFullPath(path);

    public bool Exists => Path != "" && Directory.Exists(Path);

    /// <summary>The paths of the folders in it. Links are no folders: what they lead to is not the game's.</summary>
    public IReadOnlyList<string> Subfolders =>
        Exists
            ? [.. new DirectoryInfo(Path).EnumerateDirectories().Where(IsOwn).Select(folder => folder.FullName).Order(StringComparer.Ordinal)]
            : [];

    /// <summary>A file or folder of the game by its name.</summary>
    public string PathTo(string name) => System.IO.Path.Combine(Path, name);

    /// <summary>Deletes one of the subfolders with all that is in it; of a link inside, only the link.</summary>
    /// <exception cref="ArgumentException">The path is not one of the subfolders.</exception>
    public void Delete(string subfolder)
    {
        if (!Subfolders.Contains(subfolder))
            throw new ArgumentException($"{subfolder} is no folder of the game.");
        Directory.Delete(subfolder, recursive: true);
    }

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

    private static bool IsOwn(DirectoryInfo folder) => folder.LinkTarget == null;
}
