using Zorvel.Data;

namespace Zorvel.Gameplay.Abilities.Boosters;

/// <summary>Runs the boosters that the player buys.</summary>
public interface IBoosterService
{
    /// <summary>Makes a weapon answer to a kind of booster.</summary>
    void Add(BoosterType boosterType, BaseBoosterComponent boosterComponent);

    /// <summary>What one hit of a booster deals, given the weapon that carries it.</summary>
    float GetDamage(BoosterType boosterType, WeaponData weaponData);
}
