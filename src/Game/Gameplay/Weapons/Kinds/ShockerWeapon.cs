/*
 * Shocks what is in its box while its flow runs, with the sway and the attack animation alongside.
 */
using Zorvel.Data;

namespace Zorvel.Gameplay.Weapons;

/// <summary>Sends currents into whatever comes close.</summary>
public sealed class ShockerWeapon : CloseWeapon
{
    public override WeaponType WeaponType => WeaponType.Shocker;

    public override void StartAttackFlow()
    {
        WeaponRotationAnimation.StartWeaponRotationRoutine();
        StartAttack();
    }

    /// <summary>
    /// Ends the damage too, unlike the saw, so a later StartAttackFlow begins a new attack with a
    /// fresh step count.
    /// </summary>
    public override void EndAttackFlow()
    {
        WeaponRotationAnimation.Stop();
        StopAttack();
    }

    protected override void StartAttack()
    {
        base.StartAttack();
        SetAnimatorParameterAttack(true);
    }

    protected override void StopAttack()
    {
        base.StopAttack();
        SetAnimatorParameterAttack(false);
    }

    protected override void PlayHitSound() => LoopSounds.ShockerAudioController.EnemyHit();
}
