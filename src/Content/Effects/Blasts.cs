/*
 * Builds an explosion, a fire and a smoke trail directly from particle systems, without the pieces
 * that the catalogs use. The methods need only a DrawingLibrary, and as the class has no catalog
 * mark, AllEffects passes it over. Each call returns a new node that the caller has to place in
 * the world. Two curves are shared by the parts of the explosion.
 */
namespace Zorvel.Content.Effects;

/// <summary>Explosions, fire and what flies out of them.</summary>
public static class Blasts
{
    /// <summary>
    /// Every drawing that the three methods ask for; a sprite added to one of them belongs here
    /// too, so that whoever loads this list has it ready.
    /// </summary>
    public static readonly string[] Drawings =
    [
        "effects/boom-1", "effects/boom-2", "effects/ring-1", "effects/smoke-1", "effects/smoke-2", "effects/smoke-3",
        "effects/spark-1", "effects/spark-2", "effects/spark-3", "effects/scrap-1", "effects/scrap-2", "effects/scrap-3",
        "effects/fire-1", "effects/fire-2", "effects/fire-3",
    ];

    /// <summary>
    /// Time runs from 0 to 1 over a particle's life. For the star's 0.35 seconds the peak of 1.35
    /// comes after about 0.04 seconds, and the rest is a slow shrinking.
    /// </summary>
    private static readonly Curve PopsAndShrinks = new() { { 0, 0.4f }, { 0.12f, 1.35f }, { 0.35f, 1.2f }, { 1, 0.2f } };

    /// <summary>
    /// White throughout, only the opacity falls, and only after 60% of the life: a ring of 0.3
    /// seconds starts to fade at 0.18.
    /// </summary>
    private static readonly Gradient Fades = new() { { 0, "#FFFFFF" }, { 0.6f, "#FFFFFF" }, { 1, "#FFFFFF00" } };

    /// <summary>A star of fire, a ring of light, sparks, scrap that bounces about, and smoke that stays behind.</summary>
    public static Node Explosion(DrawingLibrary drawings) => new("Explosion")
    {
        new ParticleSystem
        {
            // A single particle without speed, so the star stays on the spot and only its size
            // changes. The orders of the five parts run from smoke at 1 through scrap, star and
            // ring to sparks at 5, which keeps the smoke from hiding the flash.
            Sprites = drawings.Sprites("effects/boom-1", "effects/boom-2"),
            Order = 3,
            Burst = 1, Speed = 0, Life = 0.35f, Turn = (-20, 20),
            SizeOverLife = PopsAndShrinks,
        },
        new Node("Ring")
        {
            new ParticleSystem
            {
                // Additive drawing only brightens what lies behind it, so the ring reads as light.
                // It grows fivefold, from 0.4 to 2.
                Sprites = drawings.Sprites("effects/ring-1"),
                Order = 4, Material = new Material { Additive = true },
                Burst = 1, Speed = 0, Life = 0.3f,
                SizeOverLife = new Curve { { 0, 0.4f }, { 1, 2 } }, ColorOverLife = Fades,
            },
        },
        new Node("Sparks")
        {
            new ParticleSystem
            {
                // Sparks start on a ring of 0.9, outside the middle of the star, and turn along
                // their flight; the drag brakes them quickly.
                Sprites = drawings.Sprites("effects/spark-1", "effects/spark-2", "effects/spark-3"),
                Order = 5, Shape = EmissionShape.Ring(0.9f),
                Burst = (9, 12), Speed = (6, 12), Life = (0.25f, 0.45f), Size = (0.7f, 1.2f), Drag = 4, FacesFlight = true,
                SizeOverLife = new Curve { { 0, 1 }, { 1, 0.2f } },
            },
        },
        new Node("Scrap")
        {
            new ParticleSystem
            {
                // Strong gravity bends the paths: a piece thrown straight up at 9 turns after 9 /
                // 16, about 0.56 seconds, and so falls again within its life of at least 0.9. It
                // keeps its course even if the node moves.
                Sprites = drawings.Sprites("effects/scrap-1", "effects/scrap-2", "effects/scrap-3"),
                Order = 2, Shape = EmissionShape.Jet(90, 130), StaysInWorld = true,
                Burst = (5, 7), Speed = (5, 9), Life = (0.9f, 1.4f), Size = (0.5f, 0.9f), Turn = (0, 360), Spin = (-500, 500),
                Gravity = 16, ColorOverLife = Fades,
            },
        },
        new Node("Smoke")
        {
            new ParticleSystem
            {
                // Negative gravity makes the smoke rise. It shrinks to nothing at the end of its
                // life and so needs no fading colour.
                Sprites = drawings.Sprites("effects/smoke-1", "effects/smoke-2", "effects/smoke-3"),
                Order = 1, Shape = EmissionShape.Ring(0.8f), StaysInWorld = true,
                Burst = (10, 12), Speed = (1.5f, 3), Life = (0.5f, 0.95f), Size = (0.8f, 1.3f), Spin = (-40, 40), Drag = 4, Gravity = -1.5f,
                SizeOverLife = new Curve { { 0, 0.7f }, { 0.2f, 1 }, { 0.5f, 0.9f }, { 1, 0 } },
            },
        },
    };

    /// <summary>Flames that lick upwards until they are stopped.</summary>
    public static Node Fire(DrawingLibrary drawings) => new("Fire")
    {
        new ParticleSystem
        {
            // At 16 flames a second, each living 0.8 seconds at most, about 13 burn at once. They
            // loop, so the owner must stop them.
            Sprites = drawings.Sprites("effects/fire-1", "effects/fire-2", "effects/fire-3"),
            Order = 1, Shape = EmissionShape.Box(0.6f, 0.1f, direction: 90, angle: 20),
            Loops = true, Rate = 16, Speed = (0.6f, 1.7f), Life = (0.45f, 0.8f), Size = (0.8f, 1.3f), Turn = (-10, 10),
            SizeOverLife = new Curve { { 0, 0.5f }, { 0.2f, 1 }, { 0.5f, 0.8f }, { 1, 0 } },
        },
    };

    /// <summary>The puffs that a rocket leaves in the air.</summary>
    public static Node SmokeTrail(DrawingLibrary drawings) => new("Smoke trail")
    {
        new ParticleSystem
        {
            // Puffs are counted by distance, 5 to a unit, so the trail is equally dense at any
            // speed. Staying in the world keeps them from being dragged along with the rocket.
            Sprites = drawings.Sprites("effects/smoke-2", "effects/smoke-3"),
            Loops = true, RatePerUnit = 5, StaysInWorld = true,
            Speed = (0.1f, 0.4f), Life = (0.35f, 0.6f), Size = (0.5f, 0.8f), Turn = (0, 360),
            SizeOverLife = new Curve { { 0, 0.6f }, { 0.2f, 1 }, { 1, 0 } },
        },
    };
}
