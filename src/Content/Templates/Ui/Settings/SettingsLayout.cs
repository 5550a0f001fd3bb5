using Zorvel.Content.Ui;
using Zorvel.Framework.Ui;
using Zorvel.Services;
using Zorvel.Ui.Settings;

namespace Zorvel.Content.Templates;

/// <summary>The settings of the home screen.</summary>
[Catalog]
public static class SettingsLayout
{
    public static RectNode SettingsPanel(World world)
    {
        var kit = Kit.Of(world);
        var mail = kit.Captioned("Mail", 380, 150, ButtonLook.Plain, out var mailButton, out var mailTitle);
        mailTitle.Node.Add(new Translation(Localization.MainUI.MAIl));
        MailLayout.AddBadge(kit, mail);
        var support = kit.Captioned("Support", 380, 150, ButtonLook.Plain, out var supportButton, out var supportTitle);
        var privacy = kit.Captioned("Privacy", 600, 124, ButtonLook.Plain, out var privacyButton, out var privacyTitle);
        var consent = kit.IconButton("info", look: ButtonLook.Plain, size: 124).With(out DefaultButton consentButton);
        var close = kit.CloseButton().With(out DefaultButton closeButton);
        var switches = SoundSwitches.Build(kit, out var sound, out var music);
        var window = Popups.Window(
            kit, 1330, out var title, close,
            ProfileLayout.Block(world, kit, out var experience, out var popups).Pinned(Anchor.Top, 0, -104),
            switches.Pinned(Anchor.Top, 0, -524),
            Row(150, mail, support).Pinned(Anchor.Bottom, 0, 236),
            Row(124, privacy, consent).Pinned(Anchor.Bottom, 0, 92),
            kit.Text("", 34, out var version, "9A8B86").Pinned(Anchor.Bottom, 0, 18));
        version.Alignment = Anchor.Middle;
        var panel = Popups.Over(window, new SettingsPanel
        {
            ShowDuration = 0.2f, HideDuration = 0.15f, BumpScale = true, BumpScaleTarget = window, CloseButtons = [closeButton],
            SettingTitle = title, SoundTitle = sound, MusicTitle = music, MailButton = mailButton,
            SupportButton = supportButton, SupportTitle = supportTitle,
            PrivacyPolicyButton = privacyButton, PrivacyPolicyTitle = privacyTitle, GdprButton = consentButton, VersionTitle = version,
            ExpProfileView = experience,
        });
        foreach (var popup in popups)
            panel.Add(popup);
        return panel;
    }

    /// <summary>What is left of it stays in the middle.</summary>
    private static RectNode Row(float height, RectNode left, RectNode right) =>
        new RectNode("Row") { new RowGroup { Spacing = 16, ChildAlignment = Anchor.Middle }, left, right }.Sized(780, height);
}
