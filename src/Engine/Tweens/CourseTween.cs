namespace Engine;

/// <summary>Leads a value along a course that is drawn from its start: punches, shakes, jumps and paths.</summary>
internal sealed class CourseTween<TTarget, TValue>(
    Tweens tweens, TTarget target, Func<TTarget, TValue> get, Action<TTarget, TValue> set,
    Func<TValue, float, TValue> course, float duration)
    : ValueTween<TTarget, TValue>(tweens, target, get, set, duration) where TTarget : notnull
{
    protected override TValue At(TValue start, float part) => course(start, part);
}
