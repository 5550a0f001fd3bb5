/*
 * Joins aiming, swaying and a firing routine into the life of a gun. UpdateAvailableTargets turns
 * it to an enemy or to the booster's point, while AttackFlowRoutine, given by the derived class,
 * fires independently of that. A booster ends the routine first and restarts it after its end.
 */
using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Weapons;

/// <summary>Turns to an enemy, sways, and fires to where it points, whether somebody is there or not.</summary>
public abstract class GunWeapon : BlockWeapon
{
    /// <summary>
    /// Made in OnCreate and dropped by ForceDeactivate; while it is null, target updates do
    /// nothing.
    /// </summary>
    private WeaponTargetsController? _weaponTargetsController;
    private bool _boosterEnable;

    public required SmoothRotation SmoothRotation { get; init; }

    /// <summary>The point at which it aims for its booster.</summary>
    public required Node BoosterTarget { get; init; }

    private WeaponRotationAnimation Sway => field ??= Node.Need<WeaponRotationAnimation>();

    /// <summary>Whether it aims at <see cref="BoosterTarget"/> instead of an enemy.</summary>
    public void SetBoosterState(bool state) => _boosterEnable = state;

    public override void UpdateAvailableTargets(IReadOnlyList<Healthable> allEnemies) =>
        _weaponTargetsController?.Aim(_boosterEnable, allEnemies);

    public override void StartAttackFlow()
    {
        // A second start would otherwise leave two firing loops running side by side.
        StopRoutines();
        Sway.StartWeaponRotationRoutine();
        StartRoutine(AttackFlowRoutine());
    }

    public override void EndAttackFlow()
    {
        StopRoutines();
        Sway.Stop();
        HoldFire();
    }

    public override void ForceDeactivate()
    {
        EndAttackFlow();
        // Dropped before the rotation is reset, so that later target updates cannot turn the gun
        // again.
        _weaponTargetsController = null;
        ResetRotation();
    }

    public override void ResetRotation()
    {
        Sway.ResetWeaponRotationToDefault();
        SmoothRotation.DisableAiming();
    }

    public override void DeactivateWeaponAnimation()
    {
        EndAttackFlow();
        base.DeactivateWeaponAnimation();
    }

    protected override void OnCreate() => _weaponTargetsController = CreateTargetsController();

    protected virtual WeaponTargetsController CreateTargetsController() => new(SmoothRotation, BoosterTarget);

    protected abstract IEnumerator<Pause> AttackFlowRoutine();

    /// <summary>
    /// Called at each end of the flow. An override that stops more than the animation should still
    /// call this one.
    /// </summary>
    protected virtual void HoldFire() => SetAnimatorParameterAttack(false);

    protected override void OnBoosterComponentStarted()
    {
        UnifySpeed();
        EndAttackFlow();
    }

    protected override void OnBoosterComponentFinished()
    {
        ReturnBaseSpeed();
        // Waits a randomised reload time, so the first burst does not follow directly on the
        // booster.
        InvokeActionAfterDelay(StartAttackFlow, GetRandomizedValue(WeaponStats.ReloadTime.Value));
    }
}
