namespace Engine;

public static class TaskExtensions
{
    /// <summary>Lets a task run by itself: its error reaches the log, its cancellation nobody.</summary>
    public static async void Forget(this Task task)
    {
        var log = World.Current.Log;
        try
        {
            await task;
        }
        catch (OperationCanceledException)
        {
        }
        catch (Exception error)
        {
            log.Error("An unawaited task failed", error);
        }
    }

    /// <summary>Awaits a task that may be cancelled without an error; false if it was.</summary>
    public static async Task<bool> Quietly(this Task task)
    {
        try
        {
            await task;
            return true;
        }
        catch (OperationCanceledException)
        {
            return false;
        }
    }
}
