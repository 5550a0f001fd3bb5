using System.Text.RegularExpressions;

namespace Engine.Baking;

/// <summary>
/// Another drawing in other colours. Its file names that drawing in the first line, and in each further one some colours
/// and what takes their place: <c>#FFE27A #FFC531 > #7FA8C9 #5482AC</c>. A line such as <c>detail 4</c> has it painted so much finer,
/// for places where it is shown large, and the line <c>still</c> makes one sprite of it, for places where nothing of it moves.
/// </summary>
internal sealed partial class Dye
{
    public const string Extension = ".dye";

    private readonly Dictionary<string, string> _colors = new(StringComparer.OrdinalIgnoreCase);
    private readonly string _detail = "";
    private readonly bool _isStill;

    /// <param name="file">Named where the text has a mistake.</param>
    public Dye(string file, string text)
    {
        var lines = text.Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);
        Of = lines[0];
        foreach (var line in lines.Skip(1))
        {
            if (line.Split(' ') is ["detail", var detail])
                _detail = $"data-detail=\"{detail}\" ";
            else if (line == "still")
                _isStill = true;
            else if (!AddColors(line))
                throw new FormatException($"In {file} each of some colours needs another that takes its place, not \"{line}\".");
        }
    }

    /// <summary>The drawing that is dyed, by folder and name.</summary>
    public string Of { get; }

    /// <summary>The file of the dyed drawing, whose parts are named like the new drawing.</summary>
    public string Apply(string svg, string name) =>
        Color().Replace(WithoutParts(WithoutDetail(svg)), match => _colors.GetValueOrDefault(match.Value, match.Value))
            .Replace(ShortName(Of) + "-", ShortName(name) + "-")
            .Replace("<svg ", $"<svg {_detail}");

    private string WithoutDetail(string svg) => _detail == "" ? svg : Detail().Replace(svg, "", 1);

    private string WithoutParts(string svg) => _isStill ? PartId().Replace(svg, "") : svg;

    private bool AddColors(string line)
    {
        if (line.Split('>') is not [var before, var after])
            return false;
        var (old, others) = (Words(before), Words(after));
        return old.Length > 0 && old.Length == others.Length && old.Concat(others).All(IsColor)
            && old.Zip(others).All(pair => _colors.TryAdd(pair.First, pair.Second));
    }

    private static string[] Words(string text) => text.Split(' ', StringSplitOptions.RemoveEmptyEntries);

    private static bool IsColor(string word) => Color().Match(word).Value == word;

    private static string ShortName(string name) => name[(name.LastIndexOf('/') + 1)..];

    [GeneratedRegex(" data-detail=\"[^\"]*\"")]
    private static partial Regex Detail();

    [GeneratedRegex("(?<=<g) id=\"[^\"]*\"")]
    private static partial Regex PartId();

    [GeneratedRegex("#[0-9A-Fa-f]{6}")]
    private static partial Regex Color();
}
