namespace Zorvel.Pack;

/// <summary>What the tables point to: drawings, tunes and texts.</summary>
/// <param name="read">Gives a file by its path in the content, such as Texts/English.txt, or null.</param>
public sealed class ContentFiles(Func<string, string?> read)
{
    public static ContentFiles In(string folder) =>
        new(file => Path.Combine(folder, file) is var path && File.Exists(path) ? File.ReadAllText(path) : null);

    public string? Read(string file) => read(file);

    /// <summary>By folder and name, such as worlds/farm/sky; it may be another drawing in other colours.</summary>
    public bool HasDrawing(string name) => (read($"Drawings/{name}.svg") ?? read($"Drawings/{name}.dye")) != null;

    /// <summary>In English; no other language lacks what stands there.</summary>
    public bool HasText(string key) => read("Texts/English.txt")?.Contains($"\n{key} = ") == true;
}
