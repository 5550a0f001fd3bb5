/*
 * Gives close weapons their common behaviour: they ignore the list of targets, deal InstantHit to
 * whatever the box finds, and add a sound and an effect when a buff is applied. Derived classes
 * supply the attack flow and the sound.
 */
using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Weapons;

/// <summary>Hurts without a pause what comes close; it does not aim.</summary>
public abstract class CloseWeapon : AreaWeapon
{
    public required WeaponAttackEffectComponent EffectComponent { get; init; }

    public override void UpdateAvailableTargets(IReadOnlyList<Healthable> allEnemies)
    {
    }

    public override void ApplyBuffTo(Healthable enemy)
    {
        PlayHitSound();
        base.ApplyBuffTo(enemy);
        EffectComponent.Attack(enemy);
    }

    public override void ForceDeactivate()
    {
        StopAttack();
        WeaponRotationAnimation.ResetWeaponRotationToDefault();
    }

    public override void ResetRotation()
    {
    }

    protected override void DealDamage(Healthable enemy) => ApplyDamage(enemy, InstantHit());

    /// <summary>
    /// The ordinary attack rests while the booster runs, and StartAttackFlow takes it up again
    /// afterwards.
    /// </summary>
    protected override void OnBoosterComponentStarted() => StopAttack();

    protected override void OnBoosterComponentFinished() => StartAttackFlow();

    protected abstract void PlayHitSound();
}
