using Zorvel.Data;

namespace Zorvel.Gameplay.Weapons;

/// <summary>The weapon kinds that the player has come to know.</summary>
public interface IOpenedWeapons
{
    IReadOnlyList<WeaponType> AllOpenedWeaponTypes { get; }
}
