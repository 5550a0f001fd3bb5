using System.Numerics;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Weapons;
using Zorvel.Services.Effects;

namespace Zorvel.Content.Templates.Weapons;

/// <summary>What the guns fire.</summary>
[Catalog]
public static class Bullets
{
    private const int Order = OrderInLayerConstants.FrontRoadEffect;

    /// <summary>The hero's.</summary>
    public static Node Pellet(World world)
    {
        var trail = Trail(world, 0.16f, 0.12f, "#FFE27A");
        return Build(world, "effects/pellet", 0.6f, trail, new PlayerBullet
        {
            TrailRenderer = trail, LifeTime = 0.8f, OnBulletHitGroundEffectBottomName = EffectName.RoadBulletHole,
        });
    }

    public static Node MachineGun(World world) => MachineGunBullet(world, 0.5f, "#FFC531");

    public static Node MachineGun2(World world) => MachineGunBullet(world, 0.58f, "#FFB02E");

    public static Node MachineGun3(World world) => MachineGunBullet(world, 0.68f, "#FF7A2E");

    private static Node MachineGunBullet(World world, float size, string color) => Build(
        world, "effects/bullet", size, Trail(world, size * 0.5f, 0.1f, color),
        new Bullet { LifeTime = 0.7f, OnBulletHitGroundEffectBottomName = EffectName.RoadBulletHole });

    private static Node Build(World world, string drawing, float size, TrailView trail, BaseBullet bullet) => new()
    {
        new Body { GravityScale = 0, Freeze = Freeze.Rotation },
        new BoxCollider { IsTrigger = true, Size = new Vector2(0.5f, 0.16f) },
        bullet,
        trail,
        new Node("Look") { new SpriteView { Sprite = world.Drawings[drawing].Whole, Order = Order } }.Scaled(size),
    };

    private static TrailView Trail(World world, float width, float seconds, string color) => new()
    {
        Sprite = world.Drawings["effects/glow"].Whole, Order = Order - 1, Width = width, Life = seconds, Material = new Material { Additive = true },
        ColorAlong = new Gradient { { 0, color }, { 1, color + "00" } },
    };
}
