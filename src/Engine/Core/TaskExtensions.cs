namespace Engine;

public static class TaskExtensions
{
    /// <summary>Lets a task run by itself: its error reaches the log, its cancellation nobody.</summary>
    public static void Forget(this Task task) => _ = Watch(task, World.Current.Log);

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

    private static async Task Watch(Task task, EngineLog log)
    {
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
}
