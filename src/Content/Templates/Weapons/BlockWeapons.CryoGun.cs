/*
 * Fits a weapon figure with a freezing jet, made of four looping particle layers, and with the ice
 * and shine left on those it hits. One length, scaled by power, sets both the speed of the layers
 * and the area that hurts, so what is seen and what hurts grow together. AddJet hangs the layers
 * on the muzzle, JetHits hangs the hit effects on the root, and Finish then closes the figure. The
 * booster has a longer area of its own.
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
    /// Fixed, unlike the ordinary jet's length, which is multiplied by the figure's power.
    /// </summary>
    private const float BoosterFrostLength = 15;

    private static readonly Color Frost = Color.Hex("#9BE4F7");

    private static Node CryoGun(World world, WeaponFigure figure)
    {
        var power = figure.Power;
        var length = CloseRange.Frost * power;
        // AddJet looks for a particle system on each of these nodes with Need, so a new layer must
        // carry one on the node itself.
        Node[] jet = [Mist(world, length, power), Snow(world, length, power), Needles(world, length, power), ColdLight(world, length, power)];
        // The ice pops up to 1.15 of its size at 12% of its life, settles at 1, holds until 80%
        // and then shrinks to nothing. JetHits attaches it, so it must not be added to the figure
        // here as well.
        var ice = Holding("Ice", new ParticleSystem
        {
            Sprites = world.Drawings.Sprites("frost-2", "frost-3"), Order = Before + 5, StartsItself = false, StaysInWorld = true,
            Speed = (0, 0.3f), Life = (0.45f, 0.8f), Size = (0.45f, 0.8f * power), Turn = (-30, 30), Gravity = 1.5f,
            SizeOverLife = new Curve { { 0, 0 }, { 0.12f, 1.15f }, { 0.2f, 1 }, { 0.8f, 1 }, { 1, 0 } },
        });
        var shine = Holding("Shine", new ParticleSystem
        {
            Sprites = world.Drawings.Sprites("glow"), Order = Before, StartsItself = false, StaysInWorld = true,
            Speed = 0, Life = (0.25f, 0.4f), Size = (0.6f, 1 * power), Color = Color.Hex("#4BA9DB").Fade(0.6f), ColorOverLife = FadesOut,
            Most = MostShines,
        });
        var rotation = new SmoothRotation();
        figure.Aim.Add(rotation);
        AddJet(world, figure, jet, length, 1.3f * power, "#9BE4F7");
        // This area goes to the weapon as BoosterWeaponCollider and is hung on its own collider's
        // node, while AddJet puts the ordinary area on the root.
        var boosterArea = AreaFrom(figure.Muzzle, BoosterFrostLength, 1.3f * power);
        boosterArea.AttackCollider.Node.Add(boosterArea);
        return figure.Finish(
            new CryoFlameWeapon
            {
                BoosterType = BoosterType.CryoFlameBooster, SmoothRotation = rotation, BoosterTarget = BoosterTargetOf(figure),
                EffectComponent = JetHits(figure, 0.2f, ice, shine), BoosterWeaponCollider = boosterArea,
            },
            WeaponMotions.CryoGun, boosterSeconds: 3);
    }

    /// <summary>
    /// Speed times life keeps the mist near the hurting length: 1.8 * 0.42 = 0.76 of it for the
    /// slowest puff, 2.2 * 0.52 = 1.14 for the fastest, before drag shortens both. Change speed and
    /// life together.
    /// </summary>
    private static Node Mist(World world, float length, float power) => Holding("Mist", new ParticleSystem
    {
        Sprites = world.Drawings.Sprites("smoke-2", "smoke-3"), Order = Before + 1, StartsItself = false, Loops = true,
        Rate = 42, Shape = EmissionShape.Jet(0, 14, 0.1f), Speed = (length * 1.8f, length * 2.2f), Life = (0.42f, 0.52f), Drag = 0.6f,
        Size = (0.6f * power, 0.95f * power), Turn = (0, 360), Spin = (-120, 120), Material = new Material { Fill = 0.85f },
        SizeOverLife = new Curve { { 0, 0.25f }, { 0.5f, 1 }, { 1, 1.3f } },
        ColorOverLife = new Gradient { { 0, "#FFFFFF" }, { 0.6f, "#C9F3FF" }, { 1, "#9BE4F700" } },
    });

    /// <summary>
    /// These flakes stay in the world, so they drift on where they were when the gun turns, while
    /// the mist turns with the muzzle.
    /// </summary>
    private static Node Snow(World world, float length, float power) => Holding("Snow", new ParticleSystem
    {
        Sprites = world.Drawings.Sprites(Bits.Snow), Order = Before + 3, StartsItself = false, Loops = true,
        StaysInWorld = true, Rate = 26, Shape = EmissionShape.Jet(0, 22, 0.2f), Speed = (length * 1.4f, length * 2.6f), Life = (0.4f, 0.8f), Drag = 1.4f,
        Size = (0.3f, 0.65f * power), Turn = (0, 360), Spin = (-300, 300), Gravity = 2.5f, SizeOverLife = new Curve { { 0, 0.6f }, { 0.3f, 1 }, { 1, 0 } },
    });

    /// <summary>
    /// Faster but shorter-lived than the mist, so the needles end at a similar reach, 0.73 to 1.09
    /// of the length.
    /// </summary>
    private static Node Needles(World world, float length, float power) => Holding("Needles", new ParticleSystem
    {
        Sprites = world.Drawings.Sprites("frost-1"), Order = Before + 4, StartsItself = false, Loops = true, Rate = 12 * power,
        Shape = EmissionShape.Jet(0, 12), Speed = (length * 2.6f, length * 3.2f), Life = (0.28f, 0.34f), Size = (0.35f, 0.6f), FacesFlight = true,
        SizeOverLife = new Curve { { 0, 0.4f }, { 0.3f, 1 }, { 1, 0.3f } },
    });

    /// <summary>
    /// Drawn at the Behind order and reaching only 0.6 to 0.8 of the length, growing fourfold as it
    /// fades.
    /// </summary>
    private static Node ColdLight(World world, float length, float power) => Holding("Cold light", new ParticleSystem
    {
        Sprites = world.Drawings.Sprites("glow"), Order = Behind, StartsItself = false, Loops = true, Rate = 16,
        Shape = EmissionShape.Jet(0, 4), Speed = length * 2, Life = (0.3f, 0.4f), Size = (0.4f * power, 0.6f * power), Color = Frost.Fade(0.65f),
        SizeOverLife = new Curve { { 0, 0.4f }, { 1, 1.6f } }, ColorOverLife = FadesOut,
    });
}
