namespace Zorvel.Framework.Extensions;

public static class CancellationTokenSourceExtensions
{
    /// <summary>Never fails, whatever state the source is in.</summary>
    public static void CancelAndDisposeSafe(this CancellationTokenSource? source)
    {
        try
        {
            source?.Cancel();
            source?.Dispose();
        }
        catch (Exception error) when (error is ObjectDisposedException or AggregateException)
        {
        }
    }
}
