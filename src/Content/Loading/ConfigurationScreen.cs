/*
 * Builds the node tree of a full-screen configuration panel and the template for one row of its
 * list. Configuration makes the buttons first, because their out components go to the
 * ConfigurationComponent while their nodes are pinned into the panel. That component also receives
 * the still empty rows node as ContentParent and ConfigurationView as a template, so the rows are
 * not filled here.
 */
using Zorvel.Config.Overrides;
using Zorvel.Content.Ui;
using Zorvel.Framework.Ui;

namespace Zorvel.Content.Loading;

/// <summary>Where developers override the configuration, before the game starts or from their console.</summary>
[Catalog]
public static class ConfigurationScreen
{
    /// <summary>Above the loading screen.</summary>
    private const int Order = 20010;

    /// <summary>
    /// Shared by the drop-down and the input field. The name keeps clear of them by this plus 20,
    /// so in a row 800 wide it gets 800 - 16 - 350 = 434.
    /// </summary>
    private const float ControlWidth = 330;

    public static Node Configuration(World world)
    {
        var kit = Kit.Of(world);
        var rows = new RectNode("Rows") { new ColumnGroup { ControlsWidth = true, Spacing = 10 }, new ContentFitter { Height = true } };
        var reset = kit.Button("RESET", 250, 120, ButtonLook.Upgrade).With(out DefaultButton resetButton);
        var publisher = kit.Button("PUBLISHER", 330, 120, ButtonLook.Video).With(out DefaultButton vexoKitButton);
        var accept = kit.Button("START", 250, 120).With(out DefaultButton acceptButton);
        var close = kit.CloseButton().With(out DefaultButton closeButton);
        // One instance is both a child of the root and the component's CanvasGroup, so what the
        // component does to it acts on the whole screen.
        var group = new CanvasGroup { FadesAsOne = true };
        return new RectNode("Configuration")
        {
            new Canvas { Order = Order },
            new StaysInView(),
            new RayCaster(),
            group,
            new ConfigurationComponent
            {
                CanvasGroup = group, CloseButton = closeButton, AcceptButton = acceptButton, ResetButton = resetButton,
                VexoKitButton = vexoKitButton, ContentParent = rows, ConfigurationViewTemplate = world.Assets.Template(ConfigurationView),
            },
            Kit.Cloth("241F4A"),
            kit.Panel(
                "CONFIGURATION", null,
                Kit.Scrolling("List", rows).Filling(top: 50, bottom: 150),
                reset.Pinned(Anchor.BottomLeft),
                publisher.Pinned(Anchor.Bottom),
                accept.Pinned(Anchor.BottomRight),
                close.Pinned(Anchor.TopRight, 60, 80)).Filling(30, 110, 30, 40),
        }.Covering(world.Screen);
    }

    /// <summary>One override.</summary>
    public static Node ConfigurationView(World world)
    {
        var kit = Kit.Of(world);
        var choice = kit.Choice(out var dropDown).Sized(ControlWidth, 88).Pinned(Anchor.Right);
        // Has the size and anchor of the drop-down, so the two overlap: a row has room to show one
        // of them.
        var field = kit.Field("", out var inputField).Sized(ControlWidth, 88).Pinned(Anchor.Right);
        var name = kit.Text("", 38, out var text).Filling(left: 16, right: ControlWidth + 20);
        text.SmallestSize = 24;
        return new RectNode("ConfigurationView")
        {
            new ConfigurationView
            {
                Text = text, DropDown = dropDown, InputField = inputField, DropDownImage = choice.Need<Image>(), InputFieldImage = field.Need<Image>(),
                DefaultColor = Color.White, ChangeColor = Color.Hex("FFA53A"),
            },
            name,
            choice,
            field,
        }.Sized(800, 92);
    }
}
