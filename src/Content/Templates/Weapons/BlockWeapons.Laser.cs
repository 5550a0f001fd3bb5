/*
 * Fits a weapon figure with a laser: a beam at the muzzle, two burns at its end and a view that is
 * given them all. The beam and both burns start asleep, so the view's parts must be woken before
 * they show. The view also gets Beams.Chained as a template for further beams.
 */
using Zorvel.Content.Effects;
using Zorvel.Content.Motions;
using Zorvel.Data;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Content.Templates.Weapons;

public static partial class BlockWeapons
{
    /// <summary>How far the booster's beam burns.</summary>
    private const float BoosterBeamLength = 12;

    private static Node Laser(World world, WeaponFigure figure)
    {
        var power = figure.Power;
        var beam = Beams.Build(world, 0.36f * power, Before);
        beam.Node.Add(MouthLight(world, power));
        figure.Muzzle.Add(beam.Node);
        // The ordinary burn grows with power, while the booster's is fixed at 1.1. Each sleeps by
        // itself under a shared end node that stays awake, so one can be shown without the other.
        var (burn, boostBurn) = (Beams.End(world, 0.5f * power).Asleep(), Beams.End(world, 1.1f).Asleep());
        var end = new Node("Beam end") { burn, boostBurn };
        figure.Root.Add(end);
        var view = new LaserViewComponent
        {
            SecondLaserViewTemplate = world.Assets.Template(Beams.Chained), AttackTargetTransform = end, Beam = beam,
            CollisionEffectTransform = burn, BoostEffectTransform = boostBurn,
        };
        var rotation = new SmoothRotation();
        figure.Aim.Add(rotation);
        figure.Root.Add(view);
        figure.Root.Add(AreaFrom(figure.Put("Lens", figure.Drawing["light"].Pivot), BoosterBeamLength, 1.3f));
        return figure.Finish(
            new LaserWeapon { BoosterType = BoosterType.LaserBooster, SmoothRotation = rotation, BoosterTarget = BoosterTargetOf(figure), LaserView = view },
            WeaponMotions.Laser, boosterSeconds: 3);
    }

    /// <summary>
    /// Unlike the muzzle effects of the other guns, this light is not told to wait for a player; it
    /// hangs under the sleeping beam and comes and goes with it.
    /// </summary>
    private static Node MouthLight(World world, float power) => Holding("Mouth light", new ParticleSystem
    {
        Sprites = world.Drawings.Sprites("glow"), Order = Before + 1, Material = Light, Loops = true, Burst = 1, Rate = 24, Speed = 0,
        Life = (0.08f, 0.16f), Size = (0.35f * power, 0.55f * power), Color = Color.Hex("#FF5C86").Fade(0.6f), ColorOverLife = FadesOut,
    });
}
