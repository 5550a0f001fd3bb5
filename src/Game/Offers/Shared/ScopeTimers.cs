namespace Zorvel.Offers;

/// <summary>Repeats work in real time for as long as a mode lasts, so that the next mode never finds a twin still at work.</summary>
public sealed class ScopeTimers(World world) : IDisposable
{
    private readonly CancellationTokenSource _scope = new();

    /// <summary>The first tick comes at once.</summary>
    public void Every(float seconds, Action tick) => world.Waits.Every(seconds, tick, _scope.Token, inRealTime: true);

    public void Dispose() => _scope.Cancel();
}
