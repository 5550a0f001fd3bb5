/*
 * Swaps the machine gun's shooting mechanism for one with several bullets, and lowers the attack
 * power through a modifier.
 */
using Zorvel.Data;
using Zorvel.Gameplay.Stats;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Gameplay.Abilities.Buffs;

/// <summary>More bullets in each shot, all of them weaker.</summary>
public sealed class MachineGunIncrementBulletsCountBuff(MachineGunExtraBulletData data) : BuffComponent
{
    public override void Initialize()
    {
        var bullets = Node.Need<MachineGunWeapon>().Bullets;
        // The data holds only the extra bullets: 2 there makes 3 in a shot.
        bullets.ReplaceMechanism(new MultipleBulletsShootingMechanism(bullets.BulletShootingMechanismData!, data.BulletsCount + 1));
        Weapon.WeaponStats.AttackPower.AddModifier(new WeaponDamageFromMachineGunExtraBulletModifier(data.DamageBuff));
    }
}
