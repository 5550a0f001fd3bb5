namespace Engine;

/// <summary>A finished sound in memory: 16 bit, mono or interleaved stereo, 44,100 samples a second.</summary>
/// <param name="Data">All of them; none of a sound that stays on the disk.</param>
/// <param name="LoopStart">The sample with which an endless sound goes on after its last one.</param>
public record Samples(short[] Data, int Channels, int LoopStart = 0)
{
    public const int Rate = 44100;

    internal static readonly Samples Silence = new([0], 1);

    public virtual int Length => Data.Length / Channels;
    public float Seconds => (float)Length / Rate;

    /// <summary>As many in a row as there is room for, which is used only if they are not in memory.</summary>
    public virtual ReadOnlySpan<short> Read(int first, Span<short> room) => Data.AsSpan(first * Channels, room.Length);

    internal static short Round(double value) => (short)Math.Floor(value * 32767 + 0.5);
}
