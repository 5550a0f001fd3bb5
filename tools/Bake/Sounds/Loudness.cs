namespace Engine.Baking;

/// <summary>Brings a sound to the loudness its recipe asks for, without ever clipping.</summary>
internal static class Loudness
{
    private const int Window = 4410, Hop = 441;

    public static void Set(double[] x, double decibels)
    {
        var gain = Math.Pow(10, (decibels - Loudest(x)) / 20);
        for (var pass = 0; pass < 4; pass++)
            gain *= Math.Pow(10, (decibels - Loudest(BendOver(x, gain))) / 20);
        BendOver(x, gain).CopyTo(x, 0);
    }

    /// <summary>The loudest 100 ms in decibels, lows left out, as small speakers and ears miss them.</summary>
    private static double Loudest(double[] sound)
    {
        var x = (double[])sound.Clone();
        RecipeFilters.Thin(x, 200);
        RecipeFilters.Thin(x, 200);
        var total = new double[x.Length + Window + 1];
        for (var i = 0; i < x.Length + Window; i++)
            total[i + 1] = total[i] + (i < x.Length ? x[i] * x[i] : 0);
        var top = 0.0;
        for (var i = 0; i <= x.Length; i += Hop)
            top = Math.Max(top, total[i + Window] - total[i]);
        return 10 * Math.Log10(top / Window + 1e-12);
    }

    private static double[] BendOver(double[] x, double gain) => Array.ConvertAll(x, v =>
        Math.Abs(v * gain) > 0.5 ? Math.Sign(v) * (0.5 + 0.39 * Math.Tanh((Math.Abs(v * gain) - 0.5) / 0.39)) : v * gain);
}
