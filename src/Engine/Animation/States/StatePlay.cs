namespace Engine;

/// <summary>A state that plays, and how far it is.</summary>
internal sealed class StatePlay
{
    // A sum of frames must reach the end, whatever its rounding.
    private const double Rounding = 1e-5;

    private AnimationState? _state;
    private BoundClip? _clip;

    public AnimationState State => _state!;

    public BoundClip? Clip => _clip;

    /// <summary>Played lengths of the clip; it goes on above 1.</summary>
    public double Time { get; private set; }

    /// <summary>The place in the clip from 0 to 1.</summary>
    public float Part => (float)(_clip is { Clip.IsLoop: true } ? Time - Math.Floor(Time) : Math.Min(Time, 1));

    public void Begin(AnimationState state, BoundClip? clip, float at)
    {
        (_state, _clip) = (state, clip);
        Time = at;
    }

    /// <summary>Plays on. The caller's clip events between the old and the new time are posted.</summary>
    public void Advance(float seconds, Component? caller)
    {
        if (seconds <= 0)
            return;
        var before = Time;
        Time += _clip == null || _clip.Clip.Length <= 0 ? 1 : seconds / _clip.Clip.Length;
        if (Math.Abs(Time - 1) < Rounding)
            Time = 1;
        if (caller == null || _clip == null)
            return;
        foreach (var happened in _clip.Clip.Events)
        {
            if (IsPassed(happened.At, before))
                caller.World.Animations.Post(caller, happened);
        }
    }

    /// <summary>The last moment of a clip that plays once belongs to it; in a loop it is the next beginning.</summary>
    private bool IsPassed(float at, double before)
    {
        if (!_clip!.Clip.IsLoop)
            return at < 1 ? at >= before && at < Time : before < 1 && Time >= 1;
        var next = at % 1 + Math.Ceiling(before - at % 1);
        return next < Time;
    }
}
