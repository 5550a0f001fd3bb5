/*
 * Carries a value from its start to a given end through a blend, with OutQuad as the easing until
 * another is set.
 */
namespace Engine;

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
        // Begin runs once, so the change is added once, however often a sequence replays the
        // tween: start 10 and change 5 make the end 15.
        if (IsRelative)
            _end = Blends.Add(Start, _end);
    }

    protected override TValue At(TValue start, float part) => _blend(start, _end, part);
}
