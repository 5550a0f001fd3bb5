using System.Numerics;
using Zorvel.Content.Effects;
using Zorvel.Content.Motions;
using Zorvel.Data;
using Zorvel.Gameplay;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Content.Templates.Weapons;

public static partial class BlockWeapons
{
    private static readonly Color Electric = Color.Hex("#8CF3FF");

    private static Node Shocker(World world, WeaponFigure figure)
    {
        var power = figure.Power;
        var gap = figure.Put("Gap", figure.Drawing["arc"].Pivot);
        var light = Holding("Light", new ParticleSystem
        {
            Sprites = world.Drawings.Sprites("glow"), Order = Before, Material = Light, Loops = true, Rate = 14,
            Speed = 0, Life = (0.1f, 0.25f), Size = (0.35f * power, 0.6f * power), Color = Electric.Fade(0.5f), ColorOverLife = FadesOut,
        });
        gap.Add(light);
        var sparks = Holding("Sparks", new ParticleSystem
        {
            Sprites = world.Drawings.Sprites("spark-3", "spark-1"), Order = Before + 4, StartsItself = false,
            StaysInWorld = true, Speed = (2, 6 * power), Life = (0.12f, 0.3f), Size = (0.3f, 0.6f), Material = new Material { Fill = 0.9f },
            Color = Color.Hex("#C8F8FF"), Drag = 4, Gravity = 6, FacesFlight = true, SizeOverLife = new Curve { { 0, 1 }, { 1, 0 } },
        });
        var shine = Holding("Shine", new ParticleSystem
        {
            Sprites = world.Drawings.Sprites("glow"), Order = Before + 2, StartsItself = false,
            StaysInWorld = true, Speed = 0, Life = 0.12f, Size = (0.4f * power, 0.55f * power), Color = Electric.Fade(0.5f),
            ColorOverLife = FadesOut,
        });
        gap.Add(sparks);
        gap.Add(shine);
        var effect = new ShockerAttackEffectComponent
        {
            From = gap, Sparks = sparks.Get<ParticleSystem>()!, Shine = shine.Get<ParticleSystem>()!,
            Bolts = [.. Enumerable.Range(0, figure.Evolution + 1).Select(number => Bolt(world, figure, number))],
            Thickness = power,
        };
        figure.Root.Add(effect);
        figure.Root.Add(AreaUpTo(CloseRange.Shocker + 0.15f * (power - 1), figure, figure.Put("Reach", figure.Drawing["body"].Pivot + new Vector2(60, 0)), 1.5f));
        return figure.Finish(
            new ShockerWeapon { BoosterType = BoosterType.ShockerBooster, EffectComponent = effect },
            WeaponMotions.Shocker, boosterSeconds: 1, sway: 5);
    }

    private static SpriteView Bolt(World world, WeaponFigure figure, int number)
    {
        var bolt = new SpriteView
        {
            Sprite = world.Drawings[$"effects/bolt-{number % 2 + 1}"].Whole, Order = Before + 3, Enabled = false,
        };
        figure.Root.Add(new Node("Bolt") { bolt });
        return bolt;
    }
}
