using Zorvel.Data;
using Zorvel.Services;
using Zorvel.Ui.Toolbar;

namespace Zorvel.Modes.Classic;

/// <summary>Leads a player who comes from the boss mode to the page that he left it for.</summary>
public sealed class ReturnFromBossMode(IGlobalRuntimeService notes, IPreLevelPages pages)
{
    public Task GoToPage()
    {
        var (isBack, weapon, toShop) = (notes.IsExitFromBossMode, notes.IsExitFromBossModeToWeaponLeveling, notes.IsExitFromBossModeToShop);
        (notes.IsExitFromBossMode, notes.IsExitFromBossModeToWeaponLeveling, notes.IsExitFromBossModeToShop) = (false, WeaponType.None, false);
        return !isBack ? Task.CompletedTask
            : weapon != WeaponType.None ? pages.OpenWeaponLeveling(weapon)
            : toShop ? pages.OpenTickets()
            : pages.OpenBoss();
    }
}
