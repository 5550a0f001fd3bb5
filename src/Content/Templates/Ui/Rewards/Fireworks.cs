namespace Zorvel.Content.Templates;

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
