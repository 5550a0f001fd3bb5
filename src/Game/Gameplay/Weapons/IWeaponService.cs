using Zorvel.Data;

namespace Zorvel.Gameplay.Weapons;

/// <summary>Makes the weapons of blocks and knows their strength.</summary>
public interface IWeaponService
{
    /// <summary>Makes the weapon that a saved block carries, and mounts it.</summary>
    void CreateWeapon(BlockData blockData);

    /// <summary>What its level and stage give to its attack.</summary>
    int GetAttackPowerByWeapon(WeaponData weaponData);

    /// <summary>The last evolution level of a kind.</summary>
    int LastLevelByType(WeaponType weaponType);
}
