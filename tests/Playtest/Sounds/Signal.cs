namespace Zorvel.Playtest.Sounds;

/// <summary>Measures samples between -1 and 1 of a single channel.</summary>
internal static class Signal
{
    private const double Silence = 1e-10;

    /// <summary>Damping of the two halves of a filter that falls by 24 decibels an octave.</summary>
    private static readonly double[] Dampings = [1.8478, 0.7654];

    public static double[] ChannelOf(Samples samples, int channel)
    {
        var data = samples.Read(0, new short[samples.Length * samples.Channels]);
        var values = new double[samples.Length];
        for (var i = 0; i < values.Length; i++)
            values[i] = data[i * samples.Channels + channel] / 32768.0;
        return values;
    }

    public static double Energy(ReadOnlySpan<double> sound)
    {
        var sum = 0.0;
        foreach (var value in sound)
            sum += value * value;
        return sum;
    }

    public static double Decibels(double energy) => 10 * Math.Log10(Math.Max(energy, Silence));

    public static double[] Above(double[] sound, double hertz) =>
        Dampings.Aggregate(sound, (x, damping) => Filter(x, hertz, damping, high: 1, band: 0, low: 0));

    public static double[] Between(double[] sound, double from, double to) =>
        Dampings.Aggregate(Above(sound, from), (x, damping) => Filter(x, to, damping, high: 0, band: 0, low: 1));

    /// <summary>As ears weigh it: highs count more, the lowest lows hardly, after ITU-R BS.1770.</summary>
    public static double[] Weighed(double[] sound) =>
        Filter(Filter(sound, 1681.97, 1.41407, high: 1.58486, band: 1.78003, low: 1), 38.1355, 1.99869, high: 1, band: 0, low: 0);

    /// <param name="high">How much is kept of what lies above; likewise the others.</param>
    private static double[] Filter(double[] sound, double hertz, double damping, double high, double band, double low)
    {
        double g = Math.Tan(Math.PI * hertz / Samples.Rate), a = 1 / (1 + g * (g + damping)), first = 0, second = 0;
        return Array.ConvertAll(sound, x =>
        {
            double middle = a * (first + g * (x - second)), lower = second + g * middle;
            (first, second) = (2 * middle - first, 2 * lower - second);
            return high * (x - damping * middle - lower) + band * middle + low * lower;
        });
    }
}
