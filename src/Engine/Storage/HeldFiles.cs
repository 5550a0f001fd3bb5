using System.Diagnostics;

namespace Engine;

/// <summary>
/// Windows refuses a file while another program has it open: a virus scanner, a search, a backup. Most let go within moments, so
/// what was refused is tried again, for two seconds in all.
/// </summary>
internal sealed class HeldFiles
{
    private const int SharingViolation = unchecked((int)0x80070020);
    private const int LockViolation = unchecked((int)0x80070021);

    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(2);
    private static readonly TimeSpan Pause = TimeSpan.FromMilliseconds(20);

    private TimeSpan _waited;

    /// <summary>What comes now has the two seconds to itself.</summary>
    public void Renew() => _waited = default;

    /// <param name="replaces">Whether the step puts one file in the place of another: then Windows calls a held one forbidden.</param>
    public T Try<T>(Func<T> step, bool replaces = false)
    {
        while (true)
        {
            try
            {
                return step();
            }
            catch (Exception error) when (_waited < Patience && (IsHeld(error) || (replaces && IsForbidden(error))))
            {
                var start = Stopwatch.GetTimestamp();
                Thread.Sleep(Pause);
                _waited += Stopwatch.GetElapsedTime(start);
            }
        }
    }

    public void Try(Action step, bool replaces = false) => Try(() => { step(); return true; }, replaces);

    public static bool IsHeld(Exception error) => error.HResult is SharingViolation or LockViolation;

    private static bool IsForbidden(Exception error) => OperatingSystem.IsWindows() && error is UnauthorizedAccessException;
}
