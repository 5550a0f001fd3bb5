using Zorvel.Data;

namespace Zorvel.Gameplay.Abilities.Boosters;

/// <summary>How hard boosters hit; all that a weapon needs to know of them.</summary>
public interface IBoosterDamage
{
    /// <summary>What one hit of a booster deals, given the weapon that carries it.</summary>
    float GetDamage(BoosterType boosterType, WeaponData weaponData);

    /// <summary>The same without the factor that makes a booster stronger than its weapon.</summary>
    float GetWeaponDamage(BoosterType boosterType, WeaponData weaponData);
}
