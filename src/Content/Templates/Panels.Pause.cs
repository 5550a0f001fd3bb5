/*
 * Builds the pause and settings popups in a common frame. Each method first makes its buttons and
 * the sound switches, then calls Window for the sheet with ribbon and close button, and last
 * passes that to Popup, which lays it over a shade. Labels and buttons come back through out
 * parameters and end up in the panel component, so they must be made before it. Popup starts with
 * a CanvasGroup at alpha 0, so nothing is seen until the panel is shown.
 */
using Zorvel.Content.Ui;
using Zorvel.Framework.Panels;
using Zorvel.Framework.Ui;
using Zorvel.Ui.Settings;

namespace Zorvel.Content.Templates;

public static partial class Panels
{
    public static RectNode PausePanel(World world)
    {
        var kit = Kit.Of(world);
        // Continue and the cross are both listed in CloseButtons below, so they do the same thing.
        // Leave has a field of its own.
        var goOn = kit.Captioned("Continue", 660, 200, ButtonLook.Go, out var continueButton, out var continueTitle);
        var leave = kit.Captioned("Leave", 460, 130, ButtonLook.Locked, out var leaveButton, out var leaveTitle);
        var close = kit.CloseButton().With(out DefaultButton closeButton);
        var switches = Switches(kit, out var sound, out var music);
        // The leave button covers 16 to 146 from the bottom and the continue button starts at 178,
        // which leaves 32 between them.
        var window = Window(
            kit, 820, out var title, close,
            switches.Pinned(Anchor.Top, 0, -70),
            goOn.Pinned(Anchor.Bottom, 0, 178),
            leave.Pinned(Anchor.Bottom, 0, 16));
        // The bump is aimed at the window alone, so the shade behind it keeps its size.
        return Popup(window, new PausePanel
        {
            ShowDuration = 0.2f, HideDuration = 0.15f, BumpScale = true, BumpScaleTarget = window, CloseButtons = [continueButton, closeButton],
            LeaveButton = leaveButton, PauseTitle = title, SoundTitle = sound, MusicTitle = music, ContinueTitle = continueTitle, LeaveTitle = leaveTitle,
        });
    }

    public static RectNode SettingsPanel(World world)
    {
        var kit = Kit.Of(world);
        var support = kit.Captioned("Support", 660, 150, ButtonLook.Go, out var supportButton, out var supportTitle);
        var privacy = kit.Captioned("Privacy", 660, 130, ButtonLook.Locked, out var privacyButton, out var privacyTitle);
        // The privacy button is 660 wide in a window of 900, which leaves 120 on each side. This
        // small button sits in the right-hand strip at the same height.
        var consent = kit.IconButton("info").With(out DefaultButton consentButton);
        var close = kit.CloseButton().With(out DefaultButton closeButton);
        var switches = Switches(kit, out var sound, out var music);
        // Counted from the bottom: the version line at 18, privacy from 92 to 222 and support from
        // 240. A taller button needs the ones above it moved up.
        var window = Window(
            kit, 860, out var title, close,
            switches.Pinned(Anchor.Top, 0, -70),
            support.Pinned(Anchor.Bottom, 0, 240),
            privacy.Pinned(Anchor.Bottom, 0, 92),
            consent.Pinned(Anchor.BottomRight, 10, 92),
            kit.Text("", 34, out var version, "9A8B86").Pinned(Anchor.Bottom, 0, 18));
        version.Alignment = Anchor.Middle;
        return Popup(window, new SettingsPanel
        {
            ShowDuration = 0.2f, HideDuration = 0.15f, BumpScale = true, BumpScaleTarget = window, CloseButtons = [closeButton],
            SettingTitle = title, SoundTitle = sound, MusicTitle = music, SupportButton = supportButton, SupportTitle = supportTitle,
            PrivacyPolicyButton = privacyButton, PrivacyPolicyTitle = privacyTitle, GdprButton = consentButton, VersionTitle = version,
        });
    }

    /// <summary>A window over the dimmed game.</summary>
    private static RectNode Popup(RectNode window, BaseWindow panel) => new RectNode
    {
        new IDComponent(), new CanvasGroup { Alpha = 0 }, panel, Kit.Shade(), window,
    }.Filling();

    /// <summary>
    /// The contents go into the sheet first, and the ribbon and the cross are added after them so
    /// they lie on top. The cross is a parameter of its own because it is pinned here, 30 and 40
    /// beyond the corner, and callers should not pin it.
    /// </summary>
    private static RectNode Window(Kit kit, float height, out Label title, RectNode close, params IEnumerable<RectNode> contents)
    {
        var window = kit.Panel("", null, contents).Sized(900, height);
        window.Add(kit.Ribbon("", out title).Pinned(Anchor.Top, 0, 76));
        window.Add(close.Pinned(Anchor.TopRight, 30, 40));
        return window;
    }

    /// <summary>
    /// The buttons and switches stay inside, wired to one SoundSettingsGroup. Only the titles go
    /// out, because the panel component of each popup holds them.
    /// </summary>
    private static RectNode Switches(Kit kit, out Label soundTitle, out Label musicTitle)
    {
        var sound = kit.SwitchRow("Sound", "sound", out soundTitle, out var soundButton, out var soundSwitch);
        var music = kit.SwitchRow("Music", "music", out musicTitle, out var musicButton, out var musicSwitch);
        return new RectNode("Switches")
        {
            new SoundSettingsGroup { SoundButton = soundButton, SoundSwitch = soundSwitch, MusicButton = musicButton, MusicSwitch = musicSwitch },
            sound.Pinned(Anchor.Top), music.Pinned(Anchor.Top, 0, -132),
        }.Sized(720, 260);
    }
}
