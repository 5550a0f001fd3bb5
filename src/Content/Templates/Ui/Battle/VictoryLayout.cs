using Zorvel.Content.Motions;
using Zorvel.Content.Ui;
using Zorvel.Framework.Panels;
using Zorvel.Ui.Battle;

namespace Zorvel.Content.Templates;

/// <summary>The cheer for a won level.</summary>
[Catalog]
public static class VictoryLayout
{
    public static RectNode VictoryPanel(World world)
    {
        var kit = Kit.Of(world);
        var animation = new ClipPlayer { Clip = WindowMotions.Triumph };
        var papers = Fireworks.Confetti(world, 1.4f, out var confetti);
        var title = new RectNode("Title")
        {
            kit.RayWheel("FFF0A8", 0.55f, 560, 14), kit.Glow("FFE27A", 1100, 0.8f), kit.Title("", 190, out var text, Kit.Gold).Sized(1000, 240),
        }.Sized(1000, 240).Pinned(Anchor.Top, 0, -170);
        text.Dances = true;
        return new RectNode
        {
            new IDComponent(),
            new CanvasGroup { Alpha = 0, BlocksRayCasts = false },
            animation,
            new VictoryPanel { ShowDuration = 0.1f, HideDuration = 0.25f, TitleText = text, Banner = title, Animation = animation, Confetti = confetti },
            title,
            papers,
        }.Filling();
    }
}

/// <summary>Where the particles of a celebration come from.</summary>
internal static class Fireworks
{
    /// <summary>Two cannons at the foot of the screen, and rain from above.</summary>
    /// <param name="seconds">How long it rains.</param>
    public static RectNode Confetti(World world, float seconds, out IReadOnlyList<ParticleSystem> papers)
    {
        papers = [Effects.Confetti.Cannon(world, 68), Effects.Confetti.Cannon(world, 112), Effects.Confetti.Rain(world, seconds)];
        return new RectNode("Confetti")
        {
            Place("Left", papers[0]).Pinned(Anchor.BottomLeft), Place("Right", papers[1]).Pinned(Anchor.BottomRight), Place("Above", papers[2]).Pinned(Anchor.Top, 0, 60),
        }.Filling();
    }

    public static RectNode Place(string name, ParticleSystem particles) =>
        new RectNode(name) { new Node("Particles") { particles }.Scaled(1 / Screen.Unit) }.Sized(0, 0);
}
