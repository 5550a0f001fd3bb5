namespace Zorvel.Content.Effects;

/// <summary>Each enemy bursts into what it is made of.</summary>
[Catalog]
public static class DeathEffects
{
    /// <summary>How far the middle of a body lies above its feet.</summary>
    internal const float Chest = 0.8f;

    /// <summary>A walker pops like a balloon full of slime.</summary>
    public static Node ZombieDiedParticle(World world) => Effect.Of(world, p =>
    [
        p.Bang(0.85f, "goo-1", 0.32f), p.Drops(8, 8, 1, Bits.Goo), Stars(p), p.Flutter(2, 6, 0.7f, ["paper-1", "paper-2", .. Bits.Feathers]),
    ], Chest);

    /// <summary>Another one climbs out of a dead one.</summary>
    public static Node SpawnDeathZombie(World world) => Effect.Of(world, p =>
    [
        p.Bang(0.9f, "splat-beet", 0.4f), p.Drops(5, 7, 0.8f, "drop-beet"), p.Smoke(6, 0.3f, 0.7f), p.Twinkles(4, 0.6f, 0.7f, Bits.Sparkles),
    ], Chest);

    public static Node MachineDied(World world) => Effect.Of(world, p =>
        [p.Bang(0.62f, "boom-2"), p.Sparks(9, 11), p.Scrap(6, 9, 0.75f), p.Smoke(5, 0.35f, 0.75f)], Chest);

    public static Node BirdDied(World world) => Effect.Of(world, p =>
        [p.Bang(0.7f, "dust-1"), p.Flutter(11, 9, 0.95f, Bits.Feathers), Stars(p)], Chest);

    public static Node MushroomDied(World world) => Effect.Of(world, p =>
        [p.Bang(0.8f, "splat-yolk", 0.32f), p.Dust(7, 0.9f, 0.8f), p.Twinkles(7, 0.9f, 0.6f, Bits.Sparkles), Stars(p)], Chest);

    public static Node SnowmanDied(World world) => Effect.Of(world, p =>
        [p.Bang(0.85f, "splat-cream", 0.32f), p.Drops(6, 8, 1, "drop-cream"), p.Flutter(9, 8, 0.8f, Bits.Snow)], Chest);

    public static Node BugDied(World world) => Splash(world, "beet");

    public static Node FishDied(World world) => Splash(world, "water");

    public static Node InkDied(World world) => Splash(world, "ink");

    public static Node AlienDied(World world) => Splash(world, "glow");

    private static Node Splash(World world, string dye) =>
        Effect.Of(world, p => [p.Bang(0.85f, $"splat-{dye}", 0.32f), p.Drops(9, 8, 1, $"drop-{dye}"), Stars(p)], Chest);

    /// <summary>Those that it saw last.</summary>
    private static ParticleSystem Stars(Pieces pieces) => pieces.Debris(3, 8, 0.7f, Bits.Stars);
}
