/*
 * Builds the hits and the mark of plasma with Effect.Of, centred on the effect's own place because
 * no height is passed.
 */
namespace Zorvel.Content.Effects;

/// <summary>What the plasma gun leaves behind: violet splashes and bubbling pools.</summary>
[Catalog]
public static class PlasmaEffects
{
    public static Node PlasmaEnemyHit(World world) => Effect.Of(world, p => [p.Bang(0.9f, "plasma-1", 0.24f), p.Drops(6, 8, 0.7f, Bits.Plasma)]);

    public static Node PlasmaRoadHit(World world) => Effect.Of(world, p => [p.Bang(0.7f, "plasma-1", 0.2f), p.Drops(4, 6, 0.6f, Bits.Plasma), p.Dust(3, 0.5f, 0.5f)]);

    /// <summary>
    /// The hole lives 2, while the last twinkle is gone by 0.3 + 0.6 = 0.9.
    /// </summary>
    public static Node PlasmaExplosionHole(World world) => Effect.Of(world, p => [p.Hole(0.5f, 2).Tinted("#E9B8FF"), p.Twinkles(4, 0.4f, 0.5f, "plasma-3")]);
}
