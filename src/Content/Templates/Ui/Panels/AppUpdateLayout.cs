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
        var info = kit.Text("", 44, out var infoText).Saying(Localization.App.INFO);
        var amount = kit.Title("", 80, out var amountText);
        (infoText.Wraps, infoText.Alignment) = (true, Anchor.Middle);
        var window = Popups.Window(
            kit, 860, Localization.App.TITLE, out var close,
            info.Spanning(Anchor.TopLeft, Anchor.TopRight, 30, 90, 30, -330),
            kit.Icon("gem", 130).Pinned(Anchor.Middle, -90, -40),
            amount.Pinned(Anchor.Middle, 90, -40).Sized(200, 100),
            update.Pinned(Anchor.Bottom, 0, 20));
        return Popups.Over(window, new AppUpdatePanel
        {
            ShowDuration = 0.25f, HideDuration = 0.2f, AmountText = amountText, UpdateButton = updateButton, CloseButton = close,
        });
    }
}
