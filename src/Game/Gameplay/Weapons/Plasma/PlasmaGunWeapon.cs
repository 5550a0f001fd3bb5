using Zorvel.Data;
using Zorvel.Gameplay.Combat;
using Zorvel.Services.Audio;

namespace Zorvel.Gameplay.Weapons;

/// <summary>Turns to an enemy and fires volleys of balls to where it points, whether somebody is there or not.</summary>
public sealed class PlasmaGunWeapon : BlockWeapon
{
    /// <summary>The part of a pause that passes before the first volley.</summary>
    private const float FirstPause = 0.6f;

    [Inject]
    private readonly IAudioService _audioService = null!;

    private WeaponTargetsController? _weaponTargetsController;
    private WeaponRotationAnimation _weaponRotationAnimation = null!;
    private bool _boosterEnable;

    public override WeaponType WeaponType => WeaponType.PlasmaGun;

    public required PlasmaGunBulletsHolder PlasmaGunBulletsHolder { get; init; }

    public required PlasmaGunViewComponent View { get; init; }

    public required SmoothRotation SmoothRotation { get; init; }

    /// <summary>The point at which it aims while its booster says so.</summary>
    public required Node BoosterTarget { get; init; }

    public override void InitAttack()
    {
        base.InitAttack();
        PlasmaGunBulletsHolder.Init(this, RoadEffectsParent, OnBulletFired);
        View.Init(GetRandomizedValue(1));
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
        _weaponRotationAnimation.Stop();
        StopRoutines();
        SetAnimatorParameterAttack(false);
    }

    public override void ForceDeactivate()
    {
        EndAttackFlow();
        _weaponTargetsController = null;
        ResetRotation();
        PlasmaGunBulletsHolder.Deactivate();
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
        SmoothRotation.DisableAiming();
    }

    public void SetBoosterState(bool state) => _boosterEnable = state;

    protected override void OnCreate()
    {
        _weaponRotationAnimation = Node.Need<WeaponRotationAnimation>();
        _weaponTargetsController = new WeaponTargetsController(SmoothRotation, BoosterTarget, WeaponTargetsController.AtOnce);
    }

    protected override void OnBoosterComponentStarted()
    {
        UnifySpeed();
        EndAttackFlow();
        View.StartBoosterFlow();
    }

    protected override void OnBoosterComponentFinished()
    {
        ReturnBaseSpeed();
        InvokeActionAfterDelay(StartAttackFlow, GetRandomizedValue(WeaponStats.ReloadTime.Value));
    }

    private IEnumerator<Pause> AttackFlowRoutine()
    {
        _weaponRotationAnimation.StartWeaponRotationRoutine();
        yield return Pause.Seconds(FirstPause * GetRandomizedValue(WeaponStats.ReloadTime.Value));
        while (true)
        {
            var extra = PlasmaGunBulletsHolder.CalculateAdditionalBullets();
            for (var i = 0; i < PlasmaGunBulletsHolder.BulletsCountToShoot + extra; i++)
            {
                SetAnimatorParameterAttack(true);
                View.StartAttackFlow();
                PlasmaGunBulletsHolder.ForceShoot();
                yield return Pause.Seconds(GetRandomizedValue(WeaponStats.AttackTime.Value));
                View.FinishAttackFlow();
                SetAnimatorParameterAttack(false);
            }
            yield return Pause.Seconds(GetRandomizedValue(WeaponStats.ReloadTime.Value));
        }
    }

    private void OnBulletFired()
    {
        View.Shot();
        _audioService.PlaySound(WeaponSoundType.PlasmaGunOneShot);
    }
}
