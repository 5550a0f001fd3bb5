namespace Zorvel.Content.Effects;

/// <summary>What the plasma gun leaves behind: violet splashes and bubbling pools.</summary>
[Catalog]
public static class PlasmaEffects
{
    private static readonly string[] Drops = ["plasma-2", "plasma-3"];
    private static readonly string[] Bubbles = ["acid-1", "acid-2", "acid-3"];

    public static Node PlasmaEnemyHit(World world) => Effect.Of(world, p => [p.Bang(0.9f, "plasma-1", 0.24f), p.Drops(6, 8, 0.7f, Drops)]);

    public static Node PlasmaRoadHit(World world) => Effect.Of(world, p => [p.Bang(0.7f, "plasma-1", 0.2f), p.Drops(4, 6, 0.6f, Drops), p.Dust(3, 0.5f, 0.5f)]);

    public static Node PlasmaExplosionHole(World world) => Effect.Of(world, p => [p.Hole(0.5f, 2).Tinted("#E9B8FF"), p.Twinkles(4, 0.4f, 0.5f, "plasma-3")]);

    public static Node PlasmaAcidExplosionHole(World world) => Effect.Of(world, p => [p.Hole(0.8f, 3).Tinted("#C9F08A"), p.Bubbling(6, 1.6f, 0.5f).For(2.5f)]);

    public static Node PlasmaAcidGroundBubbles(World world) => Effect.Of(world, p => [p.Bubbling(12, 2.4f, 0.7f).For(3), p.Drops(6, 6, 0.8f, "goo-drop-1", "goo-drop-2")]);

    public static Node PlasmaFlyingBubbles(World world) => Effect.Of(world, p => [p.Flutter(9, 9, 1, Bubbles), p.Drops(6, 9, 0.8f, Drops)]);

    public static Node PlasmaBoosterBlow(World world) => Effect.Of(world, p =>
        [p.Bang(2.2f, "plasma-1", 0.34f), p.Ring(2.2f).Tinted("#E46BFF"), p.Drops(12, 12, 1.1f, Drops), p.Drops(8, 10, 1, "goo-drop-1"), p.Smoke(6, 0.8f, 0.9f).Tinted("#E6C6FF")]);
}
