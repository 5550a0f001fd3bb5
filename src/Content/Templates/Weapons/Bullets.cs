using System.Globalization;
using System.Numerics;
using Zorvel.Content.Effects;
using Zorvel.Content.Motions;
using Zorvel.Gameplay;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Weapons;
using Zorvel.Services.Effects;

namespace Zorvel.Content.Templates.Weapons;

/// <summary>What the guns fire.</summary>
[Catalog]
public static class Bullets
{
    private const int Order = OrderInLayerConstants.FrontRoadEffect;

    /// <summary>Of the machine gun's evolutions.</summary>
    private static readonly (float Size, string Color)[] Tracers =
        [(0.5f, "#FFC531"), (0.58f, "#FFB02E"), (0.68f, "#FF7A2E"), (0.74f, "#FF4A2E"), (0.8f, "#FF7AC8")];

    /// <summary>The hero's.</summary>
    public static Node Pellet(World world)
    {
        var trail = Trail(world, 0.16f, 0.12f, "#FFE27A");
        return Build(world, "effects/pellet", 0.6f, trail, new PlayerBullet
        {
            TrailRenderer = trail, LifeTime = 0.8f, OnBulletHitGroundEffectBottomName = EffectName.RoadBulletHole,
        });
    }

    /// <param name="evolution">Its number, from 1.</param>
    public static Node MachineGun(World world, string evolution)
    {
        var (size, color) = Tracers[int.Parse(evolution, CultureInfo.InvariantCulture) - 1];
        return Build(
            world, "effects/bullet", size, Trail(world, size * 0.5f, 0.1f, color),
            new Bullet { LifeTime = 0.7f, OnBulletHitGroundEffectBottomName = EffectName.RoadBulletHole });
    }

    /// <summary>Heavy enough to come down on the road in the end.</summary>
    public static Node PlasmaBall(World world)
    {
        var view = new Node("Look")
        {
            Trail(world, 0.9f, 0.22f, "#C04BFF"),
            new Node("Ball") { new SpriteView { Sprite = world.Drawings["effects/plasma-shot-1"].Whole, Order = Order } }.At(-0.3f, 0).Scaled(0.85f),
            new ClipPlayer { Clip = WeaponMotions.Wobble, StartsItself = true },
        };
        var drops = new ParticleSystem
        {
            Sprites = world.Drawings.Sprites("plasma-3"), Order = Order - 1, Loops = true, StaysInWorld = true, Rate = 30,
            Shape = EmissionShape.Disc(0.2f), Speed = (0.3f, 1), Life = (0.2f, 0.45f), Size = (0.2f, 0.4f), Gravity = 4,
            SizeOverLife = new Curve { { 0, 1 }, { 1, 0 } },
        };
        return new Node
        {
            new Body { GravityScale = 0.12f, Freeze = Freeze.Rotation },
            new CircleCollider { IsTrigger = true, Radius = 0.25f },
            new PlasmaBullet
            {
                View = view, TrailParticles = [drops], OnBulletHitBlow = world.Assets.Template(Burst), LifeTime = 1.6f,
                OnBulletHitEnemyEffectName = EffectName.PlasmaEnemyHit, OnBulletHitGroundEffectUpperName = EffectName.PlasmaRoadHit,
                OnBulletHitGroundEffectBottomName = EffectName.PlasmaExplosionHole,
            },
            drops, view,
        };
    }

    /// <summary>The unseen hit all around a shot that bursts.</summary>
    public static Node Burst(World world)
    {
        var (attack, push) = (new CircleCollider { IsTrigger = true }, new CircleCollider { IsTrigger = true });
        var force = new AreaForce { Layers = PlayerLayers.EnemyFilter.Layers };
        return new Node
        {
            attack,
            new Blow { AttackCollider = attack, PushCollider = push, PushEffector = force },
            new Node("Push") { push, force }.Asleep(),
        };
    }

    private static Node Build(World world, string drawing, float size, TrailView trail, BaseBullet bullet) => new()
    {
        new Body { GravityScale = 0, Freeze = Freeze.Rotation },
        new BoxCollider { IsTrigger = true, Size = new Vector2(0.5f, 0.16f) },
        bullet,
        trail,
        new Node("Look") { new SpriteView { Sprite = world.Drawings[drawing].Whole, Order = Order } }.Scaled(size),
    };

    /// <summary>A streak of light behind something that flies.</summary>
    internal static TrailView Trail(World world, float width, float seconds, string color, int order = Order - 1) => new()
    {
        Sprite = world.Drawings["effects/glow"].Whole, Order = order, Width = width, Life = seconds, Material = new Material { Additive = true },
        ColorAlong = new Gradient { { 0, color }, { 1, color + "00" } },
    };
}
