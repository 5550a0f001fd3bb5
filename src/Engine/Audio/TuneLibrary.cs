using System.Text;

namespace Engine;

/// <summary>Makes tunes from their texts, NAME.tune, and keeps the finished samples in a folder, so that each is rendered once.</summary>
/// <param name="read">Gives the text of a file by its name, or null.</param>
/// <param name="cacheFolder">Empty for none.</param>
public sealed class TuneLibrary(Func<string, string?> read, string cacheFolder)
{
    public const string Extension = ".tune";

    /// <summary>Goes up whenever a renderer gives other samples for the same text.</summary>
    private const int RendererVersion = 2;

    public bool Has(string name) => read(name + Extension) != null;

    /// <summary>May be called on any thread. A tune that is kept stays on the disk.</summary>
    public Samples Load(string name)
    {
        var texts = new StringBuilder();
        var tune = new Tune(name + Extension, file =>
        {
            var text = read(file) ?? throw new FileNotFoundException($"{name} needs {file}, which is missing.");
            texts.Append(text);
            return text;
        });
        if (cacheFolder == "")
            return tune.Render();
        var cache = new CacheFolder(cacheFolder);
        var source = Encoding.UTF8.GetBytes($"{RendererVersion}\n{texts}");
        if (Find() is { } kept)
            return kept;
        var samples = tune.Render();
        cache.Write(name, source, WaveFile.BytesOf(samples));
        return Find() ?? samples;

        Samples? Find() => cache.Open(name, source) is { } file
            ? WaveFile.Open(file, CacheFolder.ContentStart, RandomAccess.GetLength(file) - CacheFolder.ContentStart)
            : null;
    }
}
