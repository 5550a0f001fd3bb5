using Zorvel.Data;
using Zorvel.Gameplay.Stats;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Gameplay.Abilities.Buffs;

/// <summary>More balls of plasma in each shot, all of them weaker.</summary>
public sealed class PlasmaGunIncrementBulletsCountBuff(MachineGunExtraBulletData data) : BuffComponent
{
    public override void Initialize()
    {
        Node.Need<PlasmaGunWeapon>().PlasmaGunBulletsHolder.SetBulletsCount(data.BulletsCount);
        Weapon.WeaponStats.AttackPower.AddModifier(new WeaponDamageFromMachineGunExtraBulletModifier(data.DamageBuff));
    }
}
