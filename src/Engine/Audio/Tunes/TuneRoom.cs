namespace Engine;

/// <summary>The room in which a whole tune sounds: eight combs, then four all-passes.</summary>
internal static class TuneRoom
{
    private static readonly int[] Combs = [1117, 1187, 1277, 1361, 1423, 1493, 1559, 1613], AllPasses = [557, 441, 341, 225];

    /// <param name="side">So many samples are added to all delays, which makes left and right differ.</param>
    public static double[] Render(double[] x, double time, double damp, int side)
    {
        var sum = new double[x.Length];
        foreach (var comb in Combs)
            Comb(x, sum, comb + side, Math.Pow(10, -3 * (comb + side) / (time * Samples.Rate)), damp);
        foreach (var delay in AllPasses)
            sum = AllPass(sum, delay + side);
        return sum;
    }

    private static void Comb(double[] x, double[] sum, int delay, double gain, double damp)
    {
        var y = new double[x.Length];
        for (var n = 0; n < x.Length; n++)
        {
            y[n] = x[n] + (n >= delay ? gain * ((1 - damp) * y[n - delay] + damp * (n > delay ? y[n - delay - 1] : 0)) : 0);
            sum[n] += y[n] / 8;
        }
    }

    private static double[] AllPass(double[] x, int delay)
    {
        var y = new double[x.Length];
        for (var n = 0; n < x.Length; n++)
            y[n] = -.6 * x[n] + (n >= delay ? x[n - delay] + .6 * y[n - delay] : 0);
        return y;
    }
}
