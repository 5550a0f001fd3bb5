/*
 * Cuts from StartAttackFlow on, with the blades turning exactly as long as the damage runs.
 */
using Zorvel.Data;

namespace Zorvel.Gameplay.Weapons;

/// <summary>Once it cuts it goes on to the end of the battle.</summary>
public sealed class SawWeapon : CloseWeapon
{
    public override WeaponType WeaponType => WeaponType.Saw;

    public required BladesRotation BladesRotation { get; init; }

    public override void StartAttackFlow() => StartAttack();

    /// <summary>
    /// Leaves the attack running; it stops through StopAttack, which the booster's start,
    /// ForceDeactivate and OnDestroy call.
    /// </summary>
    public override void EndAttackFlow()
    {
    }

    protected override void StartAttack()
    {
        base.StartAttack();
        BladesRotation.IsOn = true;
    }

    protected override void StopAttack()
    {
        base.StopAttack();
        BladesRotation.IsOn = false;
    }

    protected override void PlayHitSound() => LoopSounds.SawAudioController.PlaySawSound();
}
