using System.Text.RegularExpressions;

namespace Engine;

/// <summary>Everything a tune's text says, includes read in. Content/Music/README.md tells the format.</summary>
internal sealed partial class TuneSheet
{
    private readonly Func<string, string> _open;
    private object? _block;

    /// <param name="open">Gives the text of a file by its name.</param>
    public TuneSheet(string name, Func<string, string> open)
    {
        _open = open;
        Read(name);
    }

    public double Tempo { get; private set; } = 120;
    public double Meter { get; private set; } = 4;
    public double Transpose { get; private set; }
    public double Level { get; private set; } = -18;
    public (double Share, double Unit) Swing { get; private set; } = (.5, .5);
    public TuneValues Room { get; private set; } = TuneValues.Read("time=1.2 damp=.3");
    public string[] Song { get; private set; } = [];
    public Dictionary<string, Instrument> Instruments { get; } = [];
    public Dictionary<string, TunePattern> Patterns { get; } = [];
    public Dictionary<string, TuneSection> Sections { get; } = [];

    private void Read(string name)
    {
        _block = null;
        var number = 0;
        foreach (var raw in _open(name).Split('\n'))
        {
            number++;
            var line = Comment().Replace(raw.TrimEnd(), "");
            if (string.IsNullOrWhiteSpace(line))
                continue;
            var words = line.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries).Where(w => !w.Contains('=')).ToArray();
            try
            {
                if (char.IsWhiteSpace(line[0]))
                    Detail(words, TuneValues.Read(line));
                else
                    Heading(words, TuneValues.Read(line));
            }
            catch (Exception error) when (error is FormatException or KeyNotFoundException or IndexOutOfRangeException)
            {
                throw new FormatException($"{name}:{number}: {error.Message}", error);
            }
        }
    }

    private void Heading(string[] words, TuneValues values)
    {
        _block = null;
        switch (words[0])
        {
            case "include": Read(words[1]); break;
            case "tempo": Tempo = TuneValues.Number(words[1]); break;
            case "meter": Meter = TuneValues.Number(words[1]); break;
            case "transpose": Transpose = TuneValues.Number(words[1]); break;
            case "level": Level = TuneValues.Number(words[1]); break;
            case "swing": Swing = (TuneValues.Number(words[1]), Beats(words[2])); break;
            case "room": Room = Room.With(values); break;
            case "song": Song = words[1..]; break;
            case "instrument": _block = Instruments[words[1]] = new(values.Has("like") ? Instruments[values.Text("like")] : null); break;
            case "pattern": _block = Patterns[words[1]] = new(Beats(words[2]), Meter); break;
            case "section": _block = Sections[words[1]] = new(Meter, values.Has("gain") ? values["gain"] : 1); break;
            default: throw new FormatException($"\"{words[0]}\" means nothing here");
        }
    }

    private void Detail(string[] words, TuneValues values)
    {
        switch (_block)
        {
            case Instrument instrument: instrument.Add(words, values); break;
            case TunePattern pattern: Steps(pattern, words); break;
            case TuneSection section when words[0] == "chords": section.Chords.AddRange(words[1..].Where(w => w != "|")); break;
            case TuneSection section: section.Rows.Add((words, values)); break;
            default: throw new FormatException("an indented line without a heading");
        }
    }

    private static void Steps(TunePattern pattern, string[] words)
    {
        foreach (var bar in string.Join(' ', words[1..]).Trim('|').Split('|'))
        {
            var steps = bar.Split(' ', StringSplitOptions.RemoveEmptyEntries)
                .SelectMany(w => Strikes().IsMatch(w) ? w.Select(c => c.ToString()) : [w])
                .ToList();
            if (steps.Count * pattern.Step != pattern.Meter)
                throw new FormatException($"{steps.Count} steps in a bar: {bar}");
            if (!pattern.Lines.TryAdd(words[0], steps))
                pattern.Lines[words[0]].AddRange(steps);
        }
    }

    /// <summary>A fraction of a whole note in beats: 1/8 is half a beat.</summary>
    private static double Beats(string fraction)
    {
        var parts = fraction.Split('/');
        return 4 * TuneValues.Number(parts[0]) / TuneValues.Number(parts[1]);
    }

    [GeneratedRegex(@"(^|\s)#.*")]
    private static partial Regex Comment();

    [GeneratedRegex("^[xXo.-]+$")]
    private static partial Regex Strikes();
}

/// <summary>A section: its chords, one word a bar, and rows of patterns that run over them.</summary>
/// <param name="Gain">How strongly all of it is played.</param>
internal sealed record TuneSection(double Meter, double Gain)
{
    public List<string> Chords { get; } = [];
    public List<(string[] Words, TuneValues Values)> Rows { get; } = [];
    public double Beats => Chords.Count * Meter;
}

/// <summary>A pattern: for each instrument its steps, all of the same length in beats.</summary>
internal sealed record TunePattern(double Step, double Meter)
{
    public Dictionary<string, List<string>> Lines { get; } = [];
    public double Beats => Step * Lines.Values.Max(steps => steps.Count);
}
