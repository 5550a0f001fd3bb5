namespace Engine;

/// <summary>An instrument of a tune: oscillators and filters one after the other, and single lines with known defaults.</summary>
internal sealed class Instrument
{
    private static readonly Dictionary<string, TuneValues> Defaults = new()
    {
        ["osc"] = TuneValues.Read("level=1 ratio=1 hz=0 cents=0 decay=0 start=0 parts=1 width=.5 at=1 amp=1 ring=1 pluck=.2 tilt=1 damp=.02 stiff=0"),
        ["filter"] = TuneValues.Read("hz=1000 q=.7 key=0 touch=0 sweep=0 rise=.001 fall=.2 keep=0 wobble=0 rate=.2"),
        ["env"] = TuneValues.Read("attack=.002 fall=.2 keep=1 release=.05"),
        ["fm"] = TuneValues.Read("ratio=1 index=0 fall=.2 keep=1"),
        ["bend"] = TuneValues.Read("semis=0 time=.05"),
        ["vibrato"] = TuneValues.Read("rate=5 cents=0 delay=.3"),
        ["tremolo"] = TuneValues.Read("rate=6 depth=0"),
        ["double"] = TuneValues.Read("cents=0 width=0 late=.012"),
        ["drive"] = TuneValues.Read("amount=0"),
        ["mix"] = TuneValues.Read("gain=0 pan=0 room=0 echo=0 time=.25"),
        ["play"] = TuneValues.Read("low=C4 note=C4 gate=.95 strum=0 slide=.06 human=0"),
    };

    private readonly Dictionary<string, TuneValues> _lines;

    /// <param name="like">The instrument whose lines this one starts with.</param>
    public Instrument(Instrument? like = null)
    {
        _lines = new(like?._lines ?? Defaults);
        Oscillators = [.. like?.Oscillators ?? []];
        Filters = [.. like?.Filters ?? []];
    }

    public List<(string Kind, TuneValues Values)> Oscillators { get; }
    public List<(string Kind, TuneValues Values)> Filters { get; }
    public TuneValues this[string line] => _lines[line];
    public bool IsNoisy => Oscillators.Any(o => o.Kind == "noise");

    public void Add(string[] words, TuneValues values)
    {
        switch (words[0])
        {
            case "osc": Oscillators.Add((words[1], Defaults["osc"].With(values))); break;
            case "filter": Filters.Add((words[1], Defaults["filter"].With(values))); break;
            default: _lines[words[0]] = _lines[words[0]].With(values); break;
        }
    }
}
