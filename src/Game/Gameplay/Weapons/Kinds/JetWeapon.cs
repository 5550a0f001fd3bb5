/*
 * Gives jet weapons their aiming, their bursts and their damage. The derived routine calls FlameOn
 * and FlameOff, which keep the visible jet, the animation and the damage of AreaWeapon together.
 * BoosterEnable switches both the aim and the strength of the hit, and the derived class sets it.
 */
using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Weapons;

/// <summary>Turns to an enemy and blows a jet in bursts. Everything in the jet is hurt.</summary>
public abstract class JetWeapon : AreaWeapon
{
    private WeaponTargetsController? _weaponTargetsController;

    public required SmoothRotation SmoothRotation { get; init; }

    /// <summary>The point at which it aims while its booster runs.</summary>
    public required Node BoosterTarget { get; init; }

    /// <summary>What the jet does to those whom it touches.</summary>
    public WeaponAttackEffectComponent? EffectComponent { get; init; }

    protected bool BoosterEnable { get; set; }

    protected FlameThrowerEffects FlameThrowerEffects => field ??= Node.Need<FlameThrowerEffects>();

    /// <summary>
    /// May be missing, hence the null checks at its uses.
    /// </summary>
    protected FlameThrowerSpriteEffects? SpriteEffects => field ??= Get<FlameThrowerSpriteEffects>();

    public override void UpdateAvailableTargets(IReadOnlyList<Healthable> allEnemies) =>
        _weaponTargetsController?.Aim(BoosterEnable, allEnemies);

    public override void StartAttackFlow()
    {
        // Ends a routine still running, so that two loops do not switch the same flame.
        StopRoutines();
        StartRoutine(AttackFlowRoutine());
    }

    public override void EndAttackFlow()
    {
        StopRoutines();
        FlameOff();
    }

    public override void ForceDeactivate()
    {
        // Needed for the booster's branch, since EndBooster puts out the flame but leaves routines
        // alone; a waiting one could light it again.
        StopRoutines();
        if (BoosterEnable)
            EndBooster();
        else
            EndAttackFlow();
        _weaponTargetsController = null;
        SmoothRotation.DisableAiming();
        WeaponAnimator.DeactivateWeapon();
    }

    public override void ResetRotation()
    {
        WeaponRotationAnimation.ResetWeaponRotationToDefault();
        SmoothRotation.DisableAiming();
    }

    protected override void OnCreate() =>
        _weaponTargetsController = new WeaponTargetsController(SmoothRotation, BoosterTarget);

    protected override void DealDamage(Healthable enemy)
    {
        // Buff and effect reach the enemy before the damage of the same hit.
        ApplyBuffTo(enemy);
        EffectComponent?.Attack(enemy);
        enemy.TakeDamage(BoosterEnable ? InstantBoostedHit() : InstantHit());
    }

    protected abstract IEnumerator<Pause> AttackFlowRoutine();

    /// <summary>
    /// Has to put out the flame and set BoosterEnable to false; ForceDeactivate calls it instead of
    /// EndAttackFlow.
    /// </summary>
    protected abstract void EndBooster();

    protected void FlameOn()
    {
        FlameThrowerEffects.Play();
        SpriteEffects?.Play();
        StartAttack();
        SetAnimatorParameterAttack(true);
    }

    /// <summary>
    /// Can be called with the flame already off, as the end of a flow does during a pause.
    /// </summary>
    protected void FlameOff()
    {
        StopAttack();
        SetAnimatorParameterAttack(false);
        FlameThrowerEffects.Stop();
        SpriteEffects?.Stop();
    }
}
