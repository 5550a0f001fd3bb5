using R3;

namespace Zorvel.Offers;

/// <summary>Repeats work in real time for as long as a mode lasts, so that the next mode never finds a twin still at work.</summary>
public sealed class ScopeTimers(World world) : IDisposable
{
    private readonly CompositeDisposable _running = [];

    /// <summary>The first tick comes at once.</summary>
    /// <returns>Ends it earlier.</returns>
    public IDisposable Every(float seconds, Action tick) =>
        world.Reactive.Interval(seconds, inRealTime: true).Subscribe(tick, static (_, work) => work()).AddTo(_running);

    public void Dispose() => _running.Dispose();
}
