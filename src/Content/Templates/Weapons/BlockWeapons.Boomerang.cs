/*
 * Fits a weapon figure with what a boomerang needs: a streak behind the blade, a burst where it
 * strikes, a bite clip and an area that hurts. The streak and the burst are built with
 * StartsItself off, so each is also handed to a component that can play it: the streak to
 * ParticlePlayerFromAnimator, the burst to the attack effect. Finish comes last, once the parts
 * hang on the figure.
 */
using Zorvel.Content.Effects;
using Zorvel.Content.Motions;
using Zorvel.Data;
using Zorvel.Gameplay;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Content.Templates.Weapons;

public static partial class BlockWeapons
{
    private static Node Boomerang(World world, WeaponFigure figure)
    {
        var (blade, power) = (figure["blade"], figure.Power);
        // The rings have no speed of their own, stay in the world and are emitted per unit instead
        // of per second, so they trace the path of the blade.
        var streak = Holding("Streak", new ParticleSystem
        {
            Sprites = world.Drawings.Sprites("ring-2"), Order = Behind, Material = Light, StartsItself = false, StaysInWorld = true,
            Duration = 0.5f, RatePerUnit = 4, Speed = 0, Life = 0.2f, Size = 0.55f, Turn = (0, 360), Spin = -900,
            Color = Color.Hex("#FFF3B0").WithAlpha(0.22f * power), ColorOverLife = FadesOut,
        });
        blade.Add(streak);
        var knocks = Knocks(world, power);
        var bite = new ClipPlayer { Clip = WeaponMotions.Bite };
        // Get finds the star system that sits directly on the Knocks node; the Knock child under
        // it is not passed separately. The same effect object must go both on the root and into
        // the weapon below.
        var effect = new BoomerangAttackEffectComponent { Blade = blade, AttackParticle = knocks.Get<ParticleSystem>(), AttackAnimation = bite };
        figure.Root.Add(knocks);
        figure.Root.Add(bite);
        figure.Root.Add(effect);
        figure.Root.Add(new ParticlePlayerFromAnimator { Particles = [streak.Get<ParticleSystem>()!] });
        figure.Root.Add(AreaUpTo(CloseRange.Boomerang, figure, figure.Put("Reach", figure.Drawing["arm"].Pivot), 1.3f));
        return figure.Finish(
            new BoomerangWeapon { BoosterType = BoosterType.BoomerangBooster, EffectComponent = effect },
            WeaponMotions.Boomerang, boosterSeconds: 1.1f, sway: 12);
    }

    /// <summary>A white knock, and the stars that it strikes out of a head.</summary>
    private static Node Knocks(World world, float power) => new("Knocks")
    {
        new ParticleSystem
        {
            // Power raises only the upper end of the burst: at power 1 it is 1 to 2 stars, at
            // power 1.5 it is 1 to 3.
            Sprites = world.Drawings.Sprites(Bits.Stars), Order = Before + 3, StartsItself = false, StaysInWorld = true,
            Duration = 0.16f, Burst = (1, 2 * power), Shape = EmissionShape.Jet(70, 120), Speed = (3, 6), Life = (0.3f, 0.5f),
            Size = (0.4f, 0.65f), Turn = (0, 360), Spin = (-500, 500), Gravity = 14, ColorOverLife = FadesOut,
        },
        Holding("Knock", new ParticleSystem
        {
            Sprites = world.Drawings.Sprites("spark-2"), Order = Before + 4, StartsItself = false, Duration = 0.1f, Burst = 1, Speed = 0,
            Life = 0.12f, Size = (1.1f * power, 1.5f * power), Turn = (0, 360), Material = new Material { Fill = 0.7f },
            SizeOverLife = new Curve { { 0, 0.5f }, { 0.3f, 1 }, { 1, 0.2f } },
        }),
    };
}
