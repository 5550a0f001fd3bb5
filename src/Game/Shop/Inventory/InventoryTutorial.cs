using Zorvel.Data;
using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Equipment;
using Zorvel.Services;
using Zorvel.Ui.Tutorials;

namespace Zorvel.Shop.Inventory;

/// <summary>The lessons within the hero's page. A step that finds nothing to teach, or that the player leaves, ends its chain.</summary>
public sealed class InventoryTutorial(PlayerStuffWindow window, TutorialService tutorials, PlayerStuffService equipment, GeneralProgressService progress)
{
    /// <summary>For a look at the hero in his new outfit, or at the numbers of a new level.</summary>
    private const float Applause = 1.2f;

    /// <returns>Whether the next lesson of this visit may follow.</returns>
    public async Task<bool> TryShowTutorial(TutorialOrder order) => order switch
    {
        TutorialOrder.First => await Equip() && await RaiseSlot() && await SellDuplicates(),
        TutorialOrder.Second => await ApplyBest() && await SellDuplicates() && await RaiseSlot(),
        TutorialOrder.Third => await EnlargeBackpack(),
        _ => throw new ArgumentOutOfRangeException(nameof(order), order, null),
    };

    private async Task<bool> Equip() =>
        window.Scroller.BringFirstBestNotApplied() is { } card
        && await tutorials.Teach(new Lesson(card.Node) { Says = TutorialState.InventoryItemClick })
        && await tutorials.Teach(new Lesson(window.BigStuffPopUp.Frame, window.BigStuffPopUp.ApplyButton.Node) { Applause = Applause });

    private async Task<bool> ApplyBest() =>
        equipment.HasNotAppliedBetterStuff() && await tutorials.Teach(new Lesson(window.ApplyBestButton.Node) { Applause = Applause });

    /// <summary>The one step that is passed over when it has nothing to teach.</summary>
    private async Task<bool> RaiseSlot()
    {
        if (window.PlayerAppliedStuff.GetFirstReadySlot() is not { } slot)
            return true;
        var popup = window.PlayerAppliedStuff.SlotPopUp;
        if (!await tutorials.Teach(new Lesson(slot.Node))
            || !await tutorials.Teach(new Lesson(popup.Frame, popup.LevelUpButton.Node, popup.MaxLevelButton.Node) { Applause = Applause }))
            return false;
        popup.Hide();
        return true;
    }

    private async Task<bool> SellDuplicates()
    {
        var says = progress.LevelShowNumber == 1 ? TutorialState.InventorySell : TutorialState.None;
        if (!equipment.HasStuffForSell() || !await tutorials.Teach(new Lesson(window.SellStuffButton.Node) { Says = says }))
            return false;
        await window.World.Waits.While(() => window.SellResultWindow.IsShown, window.DestroyToken);
        return BaseButton.IsSeen(window.Node);
    }

    /// <summary>The lessons after this one follow also when the player has left it.</summary>
    private async Task<bool> EnlargeBackpack()
    {
        var popup = window.BackpackPopup;
        if (await tutorials.Teach(new Lesson(window.BackpackButton.Node)))
        {
            await tutorials.Teach(new Lesson(popup.Frame, popup.UpgradeButton.Node) { Applause = Applause });
            popup.Hide();
        }
        return true;
    }
}

/// <summary>The lessons of the hero's page.</summary>
public enum TutorialOrder
{
    /// <summary>Put a piece on, raise a slot, sell.</summary>
    First = 0,

    /// <summary>Put the best on, sell, raise a slot.</summary>
    Second = 1,

    /// <summary>The backpack.</summary>
    Third = 2,
}
