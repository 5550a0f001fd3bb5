namespace Zorvel.Content.Effects;

/// <summary>The bomb that falls out of a bubble, and the road that burns afterwards.</summary>
[Catalog]
public static class BombEffects
{
    public static Node BubbleBombNuclearExplosion(World world) => Effect.Of(
        world,
        p =>
        [
            p.Bang(3.4f, "boom-3", 0.7f), p.Ring(6.5f, life: 0.7f), p.Chain(16, 5, 3, 0.9f), p.Smoke(20, 2.6f, 2.8f), p.Haze(30, 5, 3, 1.1f, 2.4f), p.Sparks(30, 20, 1.8f), p.Scrap(12, 18, 1.3f),
            p.Flutter(10, 16, 1.2f, "paper-1", "feather-1"),
        ],
        height: 1.5f);

    public static Node BubbleBombBackRoadFlame(World world) => Effect.Of(world, p => [p.Fire(26, 9, 1).For(2.5f), p.Embers(16, 9).For(2.5f)]);

    public static Node BubbleBombFrontRoadFlame(World world) => Effect.Of(world, p => [p.Fire(22, 9, 1.4f).For(2.5f), p.Embers(12, 9).For(2.5f)]);
}
