/*
 * Spawns a block weapon and takes it through its whole setup in one call, so that ShownTower only
 * has to attach the result to a block.
 */
using Zorvel.Data;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Content.Showcases;

/// <summary>Makes weapons that fire without a battle around them.</summary>
internal static class StageWeapons
{
    public static BlockWeapon Make(
        Container container, Template template, Node? parent = null, float attackPower = 10, float critChance = 0,
        float attackTime = 1.4f, float reloadTime = 0.8f)
    {
        var weapon = container.Spawn<BlockWeapon>(template, parent);
        // The type comes from the spawned weapon itself, so the data fits whichever template was
        // passed.
        weapon.Init(new WeaponData { weaponType = weapon.WeaponType });
        weapon.Construct(attackPower, critChance, 1.5f, attackTime, reloadTime);
        weapon.InitAttack();
        weapon.BoosterComponent.Initialize(weapon, null);
        return weapon;
    }
}
