namespace Engine;

/// <summary>Loudness never jumps, as a jump is heard as a click: it goes evenly from one block to the next.</summary>
internal static class Ramp
{
    /// <summary>From silence to full loudness in three blocks, some 17 ms.</summary>
    private const float Step = 0.34f;

    public static float Towards(float gain, float target) => gain + Math.Clamp(target - gain, -Step, Step);

    public static void Add(ReadOnlySpan<float> stereo, Span<float> sum, float from, float to)
    {
        if (from == 0 && to == 0)
            return;
        var step = (to - from) / (stereo.Length / 2);
        for (var i = 0; i + 1 < stereo.Length; i += 2)
        {
            from += step;
            sum[i] += stereo[i] * from;
            sum[i + 1] += stereo[i + 1] * from;
        }
    }
}
