using Zorvel.Content.Ui;
using Zorvel.Services;
using Zorvel.Ui.Settings;

namespace Zorvel.Content.Templates;

/// <summary>The pause of a battle.</summary>
[Catalog]
public static class PauseLayout
{
    public static RectNode PausePanel(World world)
    {
        var kit = Kit.Of(world);
        var goOn = kit.Captioned("Continue", Localization.Settings.CONTINUE, 660, 200, ButtonLook.Go, out var continueButton);
        var leave = kit.Captioned("Leave", Localization.Settings.LEAVE, 460, 130, ButtonLook.Locked, out var leaveButton);
        var switches = Switches.Build(kit);
        var window = Popups.Window(
            kit, 556 + switches.Size.Y, Localization.Settings.PAUSE, out var close,
            switches.Pinned(Anchor.Top, 0, -70),
            goOn.Pinned(Anchor.Bottom, 0, 178),
            leave.Pinned(Anchor.Bottom, 0, 16));
        return Popups.Over(window, new PausePanel { ShowDuration = 0.2f, HideDuration = 0.15f, CloseButtons = [continueButton, close], LeaveButton = leaveButton });
    }
}
