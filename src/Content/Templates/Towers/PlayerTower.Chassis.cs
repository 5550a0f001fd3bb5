using System.Numerics;
using Zorvel.Content.Effects;
using Zorvel.Content.Motions;
using Zorvel.Content.Scenery;
using Zorvel.Gameplay;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Towers;
using Zorvel.Services.Effects;

namespace Zorvel.Content.Templates.Towers;

public static partial class PlayerTower
{
    private const float WheelDiameter = 0.82f;
    private const float CameraLead = 0.4f;

    /// <summary>The tower's own place lies a little above the road, under the middle of the blocks.</summary>
    private static readonly Vector2 ChassisOrigin = new(125, 210);

    /// <summary>They stand in the shade of the carriage.</summary>
    private static readonly Color FarWheel = Color.Hex("#6F6698");
    private static readonly Gradient Fading = Fades.After(0.5f);

    /// <summary>The carriage on its wheels, without blocks or hero.</summary>
    public static Node Chassis(World world)
    {
        var drawing = world.Drawings["tower/chassis"];
        var farWheels = Wheels(world, drawing, "wheels-far", new Material { Fill = 0.28f }, FarWheel);
        var nearWheels = Wheels(world, drawing, "wheels");
        var near = new Node("Wheels") { new SortingGroup(), nearWheels };
        var carriage = Carriage(world, drawing, farWheels);

        var deck = new Node("Deck").At(0, PlaceOf(drawing.Point("deck")).Y);
        var heroPlace = new Node("Hero place").At(0, deck.LocalPosition.Y);
        var shadow = new SpriteView { Sprite = world.Drawings["effects/shadow"].Whole };
        var collider = new BoxCollider { Size = new Vector2(2.3f, 1), Offset = new Vector2(0, 0.45f), Friction = 0 };
        var animator = new PlayerAnimator();
        var (crash, burst) = (Crash(world), Burst(world));
        var tent = new Node("Tent") { new SortingGroup(), new SpriteView() }.At(PlaceOf(new Vector2(3, 110)));
        return new Node
        {
            new Body { Mass = 500, Drag = 4.5f, GravityScale = 0, Freeze = Freeze.Y | Freeze.Rotation },
            collider,
            new Tower
            {
                BlocksStartPoint = deck, PlayerParentTransform = heroPlace, Collider = collider, TowerAnimator = animator,
            },
            new TowerViewComponent
            {
                Wheels = near.Get<SortingGroup>()!, Chassis = carriage.Get<SortingGroup>()!, Shadow = shadow,
            },
            new TowerMover { XOffset = CameraLead },
            Skin(carriage, tent, nearWheels.Concat(farWheels)),
            new PlayerTentViewComponent { TentSortingGroup = tent.Need<SortingGroup>() },
            new TowerBlocks(),
            new TowerBlocksFalling(),
            new TowerEffectsComponent(),
            new TowerCollapse { Dust = crash, Burst = burst.Need<EffectPlayer>(), Wheels = nearWheels, WheelDiameter = WheelDiameter },
            new PortalHandleComponent { Portal = world.Assets.Template(Portal) },
            new WheelsRotation { Wheels = [.. nearWheels, .. farWheels], Diameter = WheelDiameter },
            animator,
            new Animator { Controller = CarriageMotions.Controller },
            new Node("Shadow") { shadow }.At(0, -0.1f),
            Dust(world).At(-1.1f, -0.05f),
            carriage, tent, near, deck, heroPlace,
            new Node("Crash") { crash }, burst.At(0, 0.6f),
        }.OnLayer(PlayerLayers.PlayerTower);
    }

    private static Node Carriage(World world, Drawing drawing, List<Node> farWheels)
    {
        var carriage = Figure.Build(drawing, ChassisOrigin);
        carriage.Name = "Carriage";
        carriage.Find("head")!.Add(new Swinging(1.6f, 0.9f));
        carriage.Find("pipes")!.Add(PipeSmoke(world).At(0.08f, 0.82f));
        carriage.Add(farWheels);
        carriage.Add(new Node("Charm") { new SpriteView(), new Swinging(9, 1.7f) }.At(PlaceOf(new Vector2(-30, 118))));
        carriage.Add(new Node("Rack") { new SpriteView { Sprite = world.Drawings["tower/rack"].Whole, Order = -1 } }.At(PlaceOf(new Vector2(-11, 134))));
        return carriage;
    }

