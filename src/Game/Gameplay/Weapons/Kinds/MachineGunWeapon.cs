/*
 * Fires by switching the Bullets component on for the attack time and off for the reload time.
 * SetHeard keeps this gun's share in the common sound in step with that. During a booster the
 * routine is stopped and Bullets stays off, but the gun is still heard and aims at the booster's
 * point.
 */
using Zorvel.Data;

namespace Zorvel.Gameplay.Weapons;

/// <summary>Fires bursts of bullets.</summary>
public sealed class MachineGunWeapon : GunWeapon
{
    /// <summary>
    /// Whether this gun is now counted in the shared sound. Two calls of SetHeard(true) add it
    /// once, so one SetHeard(false) is enough to take it out.
    /// </summary>
    private bool _isHeard;

    public override WeaponType WeaponType => WeaponType.MachineGun;

    /// <summary>Off in the template: enabled, it fires.</summary>
    public required BulletsHolder Bullets { get; init; }

    public override void InitAttack()
    {
        base.InitAttack();
        // The damage is passed as a function, so it can be worked out when a bullet needs it and
        // not once here.
        Bullets.Init(this, RoadEffectsParent, ShotEffects == null ? null : ShotEffects.Shoot, () => CreateDamageData(WeaponType));
        Bullets.Enabled = false;
    }

    public override void ForceDeactivate()
    {
        base.ForceDeactivate();
        Bullets.Deactivate();
        LoopSounds.MachineGunAudioController.ResetMachineGun();
    }

    /// <summary>
    /// A gun destroyed in mid-burst would otherwise stay counted in the shared sound.
    /// </summary>
    protected override void OnDestroy() => SetHeard(false);

    protected override void OnBoosterComponentStarted()
    {
        // Must come before SetHeard(true), because it ends the flow, and HoldFire silences the
        // gun.
        base.OnBoosterComponentStarted();
        SetBoosterState(true);
        SetHeard(true);
    }

    protected override void OnBoosterComponentFinished()
    {
        base.OnBoosterComponentFinished();
        SetBoosterState(false);
        SetHeard(false);
    }

    protected override IEnumerator<Pause> AttackFlowRoutine()
    {
        while (true)
        {
            Bullets.Enabled = true;
            SetHeard(true);
            SetAnimatorParameterAttack(true);
            yield return Pause.Seconds(GetRandomizedValue(WeaponStats.AttackTime.Value));
            // Silences the gun and disables Bullets as well as the animation.
            HoldFire();
            yield return Pause.Seconds(GetRandomizedValue(WeaponStats.ReloadTime.Value));
        }
    }

    protected override void HoldFire()
    {
        SetHeard(false);
        Bullets.Enabled = false;
        base.HoldFire();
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
