namespace Engine;

/// <summary>A pattern: for each instrument its steps, all of the same length in beats.</summary>
internal sealed record TunePattern(double Step, double Meter)
{
    public Dictionary<string, List<string>> Lines { get; } = [];
    public double Beats => Step * Lines.Values.Max(steps => steps.Count);
}
