using System.Globalization;

namespace Engine;

/// <summary>Lays a tune's patterns over its chords and gives the notes in the order of the song.</summary>
internal sealed class TuneArranger
{
    private static readonly char[] LoudMarks = ['!', 'X'], SoftMarks = ['?', 'o'];

    private readonly TuneSheet _sheet;
    private readonly List<(double Beat, Harmony Chord)> _harmony = [];

    /// <summary>The notes each instrument played last in the present row: "-" makes them longer.</summary>
    private readonly Dictionary<string, List<TuneNote>> _held = [];

    public TuneArranger(TuneSheet sheet)
    {
        _sheet = sheet;
        foreach (var name in sheet.Song)
        {
            if (name == "|")
                LoopBeat = Beats;
            else
                Section(_sheet.Sections[name]);
        }
    }

    public List<TuneNote> Notes { get; } = [];
    public double Beats { get; private set; }
    public double LoopBeat { get; private set; }

    private void Section(TuneSection section)
    {
        _harmony.Clear();
        for (var bar = 0; bar < section.Chords.Count; bar++)
        {
            var names = section.Chords[bar].Split(',');
            for (var i = 0; i < names.Length; i++)
            {
                if (names[i] != "-")
                    _harmony.Add((section.Meter * (bar + (double)i / names.Length), Harmony.Read(names[i])));
            }
        }
        foreach (var (words, values) in section.Rows)
            Row(section, words, values);
        Beats += section.Beats;
    }

    private void Row(TuneSection section, string[] words, TuneValues values)
    {
        _held.Clear();
        var at = 0.0;
        foreach (var word in words)
        {
            var (name, times) = word.Split('*') is [var one, var count] ? (one, int.Parse(count, CultureInfo.InvariantCulture)) : (word, 1);
            for (; times > 0; times--)
            {
                if (name != ".")
                    Pattern(_sheet.Patterns[name], at, section, values);
                at += name == "." ? section.Meter : _sheet.Patterns[name].Beats;
            }
        }
    }

    private void Pattern(TunePattern pattern, double at, TuneSection section, TuneValues values)
    {
        foreach (var (own, steps) in pattern.Lines)
        {
            var name = values.Has("on") ? values.Text("on") : own;
            for (var i = 0; i < steps.Count; i++)
            {
                var parts = steps[i].Split(',');
                var size = pattern.Step / parts.Length;
                for (var j = 0; j < parts.Length; j++)
                    Step(parts[j], name, at + pattern.Step * i + size * j, size, section, values);
            }
        }
    }

    private void Step(string step, string name, double beat, double size, TuneSection section, TuneValues values)
    {
        if (step == "-")
        {
            foreach (var note in _held.GetValueOrDefault(name, []))
                note.Beats += size;
            return;
        }
        var notes = _held[name] = [];
        if (step == ".")
            return;
        var force = step.IndexOfAny(LoudMarks) >= 0 ? 1 : step.IndexOfAny(SoftMarks) >= 0 ? -1 : 0;
        var chord = _harmony.LastOrDefault(h => h.Beat <= beat + 1e-9).Chord;
        var gains = values.Has("gain") ? values.Numbers("gain") : [1];
        var gain = section.Gain * (gains[0] + (gains[^1] - gains[0]) * beat / section.Beats);
        foreach (var one in step.Replace("!", "").Replace("?", "").Replace("'", "").Split('+'))
        {
            var up = Harmony.IsStrike(one) ? 0 : (int)(_sheet.Transpose + (values.Has("up") ? values["up"] : 0));
            var slide = one.Split('>');
            int Pitch(string step) => Harmony.Pitch(step, _sheet.Instruments[name], chord) + up;
            notes.Add(new(name, Beats + beat, Pitch(slide[^1]), Pitch(slide[0]), force, gain, notes.Count)
            {
                Beats = size * (step.Contains('\'') ? .5 : 1),
            });
        }
        Notes.AddRange(notes);
    }
}

/// <summary>A note of a tune: when, how high, how strong.</summary>
/// <param name="Since">The pitch from which it slides to its own.</param>
/// <param name="Force">1 for a loud note, -1 for a soft one, else 0.</param>
/// <param name="Place">Its place in a chord played by one hand, from 0.</param>
internal sealed record TuneNote(string Instrument, double Beat, int Pitch, int Since, int Force, double Gain, int Place)
{
    public double Beats { get; set; }
}
