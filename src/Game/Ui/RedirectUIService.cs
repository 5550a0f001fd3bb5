using Zorvel.Data;
using Zorvel.Services;
using Zorvel.Ui.Panels;
using Zorvel.Ui.Toolbar;

namespace Zorvel.Ui;

/// <summary>
/// Leads the player from a button to a page of the home screen. From the boss mode he returns to the classic one first,
/// which reads from a note where he wants to go.
/// </summary>
public sealed class RedirectUIService(
    IModeSwitch modeSwitch,
    ModeChange modeChange,
    IGlobalRuntimeService globalRuntimeService,
    IGameModesService gameModesService,
    ToolbarService toolbar,
    IPreLevelPages pages)
{
    private bool IsInBossMode => modeSwitch.RunningMode == GameMode.Boss;

    /// <summary>A kind that cannot be improved yet only gets its tab shaken.</summary>
    public async Task RedirectToWeaponLevelingPopup(WeaponType weaponType, bool canUpgrade)
    {
        if (!canUpgrade)
        {
            toolbar.PlayShake(PageId.Evolution);
            return;
        }
        if (!IsInBossMode)
        {
            await pages.OpenWeaponLeveling(weaponType);
            return;
        }
        globalRuntimeService.IsExitFromBossModeToWeaponLeveling = weaponType;
        await modeChange.To(GameMode.Classic);
    }

    public Task RedirectToTicketsPurchasePlace() => RedirectToShop(pages.OpenTickets);

    public Task RedirectToFuelPurchasePlace() => RedirectToShop(pages.OpenFuel);

    /// <summary>Never out of a battle.</summary>
    private async Task RedirectToShop(Func<Task> open)
    {
        if (gameModesService.IsInGameLoopState())
            return;
        if (!IsInBossMode)
        {
            await open();
            return;
        }
        globalRuntimeService.IsExitFromBossModeToShop = true;
        await modeChange.To(GameMode.Classic);
    }
}
