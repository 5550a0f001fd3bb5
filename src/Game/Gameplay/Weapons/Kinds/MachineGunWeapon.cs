using Zorvel.Data;
using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Weapons;

/// <summary>Turns to an enemy and fires bursts of bullets to where it points.</summary>
public sealed class MachineGunWeapon : BlockWeapon
{
    private WeaponTargetsController? _weaponTargetsController;
    private WeaponRotationAnimation _weaponRotationAnimation = null!;
    private bool _boosterEnable;
    private bool _isHeard;

    public override WeaponType WeaponType => WeaponType.MachineGun;

    /// <summary>Off in the template: enabled, it fires.</summary>
    public required BulletsHolder Bullets { get; init; }

    public required SmoothRotation SmoothRotation { get; init; }

    /// <summary>The point at which it aims while its booster runs.</summary>
    public required Node BoosterTarget { get; init; }

    public override void InitAttack()
    {
        base.InitAttack();
        Bullets.Init(this, RoadEffectsParent, ShotEffects == null ? null : ShotEffects.Shoot, () => CreateDamageData(WeaponType));
        Bullets.Enabled = false;
    }

    public override void UpdateAvailableTargets(IReadOnlyList<Healthable> allEnemies) =>
        _weaponTargetsController?.ApplyTarget(TargetResolver.ResolveTarget(_boosterEnable, allEnemies), allEnemies);

    public override void StartAttackFlow()
    {
        StopRoutines();
        StartRoutine(AttackFlowRoutine());
    }

    public override void EndAttackFlow()
    {
        StopRoutines();
        _weaponRotationAnimation.Stop();
        HoldFire();
    }

    public override void ForceDeactivate()
    {
        StopRoutines();
        _weaponTargetsController = null;
        ResetRotation();
        HoldFire();
        Bullets.Deactivate();
        LoopSounds.MachineGunAudioController.ResetMachineGun();
    }

    public override void ResetRotation()
    {
        _weaponRotationAnimation.ResetWeaponRotationToDefault();
        SmoothRotation.DisableAiming();
    }

    public override void DeactivateWeaponAnimation()
    {
        EndAttackFlow();
        base.DeactivateWeaponAnimation();
    }

    protected override void OnCreate()
    {
        _weaponRotationAnimation = Node.Need<WeaponRotationAnimation>();
        _weaponTargetsController = new WeaponTargetsController(SmoothRotation, BoosterTarget);
    }

    protected override void OnDestroy() => SetHeard(false);

    protected override void OnBoosterComponentStarted()
    {
        UnifySpeed();
        _boosterEnable = true;
        EndAttackFlow();
        SetHeard(true);
    }

    protected override void OnBoosterComponentFinished()
    {
        ReturnBaseSpeed();
        _boosterEnable = false;
        InvokeActionAfterDelay(StartAttackFlow, GetRandomizedValue(WeaponStats.ReloadTime.Value));
        SetHeard(false);
    }

    private IEnumerator<Pause> AttackFlowRoutine()
    {
        _weaponRotationAnimation.StartWeaponRotationRoutine();
        while (true)
        {
            Bullets.Enabled = true;
            SetHeard(true);
            SetAnimatorParameterAttack(true);
            yield return Pause.Seconds(GetRandomizedValue(WeaponStats.AttackTime.Value));
            HoldFire();
            yield return Pause.Seconds(GetRandomizedValue(WeaponStats.ReloadTime.Value));
        }
    }

    private void HoldFire()
    {
        SetHeard(false);
        Bullets.Enabled = false;
        SetAnimatorParameterAttack(false);
    }

    /// <summary>Joins or leaves the fire of all machine guns.</summary>
    private void SetHeard(bool isHeard)
    {
        if (_isHeard == isHeard)
            return;
        _isHeard = isHeard;
        if (isHeard)
            LoopSounds.MachineGunAudioController.AddAttackingMachineGuns();
        else
            LoopSounds.MachineGunAudioController.RemoveAttackingMachineGuns();
    }
}
