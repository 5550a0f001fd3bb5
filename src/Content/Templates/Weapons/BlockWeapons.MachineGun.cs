/*
 * Fits a weapon figure with a machine gun: muzzle effects, ejected shells, hit effects, recoil and
 * a holder that makes bullets from a template. The effects do not start by themselves;
 * GunShotEffects receives them in two groups, those of a shot and those of a hit. The bullets
 * leave from the muzzle, and the holder is shared with the weapon, which gets it disabled.
 */
using System.Numerics;
using Zorvel.Content.Effects;
using Zorvel.Content.Motions;
using Zorvel.Data;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Content.Templates.Weapons;

public static partial class BlockWeapons
{
    private const float BulletSpeed = 26;

    private static Node MachineGun(World world, WeaponFigure figure)
    {
        var power = figure.Power;
        // The breech is placed in the drawing's own coordinates, as an offset from the body's
        // pivot, so it depends on how that drawing is laid out.
        var breech = figure.Put("Breech", figure.Drawing["body"].Pivot + new Vector2(36, -28));
        List<Node> shot = [MuzzleFire(world, power), MuzzleLight(world, power), MuzzleSmoke(world)];
        figure.Muzzle.Add(shot);
        var shells = Shells(world, power);
        breech.Add(shells);
        // The shells join the list only after its first three nodes went to the muzzle. So they
        // play with each shot but hang from the breech; added earlier, they would be given to the
        // muzzle too.
        shot.Add(shells);

        var (sparks, flash) = BulletHits(world, power);
        figure.Root.Add(sparks);
        figure.Root.Add(flash);
        var recoil = new ClipPlayer { Clip = WeaponMotions.Recoil };
        figure.Root.Add(recoil);
        // The Get calls need a particle system directly on each node in the list, and the
        // null-forgiving mark hides a missing one from the compiler.
        figure.Root.Add(new GunShotEffects
        {
            Shot = [.. shot.Select(static part => part.Get<ParticleSystem>()!)], Recoil = recoil,
            HitSparks = sparks.Get<ParticleSystem>(), HitFlash = flash.Get<ParticleSystem>(),
        });
        var rotation = new SmoothRotation { RotateSpeedToHealthableTarget = 0.06f };
        figure.Aim.Add(rotation);
        // The evolution is passed as text along with the builder, so the bullet template depends
        // on the figure's evolution as well as on the weapon.
        var bullets = new BulletsHolder
        {
            BulletTemplate = world.Assets.Template(Bullets.MachineGun, $"{figure.Evolution}"), BulletPoint = figure.Muzzle, Speed = BulletSpeed, Enabled = false,
        };
        figure.Root.Add(bullets);
        return figure.Finish(
            new MachineGunWeapon
            {
                BoosterType = BoosterType.MachineGunBoost, Bullets = bullets, SmoothRotation = rotation, BoosterTarget = BoosterTargetOf(figure),
            },
            WeaponMotions.MachineGun, boosterSeconds: 3, sway: 2);
    }

    /// <summary>
    /// Returns both nodes unattached; the caller must hang them on a figure and hand their systems
    /// to whatever plays them. Only the upper spark speed grows with power, while the flash grows
    /// at both ends.
    /// </summary>
    internal static (Node Sparks, Node Flash) BulletHits(World world, float power) =>
    (
        Holding("Hit sparks", new ParticleSystem
        {
            Sprites = world.Drawings.Sprites("spark-1"), Order = Before + 4, StartsItself = false, StaysInWorld = true,
            Shape = EmissionShape.Jet(180, 150), Speed = (3, 8 * power), Life = (0.1f, 0.25f), Size = (0.3f, 0.55f), Drag = 3, Gravity = 8,
            FacesFlight = true, SizeOverLife = new Curve { { 0, 1 }, { 1, 0 } },
        }),
        Holding("Hit flash", new ParticleSystem
        {
            Sprites = world.Drawings.Sprites("spark-2"), Order = Before + 5, StartsItself = false, StaysInWorld = true,
            Speed = 0, Life = 0.09f, Size = (0.8f * power, 1.2f * power), Turn = (0, 360), SizeOverLife = new Curve { { 0, 0.6f }, { 0.3f, 1 }, { 1, 0.3f } },
        })
    );

    /// <summary>
    /// Moved forward in step with power, so that a larger flame still sits in front of the mouth
    /// and does not sink back into the barrel.
    /// </summary>
    private static Node MuzzleFire(World world, float power) => Holding("Fire", new ParticleSystem
    {
        Sprites = world.Drawings.Sprites(Bits.Flashes), Order = Before + 3, StartsItself = false,
        Shape = EmissionShape.Jet(0), Speed = 0, Life = (0.05f, 0.075f), Size = (0.5f * power, 0.75f * power), Turn = (-8, 8),
        SizeOverLife = new Curve { { 0, 0.8f }, { 0.4f, 1.1f }, { 1, 0.7f } },
    }).At(0.3f * power, 0);

    private static Node MuzzleLight(World world, float power) => Holding("Light", new ParticleSystem
    {
        Sprites = world.Drawings.Sprites("glow"), Order = Before + 2, StartsItself = false, Speed = 0, Life = 0.08f,
        Size = (0.55f * power, 0.8f * power), Color = Color.Hex("#FFB02E").Fade(0.55f), ColorOverLife = FadesOut,
    }).At(0.2f, 0);

    /// <summary>
    /// Stays in the world, so the puffs hang where the shot was fired while the flame and the light
    /// follow the gun.
    /// </summary>
    private static Node MuzzleSmoke(World world) => Holding("Smoke", new ParticleSystem
    {
        Sprites = world.Drawings.Sprites("smoke-3"), Order = Before + 1, StartsItself = false, StaysInWorld = true,
        Shape = EmissionShape.Jet(20, 60), Speed = (0.8f, 1.8f), Life = (0.25f, 0.5f), Size = (0.15f, 0.32f), Drag = 3, Gravity = -3, Turn = (0, 360),
        SizeOverLife = new Curve { { 0, 0.4f }, { 0.5f, 1 }, { 1, 0 } },
    });

    /// <summary>
    /// Shells leave up and backwards, around 118 degrees. The fastest rises at 5.5 * sin 118 = 4.9,
    /// and gravity of 17 stops that after about 0.29, so it is already falling for the latter half
    /// of its 0.6 to 0.8 life.
    /// </summary>
    private static Node Shells(World world, float power) => Holding("Shells", new ParticleSystem
    {
        Sprites = world.Drawings.Sprites("shell-1"), Order = Before + 1, StartsItself = false, StaysInWorld = true,
        Shape = EmissionShape.Jet(118, 34), Speed = (3.5f, 5.5f), Life = (0.6f, 0.8f), Size = (0.3f, 0.38f * power), Turn = (0, 360), Spin = (-900, 900),
        Gravity = 17, ColorOverLife = FadesOut,
    });
}
