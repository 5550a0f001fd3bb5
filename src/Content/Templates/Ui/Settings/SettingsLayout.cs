using Zorvel.Content.Ui;
using Zorvel.Framework.Ui;
using Zorvel.Meta.Profile;
using Zorvel.Services;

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
        var switches = Switches.Build(kit);
        var version = kit.Words("", 32, Anchor.Middle, "9A8B86");
        var window = Popups.Window(
            kit, 1026 + switches.Size.Y, Localization.Settings.SETTINGS, out var close,
            ProfileLayout.Block(world, kit, out var experience, out var popups).Pinned(Anchor.Top, 0, -104),
            switches.Pinned(Anchor.Top, 0, -524),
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

/// <summary>The player's switches, in the settings and in the pause. Both windows are as high as the rows need.</summary>
internal static class Switches
{
    private const float Spacing = 12;

    public static RectNode Build(Kit kit)
    {
        RectNode[] rows =
        [
            kit.SwitchRow("Sound", "sound", Localization.Settings.SOUND, static settings => settings.Sound),
            kit.SwitchRow("Music", "music", Localization.Settings.MUSIC, static settings => settings.Music),
        ];
        var column = new RectNode("Switches") { new ColumnGroup { Spacing = Spacing } };
        foreach (var row in rows)
            column.Add(row);
        return column.Sized(rows[0].Size.X, rows.Sum(static row => row.Size.Y + Spacing));
    }
}
