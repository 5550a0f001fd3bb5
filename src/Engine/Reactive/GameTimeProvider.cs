namespace Engine;

/// <summary>Timers that count one of the game's clocks and ring within its frame.</summary>
internal sealed class GameTimeProvider(World world, Func<Clock, double> read) : TimeProvider
{
    private readonly List<Timer> _timers = [];

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    private double Now => read(world.Clock);

    public override long GetTimestamp() => (long)(Now * TimestampFrequency);

    public override DateTimeOffset GetUtcNow() => world.Clock.UtcNow;

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
    {
        var timer = new Timer(this, callback, state);
        timer.Change(dueTime, period);
        _timers.Add(timer);
        return timer;
    }

    public void Advance()
    {
        var count = _timers.Count;
        for (var i = 0; i < count; i++)
            _timers[i].RingIfDue(world.Log);
        _timers.RemoveAll(static timer => timer.IsDisposed);
    }

    private sealed class Timer(GameTimeProvider clock, TimerCallback callback, object? state) : ITimer
    {
        private double _due = double.PositiveInfinity;
        private double _period;

        public bool IsDisposed { get; private set; }

        public bool Change(TimeSpan dueTime, TimeSpan period)
        {
            _due = dueTime < TimeSpan.Zero ? double.PositiveInfinity : clock.Now + dueTime.TotalSeconds;
            _period = period <= TimeSpan.Zero ? double.PositiveInfinity : period.TotalSeconds;
            return !IsDisposed;
        }

        public void RingIfDue(EngineLog log)
        {
            while (!IsDisposed && _due <= clock.Now + Clock.Rounding)
            {
                _due += _period;
                try
                {
                    callback(state);
                }
                catch (Exception error)
                {
                    log.Error("A timer failed", error);
                }
            }
        }

        public void Dispose() => IsDisposed = true;

        public ValueTask DisposeAsync()
        {
            Dispose();
            return ValueTask.CompletedTask;
        }
    }
}
