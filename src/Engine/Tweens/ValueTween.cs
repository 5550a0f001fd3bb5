namespace Engine;

/// <summary>Changes one value of an object, along a way that begins at the value found when the motion starts.</summary>
internal abstract class ValueTween<TTarget, TValue> : Tween where TTarget : notnull
{
    private readonly TTarget _target;
    private readonly Func<TTarget, TValue> _get;
    private readonly Action<TTarget, TValue> _set;

    protected ValueTween(
        Tweens tweens, TTarget target, Func<TTarget, TValue> get, Action<TTarget, TValue> set, float duration)
        : base(tweens, duration)
    {
        _target = target;
        _get = get;
        _set = set;
        Start = default!;
        Target = target;
    }

    protected TValue Start { get; private set; }

    private protected override void Begin() => Start = _get(_target);

    private protected sealed override void Move(int pass, float part) => _set(_target, At(Start, part));

    protected abstract TValue At(TValue start, float part);
}

/// <summary>Leads a value along a course that is drawn from its start: punches, shakes, jumps and paths.</summary>
internal sealed class CourseTween<TTarget, TValue>(
    Tweens tweens, TTarget target, Func<TTarget, TValue> get, Action<TTarget, TValue> set,
    Func<TValue, float, TValue> course, float duration)
    : ValueTween<TTarget, TValue>(tweens, target, get, set, duration) where TTarget : notnull
{
    protected override TValue At(TValue start, float part) => course(start, part);
}

/// <summary>Blends a value into another one.</summary>
internal sealed class EndTween<TTarget, TValue> : ValueTween<TTarget, TValue> where TTarget : notnull
{
    private TValue _end;
    private readonly Blend<TValue> _blend;

    public EndTween(
        Tweens tweens, TTarget target, Func<TTarget, TValue> get, Action<TTarget, TValue> set,
        TValue end, float duration, Blend<TValue> blend)
        : base(tweens, target, get, set, duration)
    {
        _end = end;
        _blend = blend;
        Easing = Ease.OutQuad;
    }

    private protected override void Begin()
    {
        base.Begin();
        if (IsRelative)
            _end = Blends.Add(Start, _end);
    }

    protected override TValue At(TValue start, float part) => _blend(start, _end, part);
}
