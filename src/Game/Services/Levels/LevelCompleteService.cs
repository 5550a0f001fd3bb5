namespace Zorvel.Services.Levels;

/// <summary>Tells that a classic level was won.</summary>
public sealed class LevelCompleteService(World world)
{
    public event Action? OnLevelCompleted;

    /// <summary>Whatever goes wrong in a listener reaches the log, never the player on his way to the next level.</summary>
    public void OnLevelCompletedInvoke()
    {
        foreach (var listener in Delegate.EnumerateInvocationList(OnLevelCompleted))
            world.Log.Guard(listener, static listener => listener());
    }
}
