using Zorvel.Content.Ui;
using Zorvel.Ui.Battle;

namespace Zorvel.Content.Templates;

/// <summary>The bubbles that float over a battle, and the flash of the bomb.</summary>
[Catalog]
public static class BubblesLayout
{
    private const string BombDrawing = "boosters/bubble-bomb";
    private const string HealDrawing = "boosters/bubble-heal";
    private const float Size = 270;
    private const float Zoom = 1.2f;

    private static readonly Clip Floating = Clip.Loop("floating", 1.6f)
        .Move("Body", (0, 0, -8), (0.5f, 0, 8, Ease.InOutSine))
        .Scale("Body/back", (0, 1.04f, 0.96f), (0.5f, 0.96f, 1.04f, Ease.InOutSine))
        .Scale("Body/skin", (0, 1.04f, 0.96f), (0.5f, 0.96f, 1.04f, Ease.InOutSine))
        .Turn("Body/load", (0, -7), (0.5f, 7, Ease.InOutSine));

    internal static RectNode Layer(World world, out BubblesUI bubbles)
    {
        _ = (world.Drawings[BombDrawing], world.Drawings[HealDrawing]);
        var white = new PlainArea { IsRayCastTarget = false };
        var splasher = new BubbleBoosterBombSplasher { SplashImage = white };
        bubbles = new BubblesUI
        {
            BubbleBombButton = world.Assets.Template(BombBubble), BubbleHealButton = world.Assets.Template(HealBubble), Splasher = splasher,
        };
        return new RectNode("Bubbles") { bubbles, new RectNode("Flash") { new SpansWindow(), white, splasher }.Filling(-400, -400, -400, -400).Asleep() }.Filling();
    }

    public static RectNode BombBubble(World world)
    {
        var bubble = Bubble(world, BombDrawing).Pinned(Anchor.TopRight, -150, -560).Pivoted(Anchor.Middle);
        bubble.Add(new BubbleBoosterBombMover());
        return bubble;
    }

    public static RectNode HealBubble(World world) => Bubble(world, HealDrawing).Pinned(Anchor.Top, 95, -565).Pivoted(Anchor.Middle);

    private static RectNode Bubble(World world, string drawing)
    {
        var kit = Kit.Of(world);
        var look = new RectNode("Look") { new ClipPlayer { Clip = Floating, StartsItself = true, IsRealTime = true }, kit.Figure(drawing) };
        var video = new RectNode("Video") { kit.Sheet("button-video", 0.5f), kit.Icon("video", 64).Pinned(Anchor.Middle, 0, 4) }.Sized(88, 88);
        var ticket = kit.Icon("ticket");
        var view = new BubbleBoosterView { Button = new Button(), Group = new CanvasGroup(), AdsGroupRoot = video, TicketIcon = ticket };
        return new RectNode
        {
            view, view.Button, view.Group, new Image(),
            look.Sized(0, 0).Pinned(Anchor.Middle, 0, -world.Drawings[drawing].Size.Y / 2 * Zoom).Scaled(Zoom),
            video.Pinned(Anchor.Middle, 88, -76), ticket.Pinned(Anchor.Middle, 88, -76).Asleep(),
        }.Sized(Size, Size).Scaled(0);
    }
}
