/*
 * Holds the recipes for hits, bursts and deaths in a battle, and for the splashes of the plasma
 * gun. Each public method lets Effect.Of build a node from the pieces that its lambda chooses.
 * AllEffects finds both classes by their catalog mark and the methods by name, so renaming one
 * means renaming its EffectName too. The rocket effects also pass through Resizable, which notes
 * their sizes for later scaling.
 */
using Zorvel.Gameplay;
using Zorvel.Gameplay.Combat;

namespace Zorvel.Content.Effects;

/// <summary>What is seen when things in a battle are hit, burst or die.</summary>
[Catalog]
public static class BattleEffects
{
    private static readonly string[] Litter = ["paper-1", "paper-2", "feather-1", "feather-2"];

    /// <summary>The hero goes up in a puff, with all that he had in his pockets.</summary>
    public static Node PlayerDeath(World world) => Effect.Of(world, p =>
    [
        p.Bang(0.8f, "boom-2", 0.35f), p.Ring(1.5f), p.Debris(6, 10, 1, Bits.Stars), p.Debris(4, 9, 0.9f, "shell-1", "shell-2", "scrap-2"),
        p.Flutter(5, 9, 1, Litter), p.Smoke(10, 0.5f, 0.9f),
    ], DeathEffects.Chest);

    /// <summary>A whole chain of bangs.</summary>
    public static Node BossExplosion(World world) => Effect.Of(world, p =>
    [
        p.Bang(1.5f, life: 0.3f), p.Chain(10, 4.6f, 5.4f, 0.85f), p.Ring(4, life: 0.4f), p.Sparks(20, 20, 1.4f), p.Scrap(8, 16, 1.1f), p.Haze(8, 4.6f, 4, 0.6f, 0.9f),
        p.Debris(8, 13, 1.2f, Bits.Stars),
    ]);

    /// <summary>
    /// The negative shift moves the whole effect left by the overhang. The fire is limited to 3
    /// seconds, while the hole is given 6, so the burnt mark outlasts the flames.
    /// </summary>
    public static Node TowerExplosionHole(World world) =>
        Effect.Of(world, p => [p.Hole(1.7f, 6), p.Fire(1, 2.4f, 0.7f).For(3), p.Dust(14, 4, 1.2f)], right: -CloseRange.Overhang);

    public static Node RoadBulletHole(World world) => Effect.Of(world, p => [p.Hole(0.22f, 1.2f, "hole-2"), p.Bang(0.28f, "spark-2", 0.12f), p.Dust(2, 0.2f, 0.45f)]);

    /// <summary>
    /// Throws up dust from the road, which the hit in the air leaves out.
    /// </summary>
    public static Node RocketGroundHit(World world) => Resizable(Effect.Of(world, p =>
        [p.Bang(0.9f), p.Ring(1.2f), p.Sparks(9, 11), p.Scrap(2, size: 0.6f), p.Smoke(4, 0.5f, 0.6f), p.Dust(4, 1.6f, 0.7f)]));

    public static Node RocketAirHit(World world) => Resizable(Effect.Of(world, p =>
        [p.Bang(0.9f, "boom-2"), p.Ring(1.2f), p.Sparks(10, 11), p.Scrap(2, size: 0.6f), p.Smoke(4, 0.5f, 0.6f)]));

    /// <summary>
    /// The only rocket hit with flames; its ring of 1.9 is also wider than the 1.2 of the plain
    /// rocket.
    /// </summary>
    public static Node RocketBoosterGroundHit(World world) => Resizable(Effect.Of(world, p =>
        [p.Bang(1, "boom-3", 0.34f), p.Ring(1.9f), p.Sparks(9, 12, 1.1f), p.Flames(6, 1.4f), p.Smoke(5, 0.7f, 0.8f)]));

    /// <summary>
    /// About half the bang of a whole rocket, 0.45 against 0.9, and without a ring, as many
    /// fragments may land close together.
    /// </summary>
    public static Node RocketFragmentGroundHit(World world) => Resizable(Effect.Of(world, p => [p.Bang(0.45f, life: 0.22f), p.Sparks(5, 8, 0.8f), p.Dust(3, 0.6f, 0.6f)]));

    public static Node RocketFragmentAirHit(World world) => Resizable(Effect.Of(world, p => [p.Bang(0.45f, "boom-2", 0.22f), p.Sparks(6, 8, 0.8f), p.Smoke(3, 0.2f, 0.5f)]));

    /// <summary>The road burns where the beam has been.</summary>
    public static Node LaserBoostTrail(World world) => Effect.Of(world, p => [p.Fire(3, 0.3f, 0.6f).Trailing(7), p.Embers(14, 0.2f)]);

    /// <summary>Lets an effect grow with the blast that it shows.</summary>
    private static Node Resizable(Node effect)
    {
        // Call this on a finished effect, since it takes the particle systems that hang on the
        // node now.
        var systems = effect.GetAllInChildren<ParticleSystem>();
        // Both lists run in the same order, so each default size belongs to the system at the same
        // index. The largest size is noted before anything has scaled it, which gives later
        // scaling a fixed base.
        effect.Add(new EffectParticleSizeComponent { ResizableParticles = systems, DefaultSizes = [.. systems.Select(system => system.Size.Max)] });
        return effect;
    }
}

/// <summary>What the plasma gun leaves behind: violet splashes and bubbling pools.</summary>
[Catalog]
public static class PlasmaEffects
{
    public static Node PlasmaEnemyHit(World world) => Effect.Of(world, p => [p.Bang(0.9f, "plasma-1", 0.24f), p.Drops(6, 8, 0.7f, Bits.Plasma)]);

    /// <summary>
    /// Smaller than the hit on an enemy, with a bang of 0.7 against 0.9 and 4 drops against 6, but
    /// with dust from the road.
    /// </summary>
    public static Node PlasmaRoadHit(World world) => Effect.Of(world, p => [p.Bang(0.7f, "plasma-1", 0.2f), p.Drops(4, 6, 0.6f, Bits.Plasma), p.Dust(3, 0.5f, 0.5f)]);

    /// <summary>
    /// Tints the common drawing of a hole violet, so plasma needs none of its own.
    /// </summary>
    public static Node PlasmaExplosionHole(World world) => Effect.Of(world, p => [p.Hole(0.5f, 2).Tinted("#E9B8FF"), p.Twinkles(4, 0.4f, 0.5f, "plasma-3")]);
}
