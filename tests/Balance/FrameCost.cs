namespace Zorvel.Balance;

/// <summary>What a frame takes of the machine.</summary>
/// <param name="Milliseconds">Half of the frames take less.</param>
/// <param name="SlowMilliseconds">One frame in twenty takes more.</param>
/// <param name="Bytes">Left to the garbage collector, on average.</param>
public readonly record struct FrameCost(double Milliseconds, double SlowMilliseconds, long Bytes)
{
    public override string ToString() =>
        $"{Milliseconds:F2} ms ({Clock.FrameLength * 1000 / Milliseconds:F0} times faster than life), slow ones {SlowMilliseconds:F2} ms, {Bytes} bytes";
}
