using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Meta.Events;
using Zorvel.Meta.Workshop;
using Zorvel.Services;
using Zorvel.Services.Currencies;
using Zorvel.Shop.Inventory;
using Zorvel.Shop.Portals;
using Zorvel.Shop.Window;
using Zorvel.Ui.Panels;
using Zorvel.Ui.Toolbar;
using Zorvel.Ui.Tutorials;

namespace Zorvel.Modes.Classic;

/// <summary>
/// The lessons that lead to a page by its tab, and go on there. Each is marked as given when it begins. They answer false if the
/// player left the lesson.
/// </summary>
public sealed class ToolbarTutorials(
    TutorialService tutorials, ModePanels panels, BossKeysCurrencyService keys, GeneralProgressService generalProgress,
    IBossConfigService bossConfig, WeaponLevelingTutorial weaponLeveling, PortalService portals)
{
    /// <summary>For his first find.</summary>
    public async Task<bool> TeachFirstInventory()
    {
        var page = Page<InventoryPageDefinition>();
        if (page.Tab.IsLocked || tutorials.IsFirstInventoryTutorialPassed)
            return true;
        tutorials.IsFirstInventoryTutorialPassed = true;
        return await LeadTo(page, TutorialState.InventoryToolbarClick) && await page.TryShowTutorial(TutorialOrder.First);
    }

    /// <summary>The gems for one roll are on the house.</summary>
    public async Task<bool> TeachPortal()
    {
        var page = Page<ShopPageDefinition>();
        if (page.Tab.IsLocked || tutorials.IsPortalTutorialPassed)
            return true;
        portals.AddGemsForRollIfNeed();
        if (!portals.CanPurchaseLootBox(PortalType.Items, LootBoxSizeType.Small))
            return false;
        tutorials.IsPortalTutorialPassed = true;
        return await LeadTo(page) && await page.TryShowTutorial();
    }

    /// <summary>For what the portal has brought.</summary>
    public async Task<bool> TeachSecondInventory()
    {
        var page = Page<InventoryPageDefinition>();
        if (page.Tab.IsLocked || tutorials.IsSecondInventoryTutorialPassed)
            return true;
        tutorials.IsSecondInventoryTutorialPassed = true;
        return await LeadTo(page) && await page.TryShowTutorial(TutorialOrder.Second);
    }

    /// <summary>Where bosses end the levels, their page stays locked.</summary>
    public async Task<bool> TeachEvents()
    {
        var page = Page<EventPageDefinition>();
        if (page.Tab.IsLocked || keys.Amount <= 0 || tutorials.IsBossPageClicked || tutorials.IsBossModeButtonEnterClicked)
            return true;
        tutorials.IsBossPageClicked = true;
        return await LeadTo(page)
            && await tutorials.Teach(new Lesson(page.PageController.BossModeView.PlayButton.Node) { Says = TutorialState.BossPlayClick, Crouches = true });
    }

    /// <summary>After the first boss; where bosses end the levels, as soon as the workshop is open.</summary>
    public async Task<bool> TeachWeaponLeveling()
    {
        var page = Page<WeaponLevelingPageDefinition>();
        var isAfterBoss = generalProgress.BossLevelGlobalIndex > 0 || bossConfig.BossModeType == BossModeType.InLevel;
        if (page.Tab.IsLocked || tutorials.IsTutorAfterBossPassed || !isAfterBoss)
            return true;
        tutorials.IsTutorAfterBossPassed = true;
        return await LeadTo(page) && await weaponLeveling.TryShow(page.WeaponLevelingPanel);
    }

    private Task<bool> LeadTo(PageDefinition page, TutorialState says = TutorialState.None) => tutorials.Teach(new Lesson(page.Tab.Node) { Says = says });

    private T Page<T>() where T : PageDefinition => panels.PreLevelPanel.GetPage<T>();
}
