/*
 * Fits a weapon figure with a jet of fire, made of five looping particle layers, and with the
 * flames and shine left on those it hits. Power scales the length, and the same length drives the
 * speed of most layers and the area that hurts, so the fire is seen about as far as it burns.
 * AddJet hangs the layers on the muzzle and JetHits the hit effects on the root. Both run before
 * Finish.
 */
using Zorvel.Content.Effects;
using Zorvel.Content.Motions;
using Zorvel.Data;
using Zorvel.Gameplay;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Content.Templates.Weapons;

public static partial class BlockWeapons
{
    /// <summary>
    /// Multiplies a tongue's size over its life: it leaves the mouth at 0.42, swells to 1.1 at
    /// three quarters and collapses to 0.1 at the end. At power 1 the largest tongue thus peaks at
    /// 1.05 * 1.1 = 1.16.
    /// </summary>
    private static readonly Curve Grows = new() { { 0, 0.42f }, { 0.35f, 0.8f }, { 0.75f, 1.1f }, { 1, 0.1f } };

    private static Node Flamethrower(World world, WeaponFigure figure)
    {
        var power = figure.Power;
        var length = CloseRange.Flame * power;
        // Heat takes no length: its speed of 2 to 8 over a life of 0.15 to 0.3 carries it 0.3 to
        // 2.4 units, however long the jet is. The tongues cover 2.3 * 0.34 = 0.78 to 2.7 * 0.42 =
        // 1.13 of the length.
        Node[] jet = [Smoke(world, length), Tongues(world, length, power), Core(world, length, power), Heat(world, power), Embers(world, length)];
        // These flames are turned by at most 15 degrees and rise, while the tongues of the jet are
        // turned by about -90 to lie along it.
        var lick = Holding("Lick", new ParticleSystem
        {
            Sprites = world.Drawings.Sprites(Bits.Fire), Order = Before + 5, StartsItself = false,
            StaysInWorld = true, Shape = EmissionShape.Jet(90, 30), Speed = (0.5f, 1.2f), Life = (0.3f, 0.5f),
            Size = (0.4f, 0.7f * power), Turn = (-15, 15), SizeOverLife = new Curve { { 0, 0.3f }, { 0.3f, 1 }, { 1, 0 } },
        });
        // Most caps the lights, because a jet that hits many at once would otherwise pile up glows
        // that add nothing to see.
        var shine = Holding("Shine", new ParticleSystem
        {
            Sprites = world.Drawings.Sprites("glow"), Order = Before + 1, StartsItself = false, StaysInWorld = true,
            Speed = 0, Life = (0.2f, 0.3f), Size = (0.6f, 0.9f * power), Color = Color.Hex("#FF7A1E").Fade(0.6f), ColorOverLife = FadesOut,
            Most = MostShines,
        });
        var rotation = new SmoothRotation();
        figure.Aim.Add(rotation);
        AddJet(world, figure, jet, length, 1.1f * power, "#FF7A2E");
        // The arguments are evaluated before Finish is entered, so JetHits has already put the
        // lick, the shine and its effect on the root by then.
        return figure.Finish(
            new FlameThrowerWeapon
            {
                BoosterType = BoosterType.FlamethrowerBoost, SmoothRotation = rotation, BoosterTarget = BoosterTargetOf(figure),
                EffectComponent = JetHits(figure, 0.14f, lick, shine),
            },
            WeaponMotions.Flamethrower, boosterSeconds: 3);
    }

    /// <summary>The outlined flames that give the jet its edge.</summary>
    private static Node Tongues(World world, float length, float power) => Holding("Tongues", new ParticleSystem
    {
        Sprites = world.Drawings.Sprites("fire-1", "fire-2"), Order = Before + 1, StartsItself = false, Loops = true,
        Rate = 46, Shape = EmissionShape.Jet(0, 9, 0.08f), Speed = (length * 2.3f, length * 2.7f), Life = (0.34f, 0.42f),
        Size = (0.75f * power, 1.05f * power), Turn = (-108, -72), Spin = (-60, 60), SizeOverLife = Grows,
    });

    /// <summary>The white-hot middle.</summary>
    private static Node Core(World world, float length, float power) => Holding("Core", new ParticleSystem
    {
        Sprites = world.Drawings.Sprites("glow"), Order = Before + 3, Material = Light, StartsItself = false, Loops = true,
        Rate = 48, Shape = EmissionShape.Jet(0, 5), Speed = length * 2.4f, Life = (0.26f, 0.34f), Size = (0.3f * power, 0.42f * power),
        SizeOverLife = new Curve { { 0, 0.4f }, { 1, 1.5f } },
        ColorOverLife = new Gradient { { 0, "#FFE28AFF" }, { 0.5f, "#FFB02EA0" }, { 1, "#F2551F00" } },
    });

    /// <summary>The light that the jet throws on everything near the mouth.</summary>
    private static Node Heat(World world, float power) => Holding("Heat", new ParticleSystem
    {
        Sprites = world.Drawings.Sprites("glow"), Order = Behind, StartsItself = false, Loops = true,
        Rate = 10, Shape = EmissionShape.Jet(0), Speed = (2, 8), Life = (0.15f, 0.3f), Size = (1.1f * power, 1.5f * power),
        Color = Color.Hex("#FF8A2E").Fade(0.5f), ColorOverLife = FadesOut,
    });

    /// <summary>
    /// The smoke stays at a tenth of its size or less until 45% of its life, so it shows only well
    /// down the jet: 2 * 0.45 * 0.55 = 0.5 of the length for the shortest-lived puff, before drag.
    /// Negative gravity then lifts it.
    /// </summary>
    private static Node Smoke(World world, float length) => Holding("Smoke", new ParticleSystem
    {
        Sprites = world.Drawings.Sprites("smoke-2", "smoke-3"), Order = Before, StartsItself = false, Loops = true, Delay = 0.25f,
        StaysInWorld = true, Rate = 7, Shape = EmissionShape.Jet(0, 12), Speed = length * 2, Life = (0.55f, 0.8f), Size = (0.35f, 0.6f),
        Drag = 1.5f, Gravity = -5, Turn = (0, 360), Spin = (-60, 60),
        SizeOverLife = new Curve { { 0, 0 }, { 0.45f, 0.1f }, { 0.65f, 1 }, { 1, 0.2f } },
    });

    /// <summary>
    /// Embers scatter widely, from 0.3 to 1.82 of the length before drag, so some fly past the area
    /// that hurts.
    /// </summary>
    private static Node Embers(World world, float length) => Holding("Embers", new ParticleSystem
    {
        Sprites = world.Drawings.Sprites("spark-1", "spark-3"), Order = Before + 5, StartsItself = false, Loops = true,
        StaysInWorld = true, Rate = 16, Shape = EmissionShape.Jet(0, 30), Speed = (length, length * 2.6f), Life = (0.3f, 0.7f), Size = (0.2f, 0.4f),
        Drag = 1, Gravity = -3, FacesFlight = true, SizeOverLife = new Curve { { 0, 1 }, { 1, 0 } },
    });
}
