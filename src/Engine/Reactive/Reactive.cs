using R3;

namespace Engine;

/// <summary>Streams that tick in the game's frames; the library's own clocks do so on other threads.</summary>
public sealed class Reactive
{
    private readonly GameTimeProvider _time;
    private readonly GameTimeProvider _realTime;

    // The library keeps one handler for the process; an error belongs to the game in which it happened.
    static Reactive() => ObservableSystem.RegisterUnhandledExceptionHandler(
        static error => World.CurrentOrNone?.Log.Error("A subscriber failed", error));

    internal Reactive(World world)
    {
        _time = new GameTimeProvider(world, static clock => clock.ExactTime);
        _realTime = new GameTimeProvider(world, static clock => clock.ExactRealTime);
    }

    /// <summary>Ticks once inside the subscribing call, then again and again. In game time it stands still while the game is paused.</summary>
    public Observable<Unit> Interval(float seconds, bool inRealTime = false) =>
        Observable.Interval(TimeSpan.FromSeconds(seconds), inRealTime ? _realTime : _time).Prepend(Unit.Default);

    internal void Advance()
    {
        _time.Advance();
        _realTime.Advance();
    }
}
