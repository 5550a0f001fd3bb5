using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Hears when the system asks the program to end: after Ctrl-C, a closed terminal or a logout. Who asks again ends it at once.</summary>
public sealed class EndSignals : IDisposable
{
    /// <summary>A logout or a closed terminal sends several signals, which are one request.</summary>
    private static readonly TimeSpan OneRequest = TimeSpan.FromSeconds(1);

    /// <summary>Windows grants five seconds.</summary>
    private static readonly TimeSpan LongestEnd = TimeSpan.FromSeconds(4);

    /// <summary>Never given back: on Windows that could wait for a second signal, which would wait for it.</summary>
    private readonly PosixSignalRegistration[] _heard;
    private readonly ManualResetEventSlim _hasEnded = new();
    private long _firstTime;

    public EndSignals() => _heard =
    [
        PosixSignalRegistration.Create(PosixSignal.SIGINT, Hear),
        PosixSignalRegistration.Create(PosixSignal.SIGTERM, Hear),
        PosixSignalRegistration.Create(PosixSignal.SIGHUP, Hear),
    ];

    public bool AskToEnd => Interlocked.Read(ref _firstTime) != 0;

    /// <summary>The game has ended and saved everything.</summary>
    public void Dispose() => _hasEnded.Set();

    private void Hear(PosixSignalContext signal)
    {
        var now = Stopwatch.GetTimestamp();
        var first = Interlocked.CompareExchange(ref _firstTime, now, 0);
        signal.Cancel = first == 0 || Stopwatch.GetElapsedTime(first, now) < OneRequest;
        // After a closed console Windows ends the program as soon as this returns, whatever it says.
        if (signal is { Cancel: true, Signal: not PosixSignal.SIGINT })
            _hasEnded.Wait(LongestEnd);
    }
}
