using Zorvel.Data;
using Zorvel.Framework.Ui;
using Zorvel.Ui.Tutorials;

namespace Zorvel.Meta.Workshop;

/// <summary>The lesson within the workshop: a card, and its next level.</summary>
public sealed class WeaponLevelingTutorial(TutorialService tutorials, NarrativeTutorialPanelService narrator)
{
    /// <summary>Every player knows it, so it is paid for him where he can afford no other.</summary>
    private const WeaponType FirstWeapon = WeaponType.Saw;

    /// <returns>Whether he has bought the level; it ends when he closes the popup then.</returns>
    public async Task<bool> TryShow(WeaponLevelingPanel panel)
    {
        await narrator.ShowPanel(TutorialState.GlobalWeaponClick, pauseGame: true);
        await panel.World.Waits.Until(() => BaseButton.IsSeen(panel.Node), panel.DestroyToken);
        var card = panel.GetActiveItem() ?? panel.GetActiveItem(FirstWeapon);
        if (card == null || !await tutorials.Teach(new Lesson(card.Node) { Says = TutorialState.GlobalWeaponClick2 }))
            return false;
        var popup = panel.Popup;
        var isDone = await tutorials.Teach(new Lesson(popup.BumpScaleTarget!, popup.UpgradeButton.Node));
        await panel.World.Waits.While(() => isDone && popup.IsShown, panel.DestroyToken);
        return isDone;
    }
}
