namespace Zorvel.Content.Effects;

/// <summary>Coloured paper for things that were earned.</summary>
internal static class Confetti
{
    private static readonly string[] Papers = ["red", "yellow", "green", "blue", "violet"];

    private static readonly Gradient FadeOut = Fades.After(0.8f);

    /// <summary>Shot up from below, to a direction in degrees.</summary>
    public static ParticleSystem Cannon(World world, float direction)
    {
        var paper = Of(world);
        (paper.Shape, paper.Burst, paper.Duration) = (EmissionShape.Jet(direction, 34), (34, 42), 0.2f);
        (paper.Speed, paper.Drag, paper.Gravity, paper.Life) = ((14, 34), 1.9f, 9, (1.6f, 2.8f));
        return paper;
    }

    /// <summary>Sails down from a line as wide as the picture.</summary>
    public static ParticleSystem Rain(World world, float seconds)
    {
        var paper = Of(world);
        (paper.Shape, paper.Rate, paper.Duration) = (EmissionShape.Box(11, 0.2f, direction: -90, angle: 70), 26, seconds);
        (paper.Speed, paper.Drag, paper.Gravity, paper.Life) = ((1, 4), 0.7f, 3.2f, (2.6f, 4));
        return paper;
    }

    private static ParticleSystem Of(World world) => new()
    {
        Sprites = [.. Papers.Select(paper => world.Drawings[$"effects/confetti-{paper}"].Whole)], StartsItself = false,
        Size = (0.8f, 1.35f), Turn = (0, 360), Spin = (-420, 420), ColorOverLife = FadeOut,
    };
}
