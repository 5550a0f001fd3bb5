namespace Engine.Baking;

/// <summary>One stroke of a layer: its length in samples, its speed, its own noise and how far its pitch is shifted.</summary>
/// <param name="Turn">In an endless layer the samples after which everything begins anew, else 0.</param>
internal readonly record struct RecipeStroke(int Length, double Speed, uint Stream, double Shift, int Turn)
{
    /// <summary>Stands for "never comes round" where noise is counted modulo the length of a turn.</summary>
    private const double Never = 2147483648;

    public int Time(int sample) => Turn > 0 ? sample % Turn : sample;

    /// <summary>The phase in turns of a wave with these frequencies. In an endless layer a whole number of waves fits into each turn.</summary>
    public double[] Phase(double[] hertz)
    {
        var phase = new double[Length];
        var sum = 0.0;
        for (var i = 0; i < Length; i++)
            phase[i] = (sum += hertz[i]) / Samples.Rate;
        if (Turn == 0)
            return phase;
        double total = phase[Turn - 1], whole = Math.Max(1, Math.Round(total));
        return Array.ConvertAll(phase, p => p * whole / total);
    }

    public double WavesInTurn(double[] phase) => Turn > 0 ? Math.Round(phase[Turn - 1]) : Never;
}
