/*
 * Registers the weapon services in two installers, one for what the modes share and one that is
 * built with a game mode and chooses a level kit service by it.
 */
using Zorvel.Data;
using Zorvel.Services.Audio;

namespace Zorvel.Gameplay.Weapons;

/// <summary>Binds what the weapons of all modes share.</summary>
public sealed class WeaponsInstaller : IInstaller
{
    public void InstallBindings(Container container)
    {
        container.Bind<BulletsService>();
        container.Bind<PlayerDebug>();
        container.Bind<WeaponLoopSounds>();
    }
}

/// <summary>Binds the weapons' services that each mode has for itself.</summary>
public sealed class ModeWeaponsInstaller(GameMode gameMode) : IInstaller
{
    public void InstallBindings(Container container)
    {
        // These depend on each other through their constructors: WeaponService takes
        // WeaponFactory, and WeaponWorth takes WeaponLevelingService.
        container.Bind<WeaponWorth>();
        container.Bind<WeaponFactory>();
        container.Bind<WeaponService>();
        container.Bind<WeaponLevelingService>();
        container.Bind<WeaponLevelingTreeCreator>();
        container.Bind<WeaponDetailsCurrencyService>();
        container.Bind<WeaponDetailsGiveOutService>();
        // Only one kit service is bound; a mode other than Classic gets the boss one, a newly
        // added mode included.
        if (gameMode == GameMode.Classic)
            container.Bind<ClassicWeaponLevelKitService>();
        else
            container.Bind<BossWeaponLevelKitService>();
    }
}
