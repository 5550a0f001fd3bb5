using Zorvel.Content.Ui;
using Zorvel.Framework.Ui;
using Zorvel.Meta.Profile;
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
        var mail = kit.Captioned("Mail", Localization.MainUI.MAIl, 380, 150, ButtonLook.Plain, out var mailButton);
        MailLayout.AddBadge(kit, mail);
        var support = kit.Captioned("Support", Localization.Settings.SUPPORT, 380, 150, ButtonLook.Plain, out var supportButton);
        var privacy = kit.Captioned("Privacy", Localization.Settings.PRIVACY_POLICY, 600, 124, ButtonLook.Plain, out var privacyButton);
        var consent = kit.IconButton("info", look: ButtonLook.Plain, size: 124).With(out DefaultButton consentButton);
        var version = kit.Words("", 32, Anchor.Middle, "9A8B86");
        var window = Popups.Window(
            kit, 1290, Localization.Settings.SETTINGS, out var close,
            ProfileLayout.Block(world, kit, out var experience, out var popups).Pinned(Anchor.Top, 0, -104),
            SoundSwitches.Build(kit).Pinned(Anchor.Top, 0, -524),
            Row(150, mail, support).Pinned(Anchor.Bottom, 0, 236),
            Row(124, privacy, consent).Pinned(Anchor.Bottom, 0, 92),
            version.Pinned(Anchor.Bottom, 0, 18));
        var panel = Popups.Over(window, new SettingsPanel
        {
            ShowDuration = 0.2f, HideDuration = 0.15f, CloseButtons = [close],
            ExpProfileView = experience, MailButton = mailButton, SupportButton = supportButton, PrivacyPolicyButton = privacyButton,
            GdprButton = consentButton, VersionTitle = version.Need<Label>(),
        });
        panel.Add(popups);
        return panel;
    }

    /// <summary>What is left of it stays in the middle.</summary>
    private static RectNode Row(float height, RectNode left, RectNode right) =>
        new RectNode("Row") { new RowGroup { Spacing = 16, ChildAlignment = Anchor.Middle }, left, right }.Sized(780, height);
}

/// <summary>The switches for sound and music, in the settings and in the pause.</summary>
internal static class SoundSwitches
{
    public static RectNode Build(Kit kit)
    {
        var sound = kit.SwitchRow("Sound", "sound", Localization.Settings.SOUND, out var soundButton, out var soundSwitch);
        var music = kit.SwitchRow("Music", "music", Localization.Settings.MUSIC, out var musicButton, out var musicSwitch);
        return new RectNode("Switches")
        {
            new SoundSettingsGroup { SoundButton = soundButton, SoundSwitch = soundSwitch, MusicButton = musicButton, MusicSwitch = musicSwitch },
            sound.Pinned(Anchor.Top), music.Pinned(Anchor.Top, 0, -132),
        }.Sized(720, 260);
    }
}
