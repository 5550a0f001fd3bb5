using System.Text;

namespace Engine;

/// <summary>
/// Makes sounds from their texts, NAME.txt for an effect and NAME.tune for music, and keeps the finished samples
/// in a folder, so that each is rendered once.
/// </summary>
/// <param name="read">Gives the text of a file by its name, or null.</param>
/// <param name="cacheFolder">Empty for none.</param>
public sealed class SoundLibrary(Func<string, string?> read, string cacheFolder)
{
    public const string Effect = ".txt", Tune = ".tune";

    /// <summary>Goes up whenever a renderer gives other samples for the same text.</summary>
    private const int RendererVersion = 2;

    /// <summary>Seconds. A few long effects, such as the murmur of a crowd, would take as much memory as all others.</summary>
    private const float LongestInMemory = 1;

    public bool IsTune(string name) => read(name + Tune) != null;

    /// <summary>May be called on any thread; the takes of a sound are rendered side by side.</summary>
    public SoundClip Load(string name)
    {
        if (read(name + Effect) is { } text)
            return LoadEffect(name, text);
        if (read(name + Tune) != null)
            return new SoundClip(name, LoadTune(name));
        throw new FileNotFoundException($"There is no sound {name}.");
    }

    private SoundClip LoadEffect(string name, string text)
    {
        var recipe = new Recipe(name + Effect, text);
        var versions = new Samples[recipe.Versions];
        Parallel.For(0, versions.Length, i =>
            versions[i] = Cached($"{name}-{i + 1}", text, () => recipe.Render(i + 1)));
        return new SoundClip(name, versions);
    }

    private Samples LoadTune(string name)
    {
        var texts = new StringBuilder();
        var tune = new Tune(name + Tune, file =>
        {
            var text = read(file) ?? throw new FileNotFoundException($"{name} needs {file}, which is missing.");
            texts.Append(text);
            return text;
        });
        return Cached(name, texts.ToString(), tune.Render, isMusic: true);
    }

    /// <param name="isMusic">It stays on the disk, like every long sound.</param>
    private Samples Cached(string name, string text, Func<Samples> render, bool isMusic = false)
    {
        if (cacheFolder == "")
            return render();
        var cache = new CacheFolder(cacheFolder);
        var source = Encoding.UTF8.GetBytes($"{RendererVersion}\n{text}");
        if (Find() is { } kept)
            return kept;
        var samples = render();
        cache.Write(name, source, WaveFile.BytesOf(samples));
        return IsLong(samples) ? Find() ?? samples : samples;

        Samples? Find()
        {
            if (cache.Open(name, source) is not { } file)
                return null;
            var stored = WaveFile.Open(file, CacheFolder.ContentStart);
            return IsLong(stored) ? stored : stored.TakeToMemory();
        }

        bool IsLong(Samples sound) => isMusic || sound.Seconds > LongestInMemory;
    }
}
