namespace Zorvel.Playtest.Sounds;

/// <summary>How loud a recording is in the course of time, after EBU R 128.</summary>
internal sealed class LoudnessCurve
{
    private const int StepsASecond = 10;
    private const double NearSilence = -70;

    private readonly double[] _steps;

    public LoudnessCurve(Samples samples)
    {
        const int step = Samples.Rate / StepsASecond;
        _steps = new double[samples.Length / step];
        for (var channel = 0; channel < samples.Channels; channel++)
        {
            var weighed = Signal.Weighed(Signal.ChannelOf(samples, channel));
            for (var i = 0; i < _steps.Length; i++)
                _steps[i] += Signal.Energy(weighed.AsSpan(i * step, step)) / step;
        }
    }

    /// <summary>Of the whole, in LUFS; pauses do not count.</summary>
    public double Whole => Over(0.4, gate: 10) is { Count: > 0 } parts ? Decibels(parts.Average()) : NearSilence;

    /// <summary>How far its soft and its loud parts lie from each other, in LU.</summary>
    public double Range
    {
        get
        {
            var parts = Over(3, gate: 20).Order().ToList();
            return parts.Count == 0 ? 0 : Decibels(parts[(int)(0.95 * (parts.Count - 1))]) - Decibels(parts[(int)(0.1 * (parts.Count - 1))]);
        }
    }

    /// <summary>Of some seconds of it, in LUFS.</summary>
    public double Between(double from, double to) =>
        Decibels(_steps[(int)(from * StepsASecond)..Math.Min((int)(to * StepsASecond), _steps.Length)].Average());

    /// <summary>The energies of overlapping parts, but those that lie by so much under the whole.</summary>
    private List<double> Over(double seconds, double gate)
    {
        var count = (int)(seconds * StepsASecond);
        var parts = Enumerable.Range(0, Math.Max(_steps.Length - count + 1, 0))
            .Select(start => _steps.AsSpan(start, count).ToArray().Average())
            .Where(static energy => Decibels(energy) > NearSilence).ToList();
        var least = parts.Count == 0 ? 0 : parts.Average() * Math.Pow(10, -gate / 10);
        return parts.FindAll(energy => energy > least);
    }

    private static double Decibels(double energy) => Signal.Decibels(energy) - 0.691;
}
