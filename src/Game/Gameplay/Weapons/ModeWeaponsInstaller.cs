/*
 * Fills a mode's container with its weapon services, of which only the level kit service depends
 * on the game mode.
 */
using Zorvel.Data;

namespace Zorvel.Gameplay.Weapons;

/// <summary>Binds the weapons' services that each mode has for itself.</summary>
public sealed class ModeWeaponsInstaller(GameMode gameMode) : IInstaller
{
    public void InstallBindings(Container container)
    {
        container.Bind<WeaponFactory>();
        container.Bind<WeaponService>();
        container.Bind<WeaponLevelingService>();
        container.Bind<WeaponLevelingTreeCreator>();
        container.Bind<WeaponDetailsCurrencyService>();
        container.Bind<WeaponDetailsGiveOutService>();
        container.Bind<BlockCustomizationService>();
        // Any mode other than Classic, also one added to the enum later, gets the boss kit.
        if (gameMode == GameMode.Classic)
            container.Bind<ClassicWeaponLevelKitService>();
        else
            container.Bind<BossWeaponLevelKitService>();
    }
}
