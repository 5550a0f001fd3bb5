/*
 * Compares the language files with the English one, and the table cells with the English keys.
 * Check reads English first, since all later steps rest on it, then the other languages, and last
 * searches the cells for keys. Read turns a file into a dictionary that keeps line numbers, so
 * that complaints can point to the line.
 */
using System.Text.RegularExpressions;
using Zorvel.Framework.Vexo;

namespace Zorvel.Pack.Rules;

/// <summary>Every language has every text, with the places for values that the English one has, and the tables name no other.</summary>
internal static partial class TextRules
{
    private const string Separator = " = ";

    public static void Check(Complaints complaints)
    {
        // Without an English file the dictionary is empty, so the texts of other languages and the
        // keys in tables are then reported as unknown.
        var english = Read(VexoKitLanguage.English, complaints) ?? [];
        foreach (var language in Enum.GetValues<VexoKitLanguage>().Where(language => language != VexoKitLanguage.English))
        {
            if (Read(language, complaints) is { } texts)
                Compare(texts, language, english, complaints);
        }
        complaints.Cells(cell => Key().Matches(cell).Select(key => key.Value).Where(key => !english.ContainsKey(key)).Select(key => $"there is no text {key}"));
    }

    private static string FileOf(VexoKitLanguage language) => $"Texts/{language}.txt";

    private static void Compare(
        Dictionary<string, (int Line, string Text)> texts, VexoKitLanguage language, Dictionary<string, (int Line, string Text)> english, Complaints complaints)
    {
        foreach (var (key, place) in english.Where(text => !texts.ContainsKey(text.Key)))
            complaints.ContentFile(FileOf(VexoKitLanguage.English), place.Line, 1, $"{language}.txt has no {key}");
        foreach (var (key, (line, text)) in texts)
        {
            if (!english.TryGetValue(key, out var original))
                complaints.ContentFile(FileOf(language), line, 1, $"English.txt has no {key}");
            else if (!Places(text).SequenceEqual(Places(original.Text)))
                complaints.ContentFile(FileOf(language), line, 1, $"{key} has other places for values than in English.txt: '{original.Text}'");
        }
    }

    /// <summary>By key; none for a language that the game does not speak.</summary>
    private static Dictionary<string, (int Line, string Text)>? Read(VexoKitLanguage language, Complaints complaints)
    {
        var file = FileOf(language);
        if (complaints.Content.Read(file) is not { } content)
            return null;
        var texts = new Dictionary<string, (int Line, string Text)>();
        // Index comes before Where, so skipped blank and # lines still count and index + 1 is the
        // true line number. Trim also takes off a carriage return.
        foreach (var (index, line) in content.Split('\n').Select(line => line.Trim()).Index().Where(line => line.Item != "" && !line.Item.StartsWith('#')))
        {
            // Only the first separator splits, so the text may hold ' = ' itself. A key with an
            // empty text fails, because Trim leaves 'KEY =' without the closing space.
            if (line.Split(Separator, 2) is not [var key, var text])
                complaints.ContentFile(file, index + 1, 1, $"'{line}' is not written KEY{Separator}TEXT");
            else if (!texts.TryAdd(key, (index + 1, text)))
                complaints.ContentFile(file, index + 1, 1, $"{key} stands here twice");
        }
        return texts;
    }

    /// <summary>
    /// Sorted, so a translation may reorder its places: '{1} of {0}' equals '{0} of {1}', but '{0}
    /// {0}' differs from '{0}'.
    /// </summary>
    private static IEnumerable<string> Places(string text) => Place().Matches(text).Select(match => match.Value).Order();

    /// <summary>
    /// At least two parts must follow: ui/shop/title is a key, ui/shop is not.
    /// </summary>
    [GeneratedRegex(@"ui(/[\w-]+){2,}")]
    private static partial Regex Key();

    [GeneratedRegex(@"\{\d\}")]
    private static partial Regex Place();
}
