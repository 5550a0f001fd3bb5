namespace Engine;

/// <summary>
/// Keeps the mix below the ceiling without bending its waves: it sees each block before it is heard and turns
/// the loudness down in time. The sound comes one block later.
/// </summary>
internal sealed class Limiter
{
    private const float Ceiling = 0.9f;

    /// <summary>Up again by 6 decibels in a quarter of a second.</summary>
    private const float Recovery = 1.016f;

    private readonly float[] _waiting = new float[2 * Mixer.Block];
    private float _allowed = 1;
    private float _gain = 1;

    /// <summary>Takes in a new block and gives out the one before.</summary>
    public void Apply(Span<float> stereo)
    {
        var allowed = Ceiling / Math.Max(Ceiling, Peak(stereo));
        var end = Math.Min(Math.Min(_allowed, allowed), _gain * Recovery);
        var step = (end - _gain) / Mixer.Block;
        for (var i = 0; i < stereo.Length; i++)
        {
            var gain = _gain + step * (i >> 1);
            (stereo[i], _waiting[i]) = (_waiting[i] * gain, stereo[i]);
        }
        (_allowed, _gain) = (allowed, end);
    }

    private static float Peak(ReadOnlySpan<float> stereo)
    {
        var peak = 0f;
        foreach (var sample in stereo)
            peak = Math.Max(peak, MathF.Abs(sample));
        return peak;
    }
}
