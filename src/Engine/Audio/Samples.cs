namespace Engine;

/// <summary>A finished sound in memory: 16 bit, mono or interleaved stereo, 44,100 samples a second.</summary>
/// <param name="LoopStart">The sample with which an endless sound goes on after its last one.</param>
public sealed record Samples(short[] Data, int Channels, int LoopStart = 0)
{
    public const int Rate = 44100;

    internal static readonly Samples Silence = new([0], 1);

    public int Length => Data.Length / Channels;
    public float Seconds => (float)Length / Rate;

    internal static short Round(double value) => (short)Math.Floor(value * 32767 + 0.5);
}
