/*
 * Builds the node templates of the projectiles that boosters throw or fire, and the blow with
 * which the saw ends. Each public method takes the world and returns a new node, in which
 * colliders, looks and particles are both placed in the tree and handed to the projectile
 * component that uses them. Saw and boomerang share Blade, and Hits gives the blades and the shock
 * wave the particles for enemies who are hit. Other code refers to these methods through
 * world.Assets.Template.
 */
using System.Numerics;
using Zorvel.Content.Effects;
using Zorvel.Content.Motions;
using Zorvel.Content.Templates.Weapons;
using Zorvel.Gameplay;
using Zorvel.Gameplay.Abilities.Boosters;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Weapons;
using Zorvel.Services.Effects;

namespace Zorvel.Content.Templates.Boosters;

/// <summary>What boosters throw and fire.</summary>
[Catalog]
public static class BoosterShots
{
    /// <summary>
    /// Where a root has a SortingGroup, this order is the group's, and the orders of the parts
    /// inside count only among themselves.
    /// </summary>
    private const int Order = OrderInLayerConstants.EnemiesEffectsLayer + 100;
    /// <summary>
    /// Sets both the time until the grenade is destroyed and the length of the fuse clip, so that
    /// the two end together.
    /// </summary>
    private const float FuseSeconds = 1.15f;

    public static Node Grenade(World world)
    {
        var pieces = new Pieces(world.Drawings);
        // The trigger for the blast is apart from the small solid collider of radius 0.3 with
        // which the grenade touches things, and has its own child node.
        var blast = new CircleCollider { IsTrigger = true, Radius = 1.2f };
        var look = new SpriteView { Sprite = world.Drawings["effects/grenade"].Whole };
        return new Node
        {
            new SortingGroup { Order = Order },
            new Body { GravityScale = 2.6f, Drag = 0.5f },
            new CircleCollider { Radius = 0.3f, Friction = 0 },
            new PlayerBoosterProjectile
            {
                AttackArea = blast, TimeToDestroy = FuseSeconds, VectorPower = 6, OnBoosterHitBlow = world.Assets.Template(Bullets.Burst),
                BlowAttackRadius = 2.4f, BlowPushPower = 2.4f, BlowPushRadius = 3, Look = look,
            },
            new ClipPlayer { Clip = BoosterMotions.Fuse(FuseSeconds), StartsItself = true },
            Bullets.Trail(world, 0.5f, 0.25f, "#FFB02E", -1),
            new Node("Blast") { blast },
            new Node("Look") { look, new Node("Fuse") { pieces.Embers(40, 0.1f) }.At(0.3f, 0.3f) },
        }.OnLayer(PlayerLayers.Grenade);
    }

    public static Node Saw(World world)
    {
        var (saw, area, cuts) = Blade(world, "thrown-saw", 1.6f, "#FF7A5C");
        // Blade leaves out the body, because the boomerang does without one. Without gravity the
        // saw is not pulled down, and the frozen rotation leaves the turning to the whirling clip.
        saw.Add(new Body { GravityScale = 0, Freeze = Freeze.Rotation });
        saw.Add(new SawBoosterProjectile
        {
            AttackArea = area, EffectComponent = cuts, VectorPower = 8, OnBoosterHitBlow = world.Assets.Template(SawBlow),
        });
        return saw;
    }

    /// <summary>
    /// Gets no Body here, unlike the saw, so nothing in this template gives it physical velocity.
    /// </summary>
    public static Node Boomerang(World world)
    {
        var (boomerang, area, cuts) = Blade(world, "thrown-boomerang", 1.15f, "#8CE65A");
        boomerang.Add(new BoomerangBoosterProjectile { AttackArea = area, EffectComponent = cuts });
        return boomerang;
    }

    public static Node ShockWave(World world)
    {
        var pieces = new Pieces(world.Drawings);
        var area = new BoxCollider { IsTrigger = true, Size = new(1, 2) };
        var trail = Bullets.Trail(world, 1, 0.3f, "#3A8DFF", -1);
        // The same two sprites hang under Middle and go to the view component as its
        // ElectroRenderers, so a frame that is added here needs its own node below as well.
        SpriteView[] frames = [Frame(1), Frame(2)];
        var middle = new Node("Middle") { trail, new Node("Strong") { frames[0] }, new Node("Wide") { frames[1] } };
        // Two calls are needed, as a node can hang in only one place. Only the lower tip gets the
        // road marker that leaves scorches.
        var (top, bottom) = (Tip(), Tip());
        bottom.Add(new RoadMarker { Mark = EffectName.BoosterScorch, Spacing = 0.8f, Below = -1 });
        var view = new ShockerBoosterViewComponent { TopTip = top, BottomTip = bottom, Middle = middle, Trail = trail, ElectroRenderers = frames };
        var wave = new Node
        {
            new SortingGroup { Order = Order }, area, view, new ClipPlayer { Clip = BoosterMotions.Crackling, StartsItself = true }, middle, top, bottom,
        };
        // Added after the wave exists, because Hits hangs its particle nodes and its effect
        // component on that root.
        wave.Add(new ShockerBoosterProjectile
        {
            AttackArea = area, EffectComponent = Hits(wave, pieces.Bang(1.3f, "bolt-3", 0.3f), pieces.Ring(0.9f, "ring-2").Tinted("#8CF3FF")),
            TimeToDestroy = 1.1f, ScaleDuration = 0.5f, ViewComponent = view,
        });
        return wave;

        SpriteView Frame(int number) => new() { Sprite = world.Drawings[$"boosters/shock-wave-{number}"].Whole, Size = new(2.6f, 2), Order = 1 };

        Node Tip() => new("Tip") { pieces.Sparks(0, 7, 0.9f).Painted("#7FE3FF").Trailing(4).Endless() };
    }

