using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Weapons;

/// <summary>Tells a weapon's animator what the weapon does.</summary>
public class WeaponAnimator : BaseAnimator
{
    public void DeactivateWeapon() => Anim.SetTrigger(DeactivateID);

    public void SetAnimatorSpeed(float randomizedSpeed) => Anim.Speed = randomizedSpeed;

    public void OnGameStarted() => Anim.SetBool(StartGameID, true);
}
