using Zorvel.Data;

namespace Zorvel.Gameplay.Weapons;

/// <summary>Makes weapons from the template of their kind and evolution level.</summary>
public interface IWeaponFactory
{
    /// <param name="attackPower">What its level and stage give to its attack.</param>
    BlockWeapon SpawnWeapon(WeaponData weaponData, int attackPower);
}
