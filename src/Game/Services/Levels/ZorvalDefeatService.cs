namespace Zorvel.Services.Levels;

/// <summary>Tells that a classic attempt was lost.</summary>
public sealed class ZorvalDefeatService(World world)
{
    public event Action? OnZorvalDefeated;

    /// <inheritdoc cref="LevelCompleteService.OnLevelCompletedInvoke"/>
    public void ZorvalDefeatInvoke()
    {
        foreach (var listener in Delegate.EnumerateInvocationList(OnZorvalDefeated))
            world.Log.Guard(listener, static listener => listener());
    }
}
