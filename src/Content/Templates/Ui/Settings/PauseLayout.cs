using Zorvel.Content.Ui;
using Zorvel.Framework.Ui;
using Zorvel.Ui.Settings;

namespace Zorvel.Content.Templates;

/// <summary>The pause of a battle.</summary>
[Catalog]
public static class PauseLayout
{
    public static RectNode PausePanel(World world)
    {
        var kit = Kit.Of(world);
        var goOn = kit.Captioned("Continue", 660, 200, ButtonLook.Go, out var continueButton, out var continueTitle);
        var leave = kit.Captioned("Leave", 460, 130, ButtonLook.Locked, out var leaveButton, out var leaveTitle);
        var close = kit.CloseButton().With(out DefaultButton closeButton);
        var switches = SoundSwitches.Build(kit, out var sound, out var music);
        var window = Popups.Window(
            kit, 820, out var title, close,
            switches.Pinned(Anchor.Top, 0, -70),
            goOn.Pinned(Anchor.Bottom, 0, 178),
            leave.Pinned(Anchor.Bottom, 0, 16));
        return Popups.Over(window, new PausePanel
        {
            ShowDuration = 0.2f, HideDuration = 0.15f, BumpScale = true, BumpScaleTarget = window, CloseButtons = [continueButton, closeButton],
            LeaveButton = leaveButton, PauseTitle = title, SoundTitle = sound, MusicTitle = music, ContinueTitle = continueTitle, LeaveTitle = leaveTitle,
        });
    }
}
