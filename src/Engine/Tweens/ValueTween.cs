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
