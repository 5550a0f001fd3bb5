namespace Engine;

/// <summary>A section: its chords, one word a bar, and rows of patterns that run over them.</summary>
internal sealed record TuneSection(double Meter)
{
    public List<string> Chords { get; } = [];
    public List<(string[] Words, TuneValues Values)> Rows { get; } = [];
    public double Beats => Chords.Count * Meter;
}
