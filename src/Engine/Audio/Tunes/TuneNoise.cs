namespace Engine;

/// <summary>Noise between -1 and 1 that is looked up by its number.</summary>
internal static class TuneNoise
{
    public static double At(int number, int seed)
    {
        var x = (uint)number + (uint)seed * 1000003u;
        x ^= x >> 16;
        x *= 0x7feb352d;
        x ^= x >> 15;
        x *= 0x846ca68b;
        x ^= x >> 16;
        return x / 2147483648.0 - 1;
    }
}
