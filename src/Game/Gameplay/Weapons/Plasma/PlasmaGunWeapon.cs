/*
 * Runs the gun's endless cycle of volley and reload, and joins the holder that fires to the view
 * that moves. AttackFlowRoutine asks the holder for each ball with ForceShoot; the holder's
 * mechanism reports a shot through OnBulletFired, which kicks the view and plays the sound.
 * InitAttack has to set up both before the first shot.
 */
using Zorvel.Data;
using Zorvel.Services.Audio;

namespace Zorvel.Gameplay.Weapons;

/// <summary>Fires volleys of balls.</summary>
public sealed class PlasmaGunWeapon : GunWeapon
{
    /// <summary>The part of a pause that passes before the first volley.</summary>
    private const float FirstPause = 0.6f;

    [Inject] private readonly IAudioService _audioService = null!;

    public override WeaponType WeaponType => WeaponType.PlasmaGun;

    public required PlasmaGunBulletsHolder PlasmaGunBulletsHolder { get; init; }

    public required PlasmaGunViewComponent View { get; init; }

    public override void InitAttack()
    {
        base.InitAttack();
        PlasmaGunBulletsHolder.Init(this, RoadEffectsParent, OnBulletFired);
        View.Init(GetRandomizedValue(1));
    }

    /// <summary>
    /// After this ForceShoot does nothing, since the holder has dropped its mechanism.
    /// </summary>
    public override void ForceDeactivate()
    {
        base.ForceDeactivate();
        PlasmaGunBulletsHolder.Deactivate();
    }

    public override void DeactivateWeaponAnimation()
    {
        base.DeactivateWeaponAnimation();
        SmoothRotation.DisableAiming();
    }

    protected override WeaponTargetsController CreateTargetsController() => new(SmoothRotation, BoosterTarget, WeaponTargetsController.AtOnce);

    protected override void OnBoosterComponentStarted()
    {
        base.OnBoosterComponentStarted();
        View.StartBoosterFlow();
    }

    protected override IEnumerator<Pause> AttackFlowRoutine()
    {
        yield return Pause.Seconds(FirstPause * GetRandomizedValue(WeaponStats.ReloadTime.Value));
        while (true)
        {
            var extra = PlasmaGunBulletsHolder.CalculateAdditionalBullets();
            // The extra shots are drawn once for the volley, but BulletsCountToShoot is read
            // before each shot, so a buff can lengthen a volley under way. With 3 and 2 extra it
            // fires 5.
            for (var i = 0; i < PlasmaGunBulletsHolder.BulletsCountToShoot + extra; i++)
            {
                SetAnimatorParameterAttack(true);
                View.StartAttackFlow();
                PlasmaGunBulletsHolder.ForceShoot();
                yield return Pause.Seconds(GetRandomizedValue(WeaponStats.AttackTime.Value));
                // Within a volley the next StartAttackFlow follows without a pause and cuts this
                // return short; only after the last shot does it play in full.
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
