namespace Engine;

/// <summary>Noise that is looked up by its number, so that the same text always gives the same samples.</summary>
internal static class NoiseStream
{
    public static uint Mix(uint a, uint b)
    {
        var h = a * 2654435761 + b * 2246822519 + 374761393;
        h = (h ^ h >> 15) * 2246822519;
        h = (h ^ h >> 13) * 3266489917;
        return h ^ h >> 16;
    }

    /// <summary>Between -1 and 1.</summary>
    public static double At(uint stream, double number) => Mix(stream, (uint)number) / 2147483648.0 - 1;
}
