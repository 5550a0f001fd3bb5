namespace Engine;

/// <summary>All running tweens. Operations that name what they move stand beside its type, such as <see cref="NodeTweens"/>.</summary>
public sealed class Tweens
{
    private readonly World _world;
    private readonly List<Tween> _playing = new(550);

    internal Tweens(World world) => _world = world;

    internal EngineLog Log => _world.Log;

    /// <summary>How many play, paused ones included.</summary>
    public int Count => _playing.Count;

    /// <summary>
    /// Changes a value of an object to an end. With static functions for reading and writing, nothing is allocated
    /// but the tween: <c>To(sprite, static s => s.Alpha, static (s, a) => s.Alpha = a, 1f, 0.2f)</c>.
    /// Values other than numbers and vectors need a blend.
    /// </summary>
    public Tween To<TTarget, TValue>(
        TTarget target, Func<TTarget, TValue> get, Action<TTarget, TValue> set, TValue end, float seconds,
        Blend<TValue>? blend = null) where TTarget : notnull =>
        new EndTween<TTarget, TValue>(this, target, get, set, end, seconds, blend ?? Blends.Of<TValue>());

    /// <summary>Leads a value along a course: from the start value and the part of the time to the value then.</summary>
    public Tween Along<TTarget, TValue>(
        TTarget target, Func<TTarget, TValue> get, Action<TTarget, TValue> set, Func<TValue, float, TValue> course,
        float seconds) where TTarget : notnull =>
        new CourseTween<TTarget, TValue>(this, target, get, set, course, seconds);

    public Sequence Sequence() => new(this);

    public bool IsPlaying(object targetOrId)
    {
        foreach (var tween in _playing)
        {
            if (Concerns(tween, targetOrId))
                return true;
        }
        return false;
    }

    /// <summary>Ends all tweens of a target, or all of a name.</summary>
    public void Kill(object targetOrId, bool complete = false)
    {
        var count = _playing.Count;
        for (var i = 0; i < count; i++)
        {
            if (Concerns(_playing[i], targetOrId))
                _playing[i].Kill(complete);
        }
    }

    internal void Add(Tween tween) => _playing.Add(tween);

    internal void Advance()
    {
        var scaled = _world.Clock.Speed / 60.0;
        var count = _playing.Count;
        for (var i = 0; i < count; i++)
        {
            var tween = _playing[i];
            var delta = tween.IsRealTime ? 1 / 60.0 : scaled;
            if (delta > 0 && tween is { IsPlaying: true, IsNested: false })
                tween.Advance(delta);
        }
        _playing.RemoveAll(static tween => !tween.IsPlaying || tween.IsNested);
    }

    private static bool Concerns(Tween tween, object targetOrId) =>
        tween is { IsPlaying: true, IsNested: false }
        && (ReferenceEquals(tween.Target, targetOrId) || Equals(tween.Id, targetOrId));
}