    /// <summary>The chassis brings the looks of the first two pieces; the others show nothing until a skin comes.</summary>
    private static SkinComponent Skin(Node carriage, Node tent, IEnumerable<Node> wheels)
    {
        Node[] pieces = [carriage.Find("board")!, carriage.Find("head")!, carriage.Find("Charm")!, tent, .. wheels.Select(static wheel => wheel.Find("Hub")!)];
        return new SkinComponent { SpriteRenderers = [.. pieces.Select(static piece => piece.Need<SpriteView>())] };
    }

    private static Node Burst(World world)
    {
        var burst = Effect.Of(world, static p =>
            [p.Bang(1.15f), p.Ring(2.4f), p.Splinters(12, 11), p.Scrap(10, 12, 1.1f), p.Debris(5, 9, 0.8f, Bits.Stars), p.Smoke(9, 0.9f, 1.2f), p.Dust(8, 3, 0.8f)]);
        burst.Need<SortingGroup>().Order = OrderInLayerConstants.EnemiesEffectsLayer;
        return burst;
    }

    /// <summary>A point of the carriage's drawing.</summary>
    private static Vector2 PlaceOf(Vector2 point) => new Vector2(point.X - ChassisOrigin.X, ChassisOrigin.Y - point.Y) * Screen.Unit;

    private static List<Node> Wheels(World world, Drawing chassis, string place, Material? material = null, Color? color = null)
    {
        return [.. chassis.Points(place).Select((center, number) => Wheel().At(PlaceOf(center)).Turned(number * 17))];

        Node Wheel() => new("Wheel") { Look(world.Drawings["tower/wheel"].Whole), new Node("Hub") { Look(null) } };

        SpriteView Look(Sprite? sprite) =>
            new() { Sprite = sprite, Material = material, Color = color ?? Color.White, Order = material == null ? 0 : -1 };
    }

    private static Node PipeSmoke(World world) => new("Smoke")
    {
        new ParticleSystem
        {
            Sprites = world.Drawings.Sprites(Bits.Smoke),
            Loops = true, Rate = 1.6f, StaysInWorld = true, Order = -1,
            Shape = EmissionShape.Jet(100, 20), Speed = (0.5f, 0.8f), Life = (1.3f, 1.9f), Size = (0.3f, 0.45f), Turn = (-20, 20),
            Gravity = -0.4f, SizeOverLife = new Curve { { 0, 0.3f }, { 0.3f, 1 }, { 1, 1.5f } }, ColorOverLife = Fading,
        },
    };

    private static Node Dust(World world) => new("Dust")
    {
        new ParticleSystem
        {
            Sprites = world.Drawings.Sprites(Bits.Dust),
            Loops = true, RatePerUnit = 2.5f, StaysInWorld = true,
            Shape = EmissionShape.Jet(140, 50), Speed = (0.3f, 0.9f), Life = (0.5f, 0.9f), Size = (0.3f, 0.5f), Drag = 2,
            SizeOverLife = new Curve { { 0, 0.4f }, { 0.4f, 1 }, { 1, 1.2f } }, ColorOverLife = Fading,
        },
    };

    private static ParticleSystem Crash(World world) => new()
    {
        Sprites = world.Drawings.Sprites(Bits.Dust),
        StartsItself = false, StaysInWorld = true, Order = 1, Shape = EmissionShape.Disc(0.6f),
        Speed = (0.6f, 2), Life = (0.35f, 0.7f), Size = (0.6f, 1), Drag = 2.5f, Gravity = -0.8f, Turn = (-40, 40),
        SizeOverLife = new Curve { { 0, 0.4f }, { 0.3f, 1 }, { 1, 1.2f } }, ColorOverLife = Fading,
    };
}
