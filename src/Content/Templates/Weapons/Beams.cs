/*
 * Builds the parts of a laser beam: a ray that starts asleep, and the burning star with sparks
 * where it ends. Chained joins the two into one node for a beam between enemies, while the laser
 * weapon calls Build and End itself and keeps its end nodes apart from the beam.
 */
using Zorvel.Content.Effects;
using Zorvel.Content.Motions;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Content.Templates.Weapons;

/// <summary>What lasers shine with.</summary>
[Catalog]
public static class Beams
{
    /// <summary>Before the weapon that carries them.</summary>
    private const int Order = 110;

    /// <summary>Jumps on from one enemy to the next.</summary>
    public static Node Chained(World world)
    {
        // End layers by the constant Order, sparks at 111 and star at 112, whatever order Build is
        // given. Its spark rate follows its size, here 50 * 0.38 = 19.
        var (beam, end) = (Build(world, 0.3f, Order), End(world, 0.38f));
        // As a child of the beam's node, the star sleeps and wakes with the beam.
        beam.Node.Add(end);
        return new Node { new SecondLaserViewComponent { Beam = beam, HitEffectTransform = end }, beam.Node };
    }

    /// <summary>A beam that is off.</summary>
    internal static LaserBeam Build(World world, float thickness, int order)
    {
        var ray = new SpriteView { Sprite = world.Drawings["weapons/beam-laser"].Whole, Order = order };
        var beam = new LaserBeam { Ray = ray, Thickness = thickness };
        // Only the component is returned; callers reach this node through beam.Node, and it must
        // be woken before the beam shows.
        new Node("Beam") { beam, new Node("Ray") { ray }, new ClipPlayer { Clip = WeaponMotions.Beam, StartsItself = true } }.Asleep();
        return beam;
    }

    /// <summary>The star in which a beam ends, with its sparks.</summary>
    internal static Node End(World world, float size) => new("Burn")
    {
        Figure.Build(world.Drawings["weapons/beam-end"], "tip", Order + 2).Scaled(size),
        new ClipPlayer { Clip = WeaponMotions.BeamEnd, StartsItself = true },
        new ParticleSystem
        {
            Sprites = world.Drawings.Sprites("spark-1", "spark-3"), Order = Order + 1, Loops = true, StaysInWorld = true,
            Rate = 50 * size, Shape = EmissionShape.Jet(110, 170), Speed = (3, 8), Life = (0.15f, 0.35f), Size = (0.3f, 0.6f), Drag = 3, Gravity = 12,
            Material = new Material { Fill = 0.7f }, Color = Color.Hex("#FFC2D4"), FacesFlight = true, SizeOverLife = new Curve { { 0, 1 }, { 1, 0 } },
        },
    };
}
