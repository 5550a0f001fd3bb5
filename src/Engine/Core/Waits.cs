namespace Engine;

/// <summary>
/// What asynchronous game code awaits. Waits go on while their object is inactive, and end only by their token,
/// one check after it was cancelled.
/// </summary>
public sealed class Waits
{
    private readonly Clock _clock;
    private readonly EngineLog _log;
    private readonly WaitList _frame;
    private readonly WaitList _step;
    private readonly WaitList _updateEnd;
    private readonly WaitList _frameEnd;

    // All who wait for the same frame share its test, since many do so every frame.
    private long _nextFrame = -1;
    private Func<bool> _isNextFrame = static () => true;

    internal Waits(Clock clock, EngineLog log)
    {
        _clock = clock;
        _log = log;
        _frame = new WaitList(log);
        _step = new WaitList(log);
        _updateEnd = new WaitList(log);
        _frameEnd = new WaitList(log);
    }

    /// <summary>How many are being waited for.</summary>
    public int Count => _frame.Count + _step.Count + _updateEnd.Count + _frameEnd.Count;

    /// <summary>Waits in game time: it stands still while the game is paused.</summary>
    public Task Seconds(float seconds, CancellationToken token = default)
    {
        if (seconds <= 0)
            return Done(token);
        var end = _clock.ExactTime + seconds;
        return _frame.Add(() => _clock.ExactTime >= end - Clock.Rounding, token);
    }

    /// <summary>Waits in real time, also while the game is paused.</summary>
    public Task RealSeconds(float seconds, CancellationToken token = default)
    {
        if (seconds <= 0)
            return Done(token);
        var end = _clock.ExactRealTime + seconds;
        return _frame.Add(() => _clock.ExactRealTime >= end - Clock.Rounding, token);
    }

    public Task NextFrame(CancellationToken token = default)
    {
        if (_nextFrame != _clock.FrameCount + 1)
        {
            var end = _nextFrame = _clock.FrameCount + 1;
            _isNextFrame = () => _clock.FrameCount >= end;
        }
        return _frame.Add(_isNextFrame, token);
    }

    public Task Frames(int count, CancellationToken token = default)
    {
        if (count <= 0)
            return Done(token);
        var end = _clock.FrameCount + count;
        return _frame.Add(() => _clock.FrameCount >= end, token);
    }

    /// <summary>Waits for physics steps.</summary>
    public Task Steps(int count = 1, CancellationToken token = default)
    {
        if (count <= 0)
            return Done(token);
        var end = _clock.StepCount + count;
        return _step.Add(() => _clock.StepCount >= end, token);
    }

    /// <summary>Waits until all frame hooks, routines, tweens and frame waits of this frame have run.</summary>
    public Task UpdateEnd(CancellationToken token = default) => _updateEnd.Add(static () => true, token);

    /// <summary>Waits until this frame has been drawn.</summary>
    public Task FrameEnd(CancellationToken token = default) => _frameEnd.Add(static () => true, token);

    /// <summary>Tested now, then once a frame.</summary>
    public Task Until(Func<bool> condition, CancellationToken token = default) =>
        condition() ? Done(token) : _frame.Add(condition, token);

    public Task While(Func<bool> condition, CancellationToken token = default) => Until(() => !condition(), token);

    /// <summary>Works in every frame from the next one on, where a wait for it would go on, until the token is cancelled or the work fails.</summary>
    public void EachFrame(Action work, CancellationToken token)
    {
        var start = _clock.FrameCount;
        _frame.Add(() => Repeat(work, _clock.FrameCount > start), token);
    }

    /// <summary>The same in every physics step.</summary>
    public void EachStep(Action work, CancellationToken token)
    {
        var start = _clock.StepCount;
        _step.Add(() => Repeat(work, _clock.StepCount > start), token);
    }

    /// <summary>
    /// Works at once, then again and again until the token is cancelled. A failure costs only that one time.
    /// In game time it stands still while the game is paused.
    /// </summary>
    public void Every(float seconds, Action work, CancellationToken token, bool inRealTime = false)
    {
        var due = Now();
        WorkIfDue();
        _frame.Add(WorkIfDue, token);

        double Now() => inRealTime ? _clock.ExactRealTime : _clock.ExactTime;

        bool WorkIfDue()
        {
            for (; due <= Now() + Clock.Rounding && !token.IsCancellationRequested; due += seconds)
                _log.Guard("A timer", _ => work());
            return false;
        }
    }

    internal void Frame() => _frame.Check();

    internal void Step() => _step.Check();

    internal void EndUpdate() => _updateEnd.Check();

    internal void EndFrame() => _frameEnd.Check();

    private static bool Repeat(Action work, bool isDue)
    {
        if (isDue)
            work();
        return false;
    }

    private static Task Done(CancellationToken token) =>
        token.IsCancellationRequested ? Task.FromCanceled(token) : Task.CompletedTask;
}
