using System.Numerics;
using Zorvel.Content.Effects;
using Zorvel.Content.Motions;
using Zorvel.Data;
using Zorvel.Gameplay;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Content.Templates.Weapons;

public static partial class BlockWeapons
{
    private const float BladeSpeed = 560;

    private static Node Saw(World world, WeaponFigure figure)
    {
        var blade = figure["blade"];
        var radius = (figure.Drawing.Size.X - figure.Drawing["blade"].Pivot.X) * Screen.Unit;
        blade.Parent!.Add(Whirl(world, radius).At(blade.LocalPosition.X, blade.LocalPosition.Y));
        var blades = new List<(Node, float)> { (blade, BladeSpeed), (figure["Whirl"], BladeSpeed * 1.7f) };
        foreach (var small in new[] { "blade-2", "blade-3" })
        {
            if (figure.Sway.Find(small) is { } found)
                blades.Add((found, -BladeSpeed * 1.6f));
        }

        var sparks = Sparks(world, figure.Power);
        figure.Sway.Add(sparks);
        var bite = new ClipPlayer { Clip = WeaponMotions.Bite };
        var effect = new SawAttackEffectComponent
        {
            Blade = blade, BladeRadius = radius * 0.9f, AttackParticle = sparks.Get<ParticleSystem>(), AttackAnimation = bite,
        };
        var rotation = new BladesRotation { Blades = blades };
        var area = AreaUpTo(CloseRange.Saw, figure, figure.Put("Edge", figure.Drawing["blade"].Pivot), radius * 2.3f);
        area.AttackCollider.Size += new Vector2(radius, 0);
        area.AttackCollider.Offset -= new Vector2(radius / 2, 0);
        figure.Root.Add(bite);
        figure.Root.Add(effect);
        figure.Root.Add(rotation);
        figure.Root.Add(area);
        return figure.Finish(
            new SawWeapon { BoosterType = BoosterType.SawBoost, EffectComponent = effect, BladesRotation = rotation },
            WeaponMotions.Saw, boosterSeconds: 0.9f);
    }

    /// <summary>Streaks of light that run with the teeth.</summary>
    private static Node Whirl(World world, float radius)
    {
        var streaks = world.Drawings["effects/ring-2"].Whole;
        return new Node("Whirl")
        {
            new SpriteView { Sprite = streaks, Order = Before, Material = Light, Color = Color.Hex("#C9DCE8").WithAlpha(0.22f) },
        }.Scaled(radius * 1.7f / (streaks.Size.X * Screen.Unit));
    }

    /// <summary>Fly up from the cut and back over the blade, so that whoever is cut stays in sight.</summary>
    private static Node Sparks(World world, float power) => new("Sparks")
    {
        new ParticleSystem
        {
            Sprites = world.Drawings.Sprites("spark-1"), Order = Before + 3, StartsItself = false, StaysInWorld = true,
            Duration = 0.1f, Rate = 50 * power, Shape = EmissionShape.Jet(125, 45), Speed = (5 * power, 11 * power),
            Life = (0.15f, 0.32f), Size = (0.3f, 0.55f), Drag = 2.5f, Gravity = 18, FacesFlight = true,
            SizeOverLife = new Curve { { 0, 1 }, { 0.6f, 0.8f }, { 1, 0 } },
        },
        Holding("Star", new ParticleSystem
        {
            Sprites = world.Drawings.Sprites("spark-2"), Order = Before + 4, StartsItself = false,
            Duration = 0.1f, Burst = 1, Speed = 0, Life = 0.1f, Size = (0.55f * power, 0.8f * power), Turn = (0, 360),
            SizeOverLife = new Curve { { 0, 0.5f }, { 0.4f, 1 }, { 1, 0.3f } },
        }),
        Holding("Glow", new ParticleSystem
        {
            Sprites = world.Drawings.Sprites("glow"), Order = Before + 2, StartsItself = false,
            Duration = 0.1f, Burst = 1, Speed = 0, Life = 0.14f, Size = 0.35f * power, Color = Color.Hex("#FF9A2E").Fade(0.5f),
            ColorOverLife = FadesOut,
        }),
        Holding("Scrap", new ParticleSystem
        {
            Sprites = world.Drawings.Sprites("goo-drop-1", "goo-drop-2", "paper-2"), Order = Before + 1,
            StartsItself = false, StaysInWorld = true, Duration = 0.1f, Rate = 10 * power, Shape = EmissionShape.Jet(110, 50),
            Speed = (3, 6), Life = (0.4f, 0.7f), Size = (0.3f, 0.5f), Turn = (0, 360), Spin = (-500, 500), Gravity = 16,
            ColorOverLife = FadesOut,
        }),
    };
}
