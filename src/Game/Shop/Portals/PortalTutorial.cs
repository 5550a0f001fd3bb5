using Zorvel.Data;
using Zorvel.Framework.Ui;
using Zorvel.Shop.Window;
using Zorvel.Ui.Tutorials;

namespace Zorvel.Shop.Portals;

/// <summary>Teaches the first roll.</summary>
public sealed class PortalTutorial(World world, PortalService portals, TutorialService tutorials, NarrativeTutorialPanelService narrator)
{
    /// <summary>Ends when the player has closed the window of his roll; false if he left the lesson instead.</summary>
    public async Task<bool> TryShow(ShopPortalView view, ShopWindow shop)
    {
        portals.AddGemsForRollIfNeed();
        shop.Refresh();
        var (small, big) = (view.RollButtons.BuySmallButton, view.RollButtons.BuyBigButton);
        var button = big.CanPurchaseForCurrency ? big : small;
        if (!button.CanPurchaseForCurrency)
            return true;
        big.Node.SetActive(button == big);
        var gate = TutorialLabel.Lift(view.Gate.Node, UILayerOrder.TutorialActors);
        await narrator.ShowPanel(TutorialState.PortalClick, pauseGame: true, beside: new Bounds(view.Gate.Node.Position, view.Gate.Beacon.Position));
        gate?.DestroyTutorialCanvas();
        var isPressed = await tutorials.Teach(new Lesson(button.Node));
        big.Node.SetActive(true);
        await world.Waits.While(() => view.RewardWindow.Node.IsActive, view.DestroyToken);
        return isPressed;
    }
}
