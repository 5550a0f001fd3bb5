namespace Engine;

/// <summary>
/// Something that changes over time by itself. It starts in the frame that made it, can be awaited, and is set up
/// with the operations of <see cref="TweenOptions"/>.
/// </summary>
public abstract class Tween
{
    // A sum of frames must reach the end, whatever its rounding.
    private const double Rounding = 1e-5;
    private const double BeforeStart = -1;

    private readonly EngineLog _log;
    private TaskCompletionSource? _ended;
    private double _time = BeforeStart;
    private bool _hasBegun;
    private bool _isDone;

    private protected Tween(Tweens tweens, float duration)
    {
        _log = tweens.Log;
        Duration = Math.Max(duration, 0);
        tweens.Add(this);
    }

    /// <summary>False once it came to its end, was killed, or lost one of its objects.</summary>
    public bool IsPlaying { get; private set; } = true;

    /// <summary>Ends with the tween, however that ends.</summary>
    public Task Ended => !IsPlaying ? Task.CompletedTask : (_ended ??= new TaskCompletionSource()).Task;

    /// <summary>Seconds of one pass.</summary>
    internal double Duration { get; private protected set; }

    internal double Delay { get; set; }
    internal int Passes { get; set; } = 1;
    internal bool IsBackAndForth { get; set; }
    internal bool IsRelative { get; set; }
    internal bool IsRealTime { get; set; }
    internal bool IsNested { get; set; }
    internal float Pace { get; set; } = 1;
    internal Easing? Easing { get; set; }
    internal object? Target { get; set; }
    internal object? Id { get; set; }
    internal Mortal? Link { get; set; }
    internal Mortal? SecondLink { get; set; }
    internal Action? Started { get; set; }
    internal Action? Updated { get; set; }
    internal Action? Done { get; set; }
    internal Action? Over { get; set; }

    internal bool IsEndless => Passes == TweenOptions.Forever;

    internal double Length => IsEndless ? double.PositiveInfinity : Delay + Duration * Passes;

    private bool HasItsObjects =>
        Target is not Mortal { IsGone: true } && Link is not { IsGone: true } && SecondLink is not { IsGone: true };

    /// <summary>Stops it where it is, or jumps to its end first and runs what waits for completion.</summary>
    public void Kill(bool complete = false)
    {
        if (complete && !IsEndless && HasItsObjects)
            Seek(Length);
        End();
    }

    internal void Advance(double delta)
    {
        Seek(Math.Max(_time, 0) + delta * Pace);
        if (_time >= Length)
            End();
    }

    /// <summary>Moves to a time since the start, delay included; a sequence also moves its parts back.</summary>
    internal void Seek(double time, bool quietly = false)
    {
        if (!IsPlaying)
            return;
        if (!HasItsObjects)
        {
            End();
            return;
        }
        var length = Length;
        time = time > length - Rounding ? length : Math.Max(time, BeforeStart);
        if (time == _time)
            return;
        var wasMoving = _time >= Delay;
        _time = time;
        _isDone &= time >= length;
        if (time < Delay && !wasMoving)
            return;
        if (TryMove(time - Delay) && !quietly)
            Call(Updated);
        if (time < length || _isDone || !IsPlaying)
            return;
        _isDone = true;
        if (!quietly)
            Call(Done);
    }

    /// <summary>Called once, when the motion starts: the place for reading start values.</summary>
    private protected virtual void Begin()
    {
    }

    /// <summary>Shows a part, eased, of one of the passes.</summary>
    private protected abstract void Move(int pass, float part);

    /// <summary>Shows the start again, as part of a sequence that goes back before it.</summary>
    private protected virtual void Rewind() => MoveTo(0);

    private bool TryMove(double time)
    {
        try
        {
            if (!_hasBegun)
            {
                _hasBegun = true;
                Begin();
                Call(Started);
            }
            if (!IsPlaying)
                return false;
            if (time < 0)
                Rewind();
            else
                MoveTo(time);
        }
        catch (Exception error)
        {
            _log.Error($"A tween of {Target ?? "nothing"} failed", error);
            End();
        }
        return IsPlaying;
    }

    private void MoveTo(double time)
    {
        var pass = 0;
        var part = 1.0;
        if (Duration > 0)
        {
            pass = (int)((time + Rounding) / Duration);
            if (!IsEndless)
                pass = Math.Min(pass, Passes - 1);
            part = Math.Clamp(time / Duration - pass, 0, 1);
        }
        if (IsBackAndForth && pass % 2 == 1)
            part = 1 - part;
        Move(pass, Easing?.Invoke((float)part) ?? (float)part);
    }

    private void End()
    {
        if (!IsPlaying)
            return;
        IsPlaying = false;
        Call(Over);
        _ended?.TrySetResult();
    }

    private void Call(Action? callback)
    {
        try
        {
            callback?.Invoke();
        }
        catch (Exception error)
        {
            _log.Error($"A callback of a tween of {Target ?? "nothing"} failed", error);
        }
    }
}
