using System.Runtime.InteropServices;

namespace Engine.Benchmarks;

/// <summary>How long the calling thread has worked. What other programs do on the machine hardly changes it.</summary>
internal static class ThreadClock
{
    private const int ThreadTime = 3;

    public static TimeSpan Now()
    {
        ClockTime(ThreadTime, out var now);
        return TimeSpan.FromSeconds(now.Seconds) + TimeSpan.FromMicroseconds(now.Nanoseconds / 1000.0);
    }

    [DllImport("libc", EntryPoint = "clock_gettime")]
    private static extern int ClockTime(int clock, out Moment time);

    private readonly record struct Moment(long Seconds, long Nanoseconds);
}
