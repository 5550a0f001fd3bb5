/*
 * Fits a weapon figure with a plasma gun whose drum, mouths and lamps come in matching sets of
 * Chambers. One source node ties the shot together: the view receives it with the mouths as its
 * targets, and the bullet holder uses it as the point where balls start. Drum builds the lights
 * and attaches its own component to the root, and the view only refers to it. All is attached
 * before Finish.
 */
using System.Numerics;
using Zorvel.Content.Effects;
using Zorvel.Content.Motions;
using Zorvel.Data;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Content.Templates.Weapons;

public static partial class BlockWeapons
{
    private const float BallSpeed = 13;

    /// <summary>Of its drum; it has as many barrels and lamps.</summary>
    private const int Chambers = 3;

    private static readonly Color Plasma = Color.Hex("#E46BFF");

    private static Node PlasmaGun(World world, WeaponFigure figure)
    {
        var (source, flash) = (new Node("Source"), PlasmaFlash(world, figure.Power));
        var charge = new Node("Charge") { PlasmaGlow(world, 0.5f * figure.Power, 0.45f) }.At(-0.35f, 0);
        // Spreads the mouths across the muzzle at heights 0.1, 0 and -0.1 for numbers 0, 1 and 2.
        // The 1 is the middle index of three, so the row is centred only while Chambers is 3.
        List<Node> mouths = [.. Enumerable.Range(0, Chambers).Select(static number => new Node("Mouth").At(-0.1f, 0.1f * (1 - number)))];
        figure.Muzzle.Add(mouths.Concat([source, flash, charge]));
        // The flash carries a system on its own node, which Get returns here; the ring below it is
        // a separate child.
        var view = new PlasmaGunViewComponent
        {
            BodyRendRoot = figure["body"], BodyKick = 0.12f, BulletSource = source, BulletSourceTargets = mouths,
            ShotBarrelEffect = flash.Get<ParticleSystem>()!, FrontBlockRoot = charge, FrontBlockWay = new Vector2(0.3f, 0),
            BarrelsRoot = figure["slide"], BarrelsWay = new Vector2(-0.16f, 0), Drum = Drum(world, figure),
        };
        var bullets = new PlasmaGunBulletsHolder { BulletTemplate = world.Assets.Template(Bullets.PlasmaBall), BulletPoint = source, Speed = BallSpeed };
        var rotation = new SmoothRotation { RotateSpeedToHealthableTarget = 0.06f };
        figure.Aim.Add(rotation);
        figure.Root.Add(view);
        figure.Root.Add(bullets);
        return figure.Finish(
            new PlasmaGunWeapon
            {
                BoosterType = BoosterType.PlasmaGunBooster, PlasmaGunBulletsHolder = bullets, View = view, SmoothRotation = rotation,
                BoosterTarget = BoosterTargetOf(figure),
            },
            WeaponMotions.PlasmaGun, boosterSeconds: 0.8f, sway: 2);
    }

    /// <summary>A light in each chamber, and a row of lamps under the barrel.</summary>
    private static PlasmaGunDrum Drum(World world, WeaponFigure figure)
    {
        List<Node> chambers = [], lamps = [];
        for (var i = 0; i < Chambers; i++)
        {
            // Spaces the lights evenly round the drum, at 0, -120 and -240 degrees and 0.23 from
            // its middle. The float literal keeps the division from dropping a fraction for other
            // counts.
            chambers.Add(new Node("Chamber") { PlasmaGlow(world, 0.2f, 0.7f) }.At(Angles.Direction(-360f / Chambers * i) * 0.23f));
            figure["drum"].Add(chambers[i]);
            // Lamps sit on the body, at 0.62, 0.44 and 0.26 along it, so they stay put while the
            // chamber lights move with the drum.
            var lamp = Figure.Build(world.Drawings["weapons/lamp"], "middle", Before).At(0.62f - 0.18f * i, -0.44f);
            figure["body"].Add(lamp);
            // Only the lamp's "light" part is listed, not the whole lamp, so the drawing must have
            // a part of that name. Both lists fill in the same order, so index i means the same
            // chamber in each.
            lamps.Add(lamp.Find("light")!);
        }
        var drum = new PlasmaGunDrum { DrumPivot = figure["drum"], DrumLights = chambers, BodyLights = lamps };
        figure.Root.Add(drum);
        return drum;
    }

    /// <summary>
    /// The size is multiplied by 2.5 on both axes, so a chamber light of 0.2 is drawn 0.5 wide and
    /// high.
    /// </summary>
    private static SpriteView PlasmaGlow(World world, float size, float alpha) => new()
    {
        Sprite = world.Drawings["effects/glow"].Whole, Size = new Vector2(2.5f * size), Order = Before, Material = Light, Color = Plasma.WithAlpha(alpha),
    };

    private static Node PlasmaFlash(World world, float power) => new("Flash")
    {
        new ParticleSystem
        {
            // The burst is a single sprite that swells to full size at 30% of its life and then
            // shrinks to 0.2, while the ring grows to the end and outlasts it, 0.22 against 0.14.
            Sprites = world.Drawings.Sprites("plasma-1"), Order = Before + 2, StartsItself = false, Duration = 0.05f, Burst = 1, Speed = 0,
            Life = 0.14f, Size = 0.8f * power, Turn = (0, 360), SizeOverLife = new Curve { { 0, 0.5f }, { 0.3f, 1 }, { 1, 0.2f } },
        },
        Holding("Ring", new ParticleSystem
        {
            Sprites = world.Drawings.Sprites("ring-1"), Order = Before + 1, Material = Light, StartsItself = false, Duration = 0.05f,
            Burst = 1, Shape = EmissionShape.Jet(0), Speed = 3, Life = 0.22f, Size = 0.6f * power, Color = Plasma, ColorOverLife = FadesOut,
            SizeOverLife = new Curve { { 0, 0.3f }, { 1, 1 } },
        }),
    };
}
