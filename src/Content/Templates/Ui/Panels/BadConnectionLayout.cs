/*
 * Builds one popup for two troubles, no network and a failed load, which differ in their ribbon.
 * BadConnectionPanel gets each ribbon in a list of its own, so it can switch between them, while
 * icon, advice and OK button serve both.
 */
using Zorvel.Content.Ui;
using Zorvel.Framework.Ui;
using Zorvel.Services;
using Zorvel.Ui.Panels;

namespace Zorvel.Content.Templates;

/// <summary>Says that the network is missing or a load has failed.</summary>
[Catalog]
public static class BadConnectionLayout
{
    public static RectNode BadConnectionPanel(World world)
    {
        var kit = Kit.Of(world);
        // Both ribbons are pinned to the same spot, so just one of them can be read at a time.
        var noConnection = kit.Ribbon().Pinned(Anchor.Top, 0, 130).Saying(Localization.MainUI.NO_INTERNET);
        var badConnection = kit.Ribbon().Pinned(Anchor.Top, 0, 130).Saying(Localization.MainUI.FAILED_TO_LOAD);
        var advice = kit.Words("ui/app/reconnect", 46, Anchor.Middle).Sized(740, 150).Pinned(Anchor.Top, 0, -300);
        advice.Need<Label>().Wraps = true;
        var retry = kit.Button("OK", Localization.App.OK, 420, 160).With(out DefaultButton hideButton);
        retry.Add(new EscapeKey());
        // Asleep from the start, unlike the OK button; it stays hidden until something wakes it
        // through BackButton.
        var back = kit.CloseButton().Pinned(Anchor.TopRight, 30, 40).With(out DefaultButton backButton).Asleep();
        var window = kit.Panel(
            noConnection, badConnection, kit.Icon("offline", 240).Pinned(Anchor.Top, 0, -50), advice, retry.Pinned(Anchor.Bottom, 0, 20)).Sized(900, 820);
        window.Add(back);
        return Popups.Over(window, new BadConnectionPanel
        {
            ShowDuration = 0.25f, HideDuration = 0.2f, HideButton = hideButton,
            NoConnectionObjects = [noConnection], BadConnectionObjects = [badConnection], BackButton = backButton,
        });
    }
}
