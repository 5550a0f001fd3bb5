using Zorvel.Content.Effects;
using Zorvel.Content.Motions;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Weapons;
using Zorvel.Services.Effects;

namespace Zorvel.Content.Templates.Weapons;

/// <summary>What the launchers fire.</summary>
[Catalog]
public static class Rockets
{
    private const int Order = OrderInLayerConstants.FrontRoadEffect;

    /// <summary>One out of the rack of a launcher's drawing.</summary>
    public static Node Of(World world, string launcher)
    {
        var drawing = world.Drawings[launcher];
        var look = Figure.Build(drawing, drawing["missile-2"].Pivot, Order, static part => part.Name == "missile-2");
        var flame = world.Drawings["effects/rocket-shot"]["flame"].Sprites[0].Sprite;
        look.Add(new Node("flame") { new SpriteView { Sprite = flame, Order = -1 } }.At(-0.42f, 0).Scaled(0.8f));
        return Build(world, look, tail: 0.8f, EffectName.RocketGroundHit, EffectName.RocketAirHit);
    }

    /// <summary>The booster's.</summary>
    public static Node Large(World world) =>
        Build(world, Look(world, "weapons/rocket-big", 0.62f), tail: 1.05f, EffectName.RocketBoosterGroundHit, EffectName.RocketAirHit);

    /// <summary>Hops out of a blast.</summary>
    public static Node Small(World world) =>
        Build(world, Look(world, "weapons/rocket-small", 0.75f), tail: 0.5f, EffectName.RocketFragmentGroundHit, EffectName.RocketFragmentAirHit);

    private static Node Look(World world, string name, float size) =>
        Figure.Build(world.Drawings[name], world.Drawings[name]["body"].Pivot, Order).Scaled(size);

    /// <param name="tail">From its middle to the end of its flame.</param>
    private static Node Build(World world, Node look, float tail, EffectName onGround, EffectName inAir)
    {
        look.Add(new ClipPlayer { Clip = WeaponMotions.Exhaust, StartsItself = true });
        var smoke = new ParticleSystem
        {
            Sprites = world.Drawings.Sprites("smoke-2", "smoke-3"), Order = Order - 1, Loops = true, StaysInWorld = true,
            RatePerUnit = 3.4f / tail, Speed = (0.1f, 0.5f), Life = (0.3f, 0.5f), Size = (0.45f * tail, 0.7f * tail), Turn = (0, 360),
            Material = new Material { Fill = 0.8f }, SizeOverLife = new Curve { { 0, 0.5f }, { 0.25f, 1 }, { 1, 0 } },
            ColorOverLife = new Gradient { { 0, "#FFB02E" }, { 0.2f, "#FFFFFF" }, { 1, "#FFFFFF" } },
        };
        return new Node
        {
            new RocketBullet { Content = look, FlyParticles = [smoke], OnHitGroundEffectName = onGround, OnBlowEffectName = inAir },
            look,
            new Node("Smoke") { smoke }.At(-tail, 0),
        };
    }
}
