/*
 * Builds the popup that asks the player to update, with a gift, an explanation and an amount of
 * gems. The amount's label is empty here and goes to AppUpdatePanel with the two buttons.
 */
using Zorvel.Content.Ui;
using Zorvel.Framework.Ui;
using Zorvel.Services;
using Zorvel.Ui.Panels;

namespace Zorvel.Content.Templates;

/// <summary>Offers a newer version of the game.</summary>
[Catalog]
public static class AppUpdateLayout
{
    public static RectNode AppUpdatePanel(World world)
    {
        var kit = Kit.Of(world);
        var update = kit.Button("UPDATE", Localization.App.UPDATE_BUTTON, 420, 160).With(out DefaultButton updateButton);
        var info = kit.Words(Localization.App.INFO, 48, Anchor.Middle);
        var amount = kit.Title("", 80, out var amountText);
        info.Need<Label>().Wraps = true;
        // Both anchors of the text lie on the top edge, so its insets give its height: from 290 to
        // 410 below the edge, 120 in all. Gem and amount stand 80 to either side of the middle, as
        // a pair.
        var window = Popups.Window(
            kit, 860, Localization.App.TITLE, out var close,
            kit.Icon("gift", 230).Pinned(Anchor.Top, 0, -44),
            info.Spanning(Anchor.TopLeft, Anchor.TopRight, 30, 290, 30, -410),
            kit.Icon("gem", 130).Pinned(Anchor.Middle, -80, -90),
            amount.Pinned(Anchor.Middle, 80, -90).Sized(200, 100),
            update.Pinned(Anchor.Bottom, 0, 20));
        return Popups.Over(window, new AppUpdatePanel
        {
            ShowDuration = 0.25f, HideDuration = 0.2f, AmountText = amountText, UpdateButton = updateButton, CloseButton = close,
        });
    }
}
