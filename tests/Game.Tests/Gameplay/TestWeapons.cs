/*
 * Stands in for the weapon service with plain arithmetic in place of configs. CreateWeapon builds
 * a node around a TestWeapon, prepares it and hands it to the tower, taking the attack from
 * GetAttackPowerByWeapon.
 */
using Zorvel.Data;
using Zorvel.Gameplay.Abilities.Boosters;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Towers;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Tests.Gameplay;

/// <summary>Makes weapons with an attack of 100 for each level and 10 for each stage; level 2 is the last.</summary>
internal sealed class TestWeapons(IWeaponInteractionSystem tower, World world) : IWeaponService
{
    public void CreateWeapon(BlockData blockData)
    {
        // The block must already carry weapon data; null would throw here.
        var weapon = new TestWeapon(blockData.weaponData!.weaponType);
        world.Scenes.Put(new Node("Weapon")
        {
            weapon, new SortingGroupComponent(), new BlockWeaponBoosterComponent(), new WeaponAnimator(), new Animator(),
        });
        // The weapon gets its data and then its attack before the tower receives it, so it is
        // never attached half prepared.
        weapon.Init(blockData.weaponData);
        weapon.Construct(GetAttackPowerByWeapon(blockData.weaponData), 0, 1, 1, 1);
        tower.AttachWeaponToTower(weapon, blockData);
    }

    /// <summary>
    /// Level 1 at stage 3 gives 100 + 30 = 130.
    /// </summary>
    public int GetAttackPowerByWeapon(WeaponData weaponData) => 100 * weaponData.level + 10 * weaponData.stage;

    public int LastLevelByType(WeaponType weaponType) => 2;
}
