using System.Numerics;
using Zorvel.Content.Ui;
using Zorvel.Gameplay.Combat;

namespace Zorvel.Content.Effects;

/// <summary>What is seen on enemies whom a buff has struck.</summary>
[Catalog]
public static class BuffEffects
{
    /// <summary>Stars run round a dazed head.</summary>
    public static Node EnemyStun(World world)
    {
        var effect = Effect.Of(world, p => [p.Bang(1.3f, "star-1", 0.28f)]);
        var drawing = world.Drawings["effects/stun"];
        var orbit = drawing.Numbers("orbit");
        var halo = Figure.Build(drawing, new Vector2(orbit[0], orbit[1]));
        halo.Add(new Orbit
        {
            Satellites = [.. halo.Children.Where(static part => part.Name.StartsWith("star", StringComparison.Ordinal))],
            Radii = new Vector2(orbit[2], orbit[3]) * Screen.Unit,
        });
        effect.Add(halo.Turned(-8));
        return effect;
    }

    /// <summary>The ice closes around an enemy; its block is loaded with this.</summary>
    public static Node TotalFreeze(World world)
    {
        _ = world.Drawings[GameIcons.Config.TotalFreeze];
        return Effect.Of(world, p =>
            [p.Ring(1.5f, "ring-2").Tinted("#9BE4F7"), p.Twinkles(9, 1.1f, 0.9f, Bits.Snow), p.Twinkles(4, 0.9f, 1, Bits.Sparkles)]);
    }

    public static Node FrozenEnemyCrush(World world) => Effect.Of(world, p =>
        [p.Bang(1.5f, "frost-2", 0.25f), p.Ring(1.2f, "ring-2").Tinted("#9BE4F7"), p.Debris(12, 10, 1.1f, Bits.Frost), p.Twinkles(8, 0.9f, 0.9f, Bits.Snow)]);

    /// <summary>A burning enemy.</summary>
    public static Node FlamethrowerBuff(World world) => Lasting(world, p => [p.Fire(15, 0.7f, 0.85f).Within(0.7f, 0.9f), p.Embers(5, 0.6f)]);

    /// <summary>Snow trickles off one whom the frost has slowed.</summary>
    public static Node EnemyChill(World world) => Lasting(world, p => [p.Trickle(5, 0.6f, gravity: 1.2f, Bits.Snow)]);

    /// <summary>Plasma drips off one whom it has slowed.</summary>
    public static Node EnemySlime(World world) => Lasting(world, p => [p.Trickle(5, 0.75f, gravity: 3, Bits.Plasma)]);

    /// <summary>A punch that throws an enemy back.</summary>
    public static Node EnemyPush(World world) => Effect.Of(world, p => [p.Bang(1.1f, "star-2", 0.2f), p.Ring(1, "ring-2", 0.22f), p.Dust(3, 0.5f, 0.6f)]);

    public static Node LaserExplosionBuff(World world) => Effect.Of(world, p =>
        [p.Bang(1, "boom-2", 0.28f).Tinted("#FFB3C8"), p.Ring(2).Tinted("#FF8FB8"), p.Sparks(12, 12), p.Smoke(5, 0.5f, 0.7f)]);

    public static Node PlasmaGunExplosionBuff(World world) => Effect.Of(world, p =>
        [p.Bang(1.9f, "plasma-1", 0.28f), p.Ring(2).Tinted("#E46BFF"), p.Drops(9, 11, 0.9f, Bits.Plasma)]);

    /// <summary>One that stays on whoever has it.</summary>
    private static Node Lasting(World world, Func<Pieces, ParticleSystem[]> choose)
    {
        var effect = Effect.Of(world, choose);
        effect.Add(new DamageEffectTemplate { SortingGroup = effect.Need<SortingGroup>(), ParticleSystem = effect.GetInChildren<ParticleSystem>()! });
        return effect;
    }
}

/// <summary>Lets things run round its node on a lying ellipse; they are larger on its near side.</summary>
public sealed class Orbit : Component, IUpdate
{
    private const float TurnsPerSecond = 1.3f;
    private const float Depth = 0.25f;

    public required IReadOnlyList<Node> Satellites { get; init; }

    public required Vector2 Radii { get; init; }

    public void Update()
    {
        for (var i = 0; i < Satellites.Count; i++)
        {
            var turns = World.Clock.Time * TurnsPerSecond + (float)i / Satellites.Count;
            var (sin, cos) = MathF.SinCos(turns * MathF.Tau);
            Satellites[i].LocalPosition = new Vector2(cos, sin) * Radii;
            Satellites[i].LocalScale = new Vector2(1 - sin * Depth);
            Satellites[i].LocalRotation = Angles.Positive(turns * 180);
        }
    }
}
