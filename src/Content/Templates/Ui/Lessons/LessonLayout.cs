/*
 * Builds the overlay that guides a player through a lesson, and the pointing hints it shares with
 * other layouts. TutorialPanel puts the veil, the light and hand, the narrator and the way out on
 * top of one another, and gives the first two movable parts to a TutorialObject. The light and the
 * hand start asleep. Aiming is a hint made of world nodes instead of interface ones, and Plays is
 * the common way to start a clip here.
 */
using Zorvel.Content.Motions;
using Zorvel.Content.Ui;
using Zorvel.Framework.Panels;
using Zorvel.Framework.Ui;
using Zorvel.Ui.Tutorials;

namespace Zorvel.Content.Templates;

/// <summary>The dark layer of the lessons, with its light, its hand and its cross.</summary>
[Catalog]
public static class LessonLayout
{
    internal static readonly Color Veil = Color.Hex("#1B1233D0");

    public static RectNode TutorialPanel(World world)
    {
        var kit = Kit.Of(world);
        var light = new RectNode("Light") { Plays(LessonMotions.Shining), kit.Glow("FFE27A", 0, 0.8f).Filling() }.Asleep();
        // The node has no size, so its position is a single point, and the hand hangs from it by
        // its pivot: 0.4 * 150 = 60 from its left side, at its upper edge.
        var hand = new RectNode("Pointer")
        {
            new Canvas { StandsAlone = true, Order = (int)UILayerOrder.TutorialHand }, Plays(LessonMotions.Pointing), Hand(world), new Node("Fingertip"),
        }.Sized(0, 0).Asleep();
        var hint = new TutorialObject { Hand = hand, LightFrame = light };
        var close = new DefaultButton { Delay = 0.5f, ShowDuration = 0.3f };
        var cross = kit.CloseButton();
        cross.Name = "Leave lesson";
        cross.Add(close);
        // The narrator gets a clear veil, because this panel draws its own and two would darken
        // the screen twice. The cross sits on a separate canvas and so brings its own ray caster;
        // without it the cross could not be pressed.
        return new RectNode
        {
            new IDComponent(),
            new TutorialUIPanel
            {
                NarrativeTutorial = NarratorLayout.Narrator(kit, Veil.WithAlpha(0), out var narrator), Hint = hint, CloseButtons = [close],
                ShowDuration = 0.2f, HideDuration = 0.15f,
            },
            new RectNode("Veil") { new SpansWindow(), new PlainArea { Color = Veil } }.Filling(),
            new RectNode("Hint") { hint, light, hand }.Filling(),
            narrator,
            new RectNode("Way out")
            {
                new Canvas { StandsAlone = true, Order = (int)UILayerOrder.TutorialCloseButton }, new RayCaster(), cross.Pinned(Anchor.TopRight, -30, -24),
            }.Filling(),
        }.Filling();
    }

    /// <summary>Before the hero: a hand that presses and moves on.</summary>
    internal static Node Aiming(World world) => new Node("Aiming hint")
    {
        new PlayerTutorialComponent(),
        Plays(LessonMotions.Aiming),
        new Node("Hand") { new SpriteView { Sprite = world.Drawings["props/hand"].Whole, Order = 1000 } }.Turned(30),
        new Node("Fingertip"),
    }.At(5, -0.2f).Asleep();

    /// <summary>It points up, and hangs by the tip of its finger.</summary>
    internal static RectNode Hand(World world) => new RectNode("Hand")
    {
        new Image { Sprite = world.Drawings["props/hand"].Whole, KeepsRatio = true, IsRayCastTarget = false },
    }.Sized(150, 170).Pivoted(new(0.4f, 1));

    /// <summary>Lessons go on while the game stands still.</summary>
    internal static ClipPlayer Plays(Clip clip) => new() { Clip = clip, StartsItself = true, IsRealTime = true };
}
