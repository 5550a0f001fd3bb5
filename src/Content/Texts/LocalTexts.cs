using Zorvel.Framework.Vexo;

namespace Zorvel.Content.Texts;

/// <summary>The texts of the game by key, read from a file for each language.</summary>
public sealed class LocalTexts(World world)
{
    private readonly Dictionary<VexoKitLanguage, Dictionary<string, string>> _languages = [];

    /// <summary>In English where the language has no text of its own.</summary>
    public string? Find(string key, VexoKitLanguage language) => Own(key, language) ?? Own(key, VexoKitLanguage.English);

    /// <summary>None where the language itself has no text.</summary>
    public string? Own(string key, VexoKitLanguage language) => TextsOf(language).GetValueOrDefault(key);

    public IEnumerable<string> Keys => TextsOf(VexoKitLanguage.English).Keys;

    private Dictionary<string, string> TextsOf(VexoKitLanguage language)
    {
        if (!_languages.TryGetValue(language, out var texts))
            _languages.Add(language, texts = Read(language));
        return texts;
    }

    /// <summary>Lines such as "ui/text/01 = Start"; those with a # in front are notes for translators.</summary>
    private Dictionary<string, string> Read(VexoKitLanguage language)
    {
        using var stream = world.Options.Content?.GetManifestResourceStream($"Texts/{language}.txt");
        if (stream == null)
            return [];
        return new StreamReader(stream).ReadToEnd()
            .Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries)
            .Where(line => !line.StartsWith('#'))
            .Select(line => line.Split(" = ", 2))
            .ToDictionary(line => line[0], line => line[1]);
    }
}
