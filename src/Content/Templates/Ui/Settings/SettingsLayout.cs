using Zorvel.Content.Ui;
using Zorvel.Framework.Panels;
using Zorvel.Framework.Ui;
using Zorvel.Ui.Settings;

namespace Zorvel.Content.Templates;

/// <summary>The settings of the home screen.</summary>
[Catalog]
public static class SettingsLayout
{
    public static RectNode SettingsPanel(World world)
    {
        var kit = Kit.Of(world);
        var support = kit.Captioned("Support", 660, 150, ButtonLook.Go, out var supportButton, out var supportTitle);
        var privacy = kit.Captioned("Privacy", 660, 130, ButtonLook.Locked, out var privacyButton, out var privacyTitle);
        var consent = kit.IconButton("info").With(out DefaultButton consentButton);
        var close = kit.CloseButton().With(out DefaultButton closeButton);
        var switches = SoundSwitches.Build(kit, out var sound, out var music);
        var window = Popups.Window(
            kit, 860, out var title, close,
            switches.Pinned(Anchor.Top, 0, -70),
            support.Pinned(Anchor.Bottom, 0, 240),
            privacy.Pinned(Anchor.Bottom, 0, 92),
            consent.Pinned(Anchor.BottomRight, 10, 92),
            kit.Text("", 34, out var version, "9A8B86").Pinned(Anchor.Bottom, 0, 18));
        version.Alignment = Anchor.Middle;
        return Popups.Over(window, new SettingsPanel
        {
            ShowDuration = 0.2f, HideDuration = 0.15f, BumpScale = true, BumpScaleTarget = window, CloseButtons = [closeButton],
            SettingTitle = title, SoundTitle = sound, MusicTitle = music, SupportButton = supportButton, SupportTitle = supportTitle,
            PrivacyPolicyButton = privacyButton, PrivacyPolicyTitle = privacyTitle, GdprButton = consentButton, VersionTitle = version,
        });
    }
}
