/*
 * Builds the pause and settings panels as a sheet over a plain veil. Each method makes its ribbon,
 * buttons and labels first, gives them to the panel component and passes that component with the
 * contents to Window, which puts the root together. BigButton, SoundSettings and Line build the
 * repeated parts. The titles start empty and are reached through the fields of the components.
 */
using Zorvel.Content.Ui;
using Zorvel.Framework.Panels;
using Zorvel.Framework.Ui;
using Zorvel.Ui.Panels;

namespace Zorvel.Content.Templates;

public static partial class Panels
{
    /// <summary>
    /// Kept in one place so that both panels dim the game behind them equally.
    /// </summary>
    private static readonly Color Veil = Color.Hex("#2B1B33B0");

    public static RectNode PausePanel(World world)
    {
        var kit = Kit.Of(world);
        var title = kit.Ribbon("", out var pauseTitle);
        // This is the single button in CloseButtons, so it is the one way here to close the panel
        // and go on; Leave is passed separately.
        var resume = BigButton(kit, "Continue", ButtonLook.Go, out var resumeButton, out var resumeTitle);
        var leave = BigButton(kit, "Leave", ButtonLook.Locked, out var leaveButton, out var leaveTitle);
        // Leave covers 30 to 180 from the bottom and Continue starts at 200, so 20 is left between
        // them.
        return Window(
            kit, 860,
            new PausePanel
            {
                ShowDuration = 0.2f, HideDuration = 0.15f, CloseButtons = [resumeButton], LeaveButton = leaveButton,
                PauseTitle = pauseTitle, ContinueTitle = resumeTitle, LeaveTitle = leaveTitle,
            },
            title.Pinned(Anchor.Top, 0, 130),
            SoundSettings(kit).Pinned(Anchor.Top, 0, -70),
            resume.Pinned(Anchor.Bottom, 0, 200),
            leave.Pinned(Anchor.Bottom, 0, 30));
    }

    public static RectNode SettingsPanel(World world)
    {
        var kit = Kit.Of(world);
        var title = kit.Ribbon("", out var settingTitle);
        var support = BigButton(kit, "Support", ButtonLook.Upgrade, out var supportButton, out var supportTitle);
        var close = kit.CloseButton().With(out DefaultButton closeButton);
        var version = kit.Text("", 36, out var versionTitle);
        versionTitle.Alignment = Anchor.Middle;
        // The cross is pinned 60 and 80 beyond the top right corner of the sheet, so it overhangs
        // the edge and takes no room from the contents.
        return Window(
            kit, 700,
            new SettingsPanel
            {
                ShowDuration = 0.2f, HideDuration = 0.15f, CloseButtons = [closeButton], SupportButton = supportButton,
                SettingTitle = settingTitle, SupportTitle = supportTitle, VersionTitle = versionTitle,
            },
            title.Pinned(Anchor.Top, 0, 130),
            SoundSettings(kit).Pinned(Anchor.Top, 0, -70),
            support.Pinned(Anchor.Bottom, 0, 90),
            version.AlongBottom(50),
            close.Pinned(Anchor.TopRight, 60, 80));
    }

    /// <summary>
    /// The component and the veil sit on the root that fills the screen, while the contents are
    /// children of the sheet. Their anchors are therefore measured from the sheet, which is 860
    /// wide with the given height.
    /// </summary>
    private static RectNode Window(Kit kit, float height, BaseWindow window, params IEnumerable<RectNode> contents) => new RectNode
    {
        new IDComponent(), window, new PlainArea { Color = Veil }, kit.Panel("", null, contents).Sized(860, height),
    }.Filling();

    /// <summary>
    /// The caption is made inside the call that builds the button, so both out values are ready on
    /// return. The name is only for the node; the visible words are set through the title.
    /// </summary>
    private static RectNode BigButton(Kit kit, string name, ButtonLook look, out DefaultButton button, out Label title)
    {
        var node = kit.BareButton(name, 520, 150, look, null, kit.Title("", 66, out title).Filling());
        return node.With(out button);
    }

    private static RectNode SoundSettings(Kit kit)
    {
        // The switches are made first because each is used twice: as a node in its line and,
        // through its toggle, in SoundSettingsGroup.
        var (sound, music) = (kit.Switch(out var soundToggle), kit.Switch(out var musicToggle));
        // Two lines of 100 with a spacing of 30 give exactly the height of 230. Another line would
        // need 130 more.
        return new RectNode("Sounds")
        {
            new ColumnGroup { Spacing = 30, ControlsWidth = true },
            Line(kit, "sound", sound, out var soundTitle),
            Line(kit, "music", music, out var musicTitle),
            new SoundSettingsGroup { SoundButton = soundToggle, MusicButton = musicToggle, SoundTitle = soundTitle, MusicTitle = musicTitle },
        }.Sized(620, 230);
    }

    /// <summary>
    /// The icon's name is also the name of the node. The title starts at 120, which is 24 past the
    /// icon of 96, and stops 180 before the right edge to leave room for the switch.
    /// </summary>
    private static RectNode Line(Kit kit, string icon, RectNode control, out Label title) => new RectNode(icon)
    {
        kit.Icon(icon, 96).Pinned(Anchor.Left),
        kit.Title("", 58, out title, null, Anchor.Left).Filling(left: 120, right: 180),
        control.Pinned(Anchor.Right),
    }.Sized(620, 100);
}
