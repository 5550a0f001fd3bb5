using System.Numerics;
using System.Runtime.CompilerServices;

namespace Engine.Baking;

/// <summary>The filters of the recipes. Each changes the samples in place.</summary>
internal static class RecipeFilters
{
    /// <param name="hertz">One for each sample, or one for all; likewise below.</param>
    public static void Dull(double[] x, params ReadOnlySpan<double> hertz)
    {
        double y = 0, share = 0;
        for (var i = 0; i < x.Length; i++)
        {
            if (i == 0 || i < hertz.Length && hertz[i] != hertz[i - 1])
                share = Share(hertz[i]);
            x[i] = y += share * (x[i] - y);
        }
    }

    public static void Thin(double[] x, params ReadOnlySpan<double> hertz)
    {
        double y = 0, share = 0;
        for (var i = 0; i < x.Length; i++)
        {
            if (i == 0 || i < hertz.Length && hertz[i] != hertz[i - 1])
                share = Share(hertz[i]);
            x[i] -= y += share * (x[i] - y);
        }
    }

    private static double Share(double hertz) => 1 - Math.Exp(-2 * Math.PI * hertz / Samples.Rate);

    /// <summary>A state-variable filter; kind is lowpass, highpass or bandpass.</summary>
    public static void Pass(string kind, double[] x, double[] hertz, double ring)
    {
        double k = 1 / ring, s1 = 0, s2 = 0, g = 0, a = 0;
        for (var i = 0; i < x.Length; i++)
        {
            if (i == 0 || hertz[i] != hertz[i - 1])
            {
                g = Math.Tan(Math.PI * Math.Min(hertz[i], 20000) / Samples.Rate);
                a = 1 / (1 + g * (g + k));
            }
            double v1 = a * (s1 + g * (x[i] - s2)), v2 = s2 + g * v1;
            (s1, s2) = (2 * v1 - s1, 2 * v2 - s2);
            x[i] = kind == "lowpass" ? v2 : kind == "bandpass" ? k * v1 : x[i] - k * v1 - v2;
        }
    }

    /// <summary>Many faint reflections that die away in so many seconds, mixed in by a share.</summary>
    public static void Room(double[] x, double seconds, double share)
    {
        var taps = new List<(int Place, double Gain)>();
        var energy = 0.0;
        for (var tap = 0; tap < (int)(seconds * Samples.Rate / 20); tap++)
        {
            var place = (int)(20 * tap + 10 * (NoiseStream.At(7, 2 * tap) + 1));
            var gain = Math.Pow(10, -3.0 * place / Samples.Rate / seconds) * (NoiseStream.At(7, 2 * tap + 1) > 0 ? 1 : -1);
            energy += gain * gain;
            taps.Add((place, gain));
        }
        var wet = Reflect(x, taps);
        var scale = Math.Sqrt(energy);
        for (var i = 0; i < wet.Length; i++)
            wet[i] /= scale;
        Dull(wet, 4000);
        for (var i = 0; i < x.Length; i++)
            x[i] += share * wet[i];
    }

    /// <summary>Goes by pieces that stay in the processor's nearest memory.</summary>
    private static double[] Reflect(double[] x, List<(int Place, double Gain)> taps)
    {
        const int piece = 1024;
        var sum = new double[x.Length];
        for (var begin = 0; begin < x.Length; begin += piece)
        {
            var end = Math.Min(begin + piece, x.Length);
            foreach (var (place, gain) in taps)
            {
                var from = Math.Max(begin, place);
                if (from < end)
                    AddScaled(sum.AsSpan(from..end), x.AsSpan(from - place), gain);
            }
        }
        return sum;
    }

    /// <summary>The runtime never compiles vectors ahead, and would begin with slow code.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void AddScaled(Span<double> sum, ReadOnlySpan<double> x, double gain)
    {
        var i = 0;
        for (; i <= sum.Length - Vector<double>.Count; i += Vector<double>.Count)
            (new Vector<double>(sum[i..]) + gain * new Vector<double>(x[i..])).CopyTo(sum[i..]);
        for (; i < sum.Length; i++)
            sum[i] += gain * x[i];
    }
}
