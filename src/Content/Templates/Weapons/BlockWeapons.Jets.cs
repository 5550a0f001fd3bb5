using Zorvel.Gameplay.Weapons;

namespace Zorvel.Content.Templates.Weapons;

public static partial class BlockWeapons
{
    /// <summary>Where a jet hits many, their lights run together, and more of them would not be seen.</summary>
    private const int MostShines = 22;

    /// <summary>Fits a weapon with a jet that hurts along its whole length.</summary>
    /// <param name="mouthColor">In which the mouth glows meanwhile.</param>
    private static void AddJet(World world, WeaponFigure figure, IReadOnlyList<Node> jet, float length, float height, string mouthColor)
    {
        figure.Muzzle.Add(jet);
        figure.Root.Add(AreaFrom(figure.Muzzle, length, height));
        figure.Root.Add(new FlameThrowerEffects { MainFlameEffect = [.. jet.Select(static part => part.Need<ParticleSystem>())] });
        figure.Root.Add(new FlameThrowerSpriteEffects { HotSpriteRenderer = HotMouth(world, figure, mouthColor) });
    }

    /// <summary>What is seen on those whom it hurts.</summary>
    private static JetAttackEffectComponent JetHits(WeaponFigure figure, float seenPart, Node trace, Node shine)
    {
        var effect = new JetAttackEffectComponent { SeenPart = seenPart, Trace = trace.Need<ParticleSystem>(), Shine = shine.Need<ParticleSystem>() };
        figure.Root.Add(trace);
        figure.Root.Add(shine);
        figure.Root.Add(effect);
        return effect;
    }

    /// <summary>A glow at the mouth that fades in and out with the jet.</summary>
    private static SpriteView HotMouth(World world, WeaponFigure figure, string color)
    {
        var glow = new SpriteView
        {
            Sprite = world.Drawings["effects/glow"].Whole, Order = Before + 6, Material = Light, Color = Color.Hex(color).WithAlpha(0),
        };
        figure.Muzzle.Add(new Node("Hot mouth") { glow }.At(-0.15f, 0).Scaled(0.6f));
        return glow;
    }
}
