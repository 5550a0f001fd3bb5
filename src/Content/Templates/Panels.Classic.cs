/*
 * Builds four full-screen panels: the flight of coins, the start screen before a level, the battle
 * screen and the notice of a bad connection. Each method makes the parts that its panel component
 * must control, hands them to that component and places the same instances in the tree. An
 * IDComponent on the root is common to them.
 */
using Zorvel.Content.Templates.Level;
using Zorvel.Content.Ui;
using Zorvel.Framework.Panels;
using Zorvel.Framework.Ui;
using Zorvel.Ui.Battle;
using Zorvel.Ui.Panels;
using Zorvel.Ui.PreLevel;

namespace Zorvel.Content.Templates;

public static partial class Panels
{
    /// <summary>
    /// Coins builds the tree; this method only gives it the name of the template and the
    /// IDComponent that the other panels add for themselves.
    /// </summary>
    public static RectNode CoinsFlightPanel(World world)
    {
        var panel = Coins.FlightPanel(world);
        panel.Name = nameof(CoinsFlightPanel);
        panel.Add(new IDComponent());
        return panel;
    }

    public static RectNode ZorvelPreLevelPanel(World world)
    {
        var kit = Kit.Of(world);
        // The caption is empty at first. StartButton holds its label, so the words can be set
        // later.
        var start = kit.BareButton("Start", 560, 190, ButtonLook.Go, null, kit.Title("", 90, out var title).Filling());
        var startButton = new StartButton { ButtonTitle = title };
        start.Add(startButton);
        return new RectNode
        {
            new IDComponent(),
            new ZorvelPreLevelPanel { ShowDuration = 0.25f, HideDuration = 0.2f, StartButton = startButton },
            start.Pinned(Anchor.Bottom, 0, 280),
        }.Filling();
    }

    public static RectNode ZorvelGamePanel(World world)
    {
        // Made ahead because each is used twice: as a field of the panel and as a component in its
        // own node.
        var (top, area) = (new DefaultWindow(), new PlayerAttackInputArea());
        return new RectNode
        {
            new IDComponent(),
            new ZorvelGamePanel { ShowDuration = 0.25f, HideDuration = 0.2f, TopGroup = top, PlayerAttackInputArea = area },
            new RectNode("Attack area") { area, new PlainArea { Color = Color.White.WithAlpha(0) } }.Filling(),
            DamageNumbers.Panel(world),
            new RectNode("Top") { top }.Filling(),
        }.Filling();
    }

    public static RectNode BadConnectionPanel(World world)
    {
        var kit = Kit.Of(world);
        // Both titles stand in the same place, so only one should be awake at a time. The panel
        // gets them as two separate groups of objects for that purpose.
        var noConnection = kit.Title("", 70, out var noInternet).Pinned(Anchor.Middle, 0, 120).Sized(760, 100);
        var badConnection = kit.Title("", 70, out var failed).Pinned(Anchor.Middle, 0, 120).Sized(760, 100);
        var retry = kit.Button("OK", 420, 160).With(out DefaultButton hideButton);
        // The panel has a canvas of its own, one step above CurtainOrder, so the notice is not
        // hidden behind the curtain. It also brings its own RayCaster for that canvas.
        return new RectNode
        {
            new IDComponent(),
            new Canvas { StandsAlone = true, Order = CurtainOrder + 1 },
            new RayCaster(),
            new BadConnectionPanel
            {
                ShowDuration = 0.25f, HideDuration = 0.2f, HideButton = hideButton, NoInternetTitle = noInternet, FailedToLoadTitle = failed,
                NoConnectionObjects = [noConnection], BadConnectionObjects = [badConnection],
            },
            new PlainArea { Color = Color.Hex("#2B1B33B0") },
            kit.Panel("", null, noConnection, badConnection, retry.Pinned(Anchor.Bottom, 0, 20)).Sized(900, 600),
        }.Filling();
    }
}
