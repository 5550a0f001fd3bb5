/*
 * Builds the explosion of an enemy tower for each world from one shared recipe. Every public
 * method hands Burst two functions that choose its extras. Burst calls them with the same Pieces
 * that makes the common bangs, ring, sparks and smoke, and appends the results, so that Effect.Of
 * puts them all under one EffectPlayer.
 */
using Zorvel.Gameplay;

namespace Zorvel.Content.Effects;

/// <summary>The end of an enemy tower. What flies out of it tells in which world it stood; the nest adds its own scraps.</summary>
[Catalog]
public static class TowerExplosions
{
    /// <summary>
    /// Lifts the body that holds the pieces, not the effect's own node, which stays where it is
    /// placed.
    /// </summary>
    private const float Middle = 2.6f;

    public static Node EnemyTowerExplosionDefault(World world) => Burst(world, p => p.Splinters(10, 13, 1.2f), p => p.Scrap(6, 13, 1.1f));

    public static Node EnemyTowerExplosionZombieCity(World world) =>
        Burst(world, p => p.Flutter(14, 12, 1.2f, "paper-1", "paper-2", "feather-1"), p => p.Drops(12, 13, 1.3f, Bits.Goo));

    public static Node EnemyTowerExplosionMysticForest(World world) =>
        Burst(world, p => p.Flutter(18, 11, 1, "heal-2", "feather-1"), p => p.Twinkles(24, 2.6f, 1.2f, Bits.Sparkles));

    public static Node EnemyTowerExplosionSteamPunk(World world) => Burst(world, p => p.Scrap(20, 15, 1.3f), p => p.Smoke(14, 2.2f, 1.8f));

    public static Node EnemyTowerExplosionPrimal(World world) => Burst(world, p => p.Splinters(18, 15, 1.3f), p => p.Flutter(12, 12, 1.2f, Bits.Feathers));

    public static Node EnemyTowerExplosionMushroom(World world) => Burst(world, p => p.Flutter(22, 9, 1.3f, "dust-3", "acid-2"), p => p.Drops(12, 13, 1.2f, "goo-drop-1"));

    public static Node EnemyTowerExplosionSpaceInsects(World world) =>
        Burst(world, p => p.Drops(18, 15, 1.5f, Bits.Plasma), p => p.Drops(10, 13, 1.2f, "goo-drop-1"));

    public static Node EnemyTowerExplosionZombieFarm(World world) =>
        Burst(world, p => p.Flutter(26, 13, 1.3f, Bits.Feathers), p => p.Splinters(12, 14, 1.2f));

    public static Node EnemyTowerExplosionZombieBeach(World world) => Burst(world, p => p.Dust(16, 4, 1.6f), p => p.Debris(10, 14, 1.2f, "star-1", "splinter-2"));

    public static Node EnemyTowerExplosionZombieCircus(World world) =>
        Burst(world, p => p.Debris(18, 15, 1.3f, Bits.Stars), p => p.Flutter(18, 13, 1.1f, "paper-2"));

    /// <summary>
    /// Flames turns its count into a rate of 16 * 4 = 64 for 0.25 seconds, which gives about 16
    /// flames.
    /// </summary>
    public static Node EnemyTowerExplosionMilitary(World world) => Burst(world, p => p.Debris(22, 15, 1.4f, "shell-1", "shell-2", "scrap-1"), p => p.Flames(16, 3.4f, 1.4f));

    public static Node EnemyTowerExplosionWinter(World world) =>
        Burst(world, p => p.Debris(16, 14, 1.4f, Bits.Frost), p => p.Twinkles(28, 2.8f, 1.4f, "snow-1", "snow-2"));

    /// <summary>
    /// Chain must stay first if it is to sit on the body itself, as the others get child nodes. It
    /// spreads 13 bangs over 0.7 seconds, about 19 a second, while Haze goes on for 0.8 and its
    /// last puffs live up to 1.1 more. Overhang is negated because Effect.Of counts to the right,
    /// so a positive one moves the middle left.
    /// </summary>
    private static Node Burst(World world, params Func<Pieces, ParticleSystem>[] extras) => Effect.Of(
        world,
        p =>
        [
            p.Chain(13, 2.8f, 4.4f, 0.7f), p.Bang(1.5f, "boom-2", 0.4f), p.Ring(3.2f, life: 0.45f), p.Sparks(18, 16, 1.4f),
            p.Smoke(10, 1.6f, 1.7f), p.Haze(22, 3, 4.6f, 0.8f, 1.5f), .. extras.Select(extra => extra(p)),
        ],
        Middle, -CloseRange.Overhang);
}
