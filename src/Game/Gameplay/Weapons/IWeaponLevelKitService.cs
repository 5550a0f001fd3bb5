using Zorvel.Data;

namespace Zorvel.Gameplay.Weapons;

/// <summary>The kinds of weapon on sale, and the roulette that deals them.</summary>
public interface IWeaponLevelKitService
{
    /// <summary>Shows the roulette if it is due, and ends when the player has seen it.</summary>
    Task TryWaitForWeaponRoulette(bool isFirstBlock);

    Task WaitForWeaponRoulette();

    /// <summary>The kind on sale that reaches furthest.</summary>
    WeaponType GetMaxDistantWeapon();
}