    public static Node PlasmaShell(World world)
    {
        var drawing = world.Drawings["boosters/plasma-shell"];
        var look = Figure.Build(drawing, drawing["body"].Pivot).Scaled(1.4f);
        look.Add(new ClipPlayer { Clip = BoosterMotions.Flickering, StartsItself = true });
        // Turns only the look: the root's body has its rotation frozen, so that the collider and
        // the drops do not turn with the flight.
        look.Add(new FacesFlight());
        var area = new CircleCollider { IsTrigger = true, Radius = 0.4f };
        var drops = new Pieces(world.Drawings).Drops(0, 2, 0.7f, Bits.Plasma).Trailing(3).Endless();
        return new Node
        {
            new SortingGroup { Order = Order },
            new Body { GravityScale = 1.1f, Drag = 1.2f, Freeze = Freeze.Rotation },
            area,
            new PlasmaGunBoosterProjectile { AttackArea = area, VectorPower = 14, TimeToDestroy = 4, ViewObject = look, TrailParticles = drops },
            Bullets.Trail(world, 0.9f, 0.25f, "#E46BFF", -1),
            look,
            new Node("Drops") { drops },
        };
    }

    /// <summary>
    /// Has no SortingGroup, so sprite and trail carry the full order themselves: the trail takes
    /// Order - 1 to lie just behind the bullet, where the grouped projectiles pass a plain -1.
    /// </summary>
    public static Node MachineGunShell(World world) => new()
    {
        new Body { GravityScale = 0, Freeze = Freeze.Rotation },
        new BoxCollider { IsTrigger = true, Size = new(0.6f, 0.2f) },
        new MachineGunBoosterBullet
        {
            LifeTime = 0.8f, OnBulletHitBlow = world.Assets.Template(Bullets.Burst), OnBulletHitEnemyEffectName = EffectName.GunBoosterHead,
            OnBulletHitGroundEffectBottomName = EffectName.GunBoosterExplosionHole, OnBulletHitGroundEffectUpperName = EffectName.GunBoosterGround,
        },
        Bullets.Trail(world, 0.8f, 0.16f, "#FF7A2E", Order - 1),
        new Node("Look") { new SpriteView { Sprite = world.Drawings["effects/bullet"].Whole, Order = Order } }.Scaled(1.2f),
    };

    /// <summary>The blade shatters.</summary>
    public static Node SawBlow(World world)
    {
        var pieces = new Pieces(world.Drawings);
        // Starts from the common burst and adds to it. The group makes the added pieces sort
        // together with the rest of the blow.
        var blow = Bullets.Burst(world);
        blow.Add(new SortingGroup());
        foreach (var piece in new[] { pieces.Bang(0.9f, "boom-2"), pieces.Ring(1.6f), pieces.Sparks(16, 14, 1.2f), pieces.Scrap(9, 11) })
            blow.Add(new Node("Piece") { piece });
        return blow;
    }

    /// <summary>
    /// Builds what the thrown blades have in common, and returns the parts that the caller must
    /// pass to its own projectile component. The drawing needs a part named "blade", whose pivot
    /// becomes the centre of the spin.
    /// </summary>
    private static (Node Root, Collider Area, WeaponAttackEffectComponent Cuts) Blade(World world, string drawing, float size, string color)
    {
        var pieces = new Pieces(world.Drawings);
        var picture = world.Drawings["boosters/" + drawing];
        var figure = Figure.Build(picture, picture["blade"].Pivot).Scaled(size);
        // Whirling plays on the figure and Swelling on the root, so that the spin does not turn
        // the trail and the sparks, while the swelling reaches all that hangs below the root.
        figure.Add(new ClipPlayer { Clip = BoosterMotions.Whirling, StartsItself = true });
        var area = new CircleCollider { IsTrigger = true, Radius = 0.6f };
        var root = new Node
        {
            new SortingGroup { Order = Order },
            area,
            new ClipPlayer { Clip = BoosterMotions.Swelling, StartsItself = true },
            new RoadMarker { Mark = EffectName.BoosterScratch, Spacing = 1, Below = 0 },
            Bullets.Trail(world, 1.5f, 0.28f, color, -1),
            new Node("Look") { figure },
            new Node("Sparks") { pieces.Sparks(0, 6, 0.8f).Trailing(3).Endless() },
        };
        return (root, area, Hits(root, pieces.Bang(2, "spark-2", 0.2f), pieces.Ring(0.9f, "ring-2").Tinted(color)));
    }

    /// <summary>Each of the two is seen once on every enemy who is hit.</summary>
    private static JetAttackEffectComponent Hits(Node root, ParticleSystem trace, ParticleSystem shine)
    {
        // Neither piece may start with the projectile, as both wait for a hit. Staying in the
        // world keeps particles that are already out from being carried along by the moving root.
        foreach (var piece in new[] { trace, shine })
        {
            (piece.StartsItself, piece.StaysInWorld) = (false, true);
            root.Add(new Node("Hit") { piece });
        }
        // A SeenPart of 1 stands for the full share of hits. The effect is added to the root and
        // also returned, since the projectile needs it as its EffectComponent.
        var effect = new JetAttackEffectComponent { SeenPart = 1, Trace = trace, Shine = shine };
        root.Add(effect);
        return effect;
    }

    /// <summary>Turns its node to where the body above it flies.</summary>
    private sealed class FacesFlight : Component, IUpdate
    {
        public void Update()
        {
            // A zero velocity has no direction, so the node then keeps the rotation it had. A body
            // must exist on the node or above it; PlasmaShell puts one on the root.
            if (Node.GetInParents<Body>()!.Velocity is var velocity && velocity != Vector2.Zero)
                Node.Rotation = Angles.Of(velocity);
        }
    }
}
