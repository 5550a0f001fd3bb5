using Zorvel.Data;
using Zorvel.Meta.Backpack;
using Zorvel.Progress;
using Zorvel.Services;
using Zorvel.Ui.Panels;
using Zorvel.Ui.Tutorials;

namespace Zorvel.Shop.Inventory;

/// <summary>Leads a player who has never enlarged his backpack to it, once, and gives him what that costs.</summary>
public sealed class BackpackTutorial(
    TutorialService tutorials, BackpackService backpack, IHeroProgress hero, GeneralProgressService progress, ModePanels panels)
{
    /// <returns>Whether the next lesson of this visit may follow.</returns>
    public async Task<bool> TryStartTutorial()
    {
        if (tutorials.IsBackpackTutorialCompleted || hero.BackpackLevel > 1 || progress.LevelShowNumber <= 1)
            return true;
        tutorials.IsBackpackTutorialCompleted = true;
        backpack.AddCurrencyForUpgradeIfNeed();
        var page = panels.PreLevelPanel.GetPage<InventoryPageDefinition>();
        if (page.Tab.IsLocked || !tutorials.CanTeach(page.Tab.Node))
            return true;
        return await tutorials.Teach(new Lesson(page.Tab.Node) { Says = TutorialState.BackpackToolbarClick })
            && await page.TryShowTutorial(TutorialOrder.Third);
    }
}
