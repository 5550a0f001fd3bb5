namespace Engine;

/// <summary>A player may keep a file elsewhere and leave a link in its place.</summary>
internal static class Links
{
    /// <summary>As many as Linux follows.</summary>
    private const int Most = 40;

    /// <summary>Where a file lies, or would lie, to which a link leads; without one it is where its path says.</summary>
    /// <exception cref="IOException">The folder there is missing, as on a disk that is not mounted, or the links go in a circle.</exception>
    public static string Follow(string file)
    {
        if (new FileInfo(file).LinkTarget == null)
            return file;
        var place = Resolve(file, 0);
        return Directory.Exists(Path.GetDirectoryName(place)) ? place : throw new IOException($"{file} leads to {place}, whose folder is missing.");
    }

    /// <summary>A relative link counts from where its folder really is, which .NET's own way of following it forgets.</summary>
    private static string Resolve(string path, int links)
    {
        if (links > Most)
            throw new IOException($"The links at {path} go in a circle.");
        if (Path.GetDirectoryName(path) is not { } parent)
            return path;
        var folder = Resolve(parent, links);
        var place = Path.Join(folder, Path.GetFileName(path));
        return new FileInfo(place).LinkTarget is { } target ? Resolve(Path.Combine(folder, target), links + 1) : place;
    }
}
