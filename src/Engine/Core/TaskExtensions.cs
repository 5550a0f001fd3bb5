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

    /// <summary>Waits some seconds at most. What takes longer goes on by itself.</summary>
    /// <returns>Whether it has ended.</returns>
    public static async Task<bool> ForAWhile(this Task task, float seconds = 5)
    {
        task.Forget();
        var world = World.Current;
        var limit = world.Clock.Time + seconds;
        await world.Waits.Until(() => task.IsCompleted || world.Clock.Time >= limit);
        return task.IsCompleted;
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
