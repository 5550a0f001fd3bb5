using Zorvel.Data;

namespace Zorvel.Gameplay.Weapons;

/// <summary>The close, medium and far weapon on sale in a mode, the roulette that deals them, and which kinds the player knows.</summary>
public interface IWeaponLevelKitService
{
    event Action? OnWeaponListChanged;

    /// <summary>The close, the medium and the far weapon.</summary>
    IReadOnlyList<WeaponType> CurrentLvlWeaponTypes { get; }

    /// <summary>Every kind that has ever been on sale.</summary>
    IReadOnlyList<WeaponType> AlreadyUsedTypes { get; }

    /// <summary>The kinds that the player has come to know.</summary>
    IReadOnlyList<WeaponType> AllOpenedWeaponTypes { get; }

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

    /// <summary>Shows the roulette if it is due, and ends when the player has seen it.</summary>
    Task TryWaitForWeaponRoulette(bool isFirstBlock);

    Task WaitForWeaponRoulette();

    /// <summary>The kind on sale that reaches furthest.</summary>
    WeaponType GetMaxDistantWeapon();
}
