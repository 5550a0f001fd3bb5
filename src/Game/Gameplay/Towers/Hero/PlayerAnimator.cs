/*
 * Turns each event of the tower into an animator parameter; PlayerOnTower sends most of them to
 * the hero's animator and the tower's alike.
 */
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Gameplay.Towers;

/// <summary>Tells the hero's animator, or the tower's, what happens to the tower.</summary>
public sealed class PlayerAnimator : WeaponAnimator
{
    private static readonly int VictoryID = Animator.Id("victory");

    public void Cheer() => Anim.SetTrigger(VictoryID);

    public void GetDamage() => Anim.SetTrigger(DamageID);

    public void OnDeath() => TriggerNow(DeathID);

    public void AddBlock() => TriggerNow(AddBlockID);

    public void RemoveMenuBlock() => TriggerNow(RemoveMenuBlockID);

    public void RemoveGameBlock() => TriggerNow(RemoveGameBlockID);

    /// <summary>
    /// Sets a bool, not a trigger, and no method here sets it back to false.
    /// </summary>
    public void JumpIntoPortalAnimation() => Anim.SetBool(JumpIntoPortalID, true);

    public void JumpFromPortalAnimation() => Anim.SetTrigger(JumpFromPortalID);
}
