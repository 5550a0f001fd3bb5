using Zorvel.Data;

namespace Zorvel.Gameplay.Weapons;

/// <summary>The close, medium and far weapon on sale in a mode, and those that the roulette deals later.</summary>
public interface IWeaponKits
{
    event Action? OnWeaponListChanged;

    /// <summary>The close, the medium and the far weapon.</summary>
    IReadOnlyList<WeaponType> CurrentLvlWeaponTypes { get; }

    /// <summary>Every kind that has ever been on sale.</summary>
    IReadOnlyList<WeaponType> AlreadyUsedTypes { get; }

    /// <summary>Chooses the kit that comes next; saved with the next change.</summary>
    void SetNewWeaponKit(int index);

    /// <summary>The kinds of one reach that can be on sale.</summary>
    IReadOnlyList<WeaponConfig> GetWeaponsOfDistance(WeaponDistanceType distanceType);

    /// <summary>Puts the next kind of the same reach on sale instead.</summary>
    WeaponConfig ChangeToNextWeapon(WeaponConfig current);

    /// <summary>Whether the last roulette brought the kind for the first time.</summary>
    bool IsNewType(WeaponType type);

    /// <summary>The level at which the roulette first deals a kind.</summary>
    int GetLevelToOpenWeapon(WeaponType weaponType);

    /// <summary>The kit on sale, or the one that the roulette of this level will deal.</summary>
    IReadOnlyList<WeaponType> ResolveKitIndependentOfOpen();
}
