using Zorvel.Framework.Extensions;

namespace Zorvel.Gameplay.Weapons;

/// <summary>Lets a weapon sway while it attacks.</summary>
public sealed class WeaponRotationAnimation : Component
{
    private const float ResetSeconds = 0.1f;

    private Tween? _rotationSequence;
    private float _tempo = 1;

    /// <summary>What sways.</summary>
    public required Node Root { get; init; }

    public float MaxRotationAngle { get; init; } = 15;

    public float MinRotationAngle { get; init; }

    /// <summary>Seconds from one end to the other.</summary>
    public float AnimationDuration { get; init; } = 1.5f;

    public void StartWeaponRotationRoutine()
    {
        Stop();
        Swing();
    }

    /// <summary>Stays where it is.</summary>
    public void Stop() => _rotationSequence?.Kill();

    public void ResetWeaponRotationToDefault()
    {
        Stop();
        _rotationSequence = Root.TweenLocalRotation(0, ResetSeconds).Ease(Ease.InOutSine).LinkedTo(this);
    }

    /// <summary>Its shots sway with it, so chance is that of the battle.</summary>
    protected override void OnStart() => _tempo = RandomExtensions.GetRandom(0.8f, 1.2f);

    private void Swing() =>
        _rotationSequence = World.Tweens.Sequence()
            .Append(Root.TweenLocalRotation(MaxRotationAngle, AnimationDuration * _tempo).Ease(Ease.InOutSine))
            .Append(Root.TweenLocalRotation(MinRotationAngle, AnimationDuration * _tempo).Ease(Ease.InOutSine))
            .LinkedTo(this)
            .OnDone(Swing);
}
