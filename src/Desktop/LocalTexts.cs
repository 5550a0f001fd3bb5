using Zorvel.Services.Vexo;

namespace Zorvel.Desktop;

/// <summary>The texts of the game by key, in one column for each language.</summary>
public sealed class LocalTexts
{
    private readonly Dictionary<(string Key, VexoKitLanguage Language), string> _texts = [];

    public static LocalTexts Read(World world)
    {
        var texts = new LocalTexts();
        using var stream = world.Options.Content?.GetManifestResourceStream("Texts/texts.csv");
        if (stream != null)
            texts.Read(new StreamReader(stream).ReadToEnd());
        return texts;
    }

    /// <summary>In English where the language has no text of its own.</summary>
    public string? Find(string key, VexoKitLanguage language) =>
        _texts.GetValueOrDefault((key, language)) ?? _texts.GetValueOrDefault((key, VexoKitLanguage.English));

    private void Read(string table)
    {
        var rows = CsvReader.Read(table, new CsvOptions { SkipBlankLines = true }).Select(row => row.Cells).ToList();
        var languages = rows[0].Skip(1).Select(Enum.Parse<VexoKitLanguage>).ToList();
        foreach (var row in rows.Skip(1))
        {
            foreach (var (language, text) in languages.Zip(row.Skip(1)).Where(cell => cell.Second != ""))
                _texts.Add((row[0], language), text);
        }
    }
}
