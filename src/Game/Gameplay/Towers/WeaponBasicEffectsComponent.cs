/*
 * Plays a scale pulse on a block's current weapon: mounting and upgrading both end in PumpWeapon,
 * which keeps one running sequence and replaces it on each call.
 */
namespace Zorvel.Gameplay.Towers;

/// <summary>Lets a weapon swell when it is mounted or improved.</summary>
public sealed class WeaponBasicEffectsComponent : Component
{
    private const float AttachScale = 1.4f;
    private const float AttachSeconds = 0.2f;
    private const float UpgradeScale = 1.2f;
    private const float UpgradeSeconds = 0.12f;

    private Sequence? _weaponPumpSeq;

    public ParticleSystem? AttachNewWeaponParticle { get; init; }

    public void PlayAttachNewWeaponEffect(Block block)
    {
        AttachNewWeaponParticle?.Play();
        PumpWeapon(block, AttachScale, AttachSeconds);
    }

    public void PlayUpgradeWeaponEffect(Block block) => PumpWeapon(block, UpgradeScale, UpgradeSeconds);

    /// <summary>Swells the faster the larger the weapon still is from the last time.</summary>
    public void PumpWeapon(Block block, float targetScale, float duration)
    {
        // The old sequence must die before the scale is read, or two would drive the same node.
        ResetSequence();
        if (block.CurrentWeapon?.Node is not { } weapon)
            return;
        // Share of the swelling still to go: from 1 to 1.4 it is 1, from 1.2 it is 0.5, so growing
        // takes 0.1 of 0.2 seconds. A target of 1 would divide by zero.
        var part = (targetScale - weapon.LocalScale.X) / (targetScale - 1);
        _weaponPumpSeq = World.Tweens.Sequence()
            .Append(weapon.TweenScale(targetScale, part * duration).Ease(Ease.InOutSine))
            .Append(weapon.TweenScale(1, duration).Ease(Ease.InOutSine))
            .LinkedTo(weapon);
    }

    public void ResetSequence() => _weaponPumpSeq?.Kill();
}
