using System.Numerics;
using Zorvel.Content.Effects;
using Zorvel.Content.Motions;
using Zorvel.Content.Scenery;
using Zorvel.Content.Templates.Boosters;
using Zorvel.Content.Templates.Weapons;
using Zorvel.Content.Ui;
using Zorvel.Data;
using Zorvel.Gameplay;
using Zorvel.Gameplay.Abilities.Boosters;
using Zorvel.Gameplay.Abilities.Buffs;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Towers;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Content.Templates.Towers;

public static partial class PlayerTower
{
    private const float HeroHeight = 1.85f;

    /// <summary>He is drawn with his barrels a little raised.</summary>
    private const float DrawnAim = 6;

    private const float ThrowAngle = 46;
    private const float HeroAimPart = 0.15f;

    /// <summary>From the shoulder along the level barrels.</summary>
    private static readonly Vector2 Muzzle = new(1.2f, 0.02f);

    /// <summary>The hero with his gun, standing on his node.</summary>
    public static Node Hero(World world)
    {
        var figure = Figure.Build(world.Drawings["equipment/hero-bare"], "feet");
        figure.Name = "Figure";
        var parts = Dressable(world, figure);
        var animator = new PlayerAnimator();
        var weapon = Arm(world, figure, animator);
        var (sparks, flash) = BlockWeapons.BulletHits(world, 0.9f);
        var head = new Node("Top").At(0, HeroHeight);
        var leap = new Node("Leap") { figure };
        var healing = HealEffect.Build(world);
        var bar = HealthBars.BuildWithCounter(world, HealthBars.Crew, healing, isHigh: true);
        var collider = new BoxCollider { Size = new Vector2(0.9f, 1.7f), Offset = new Vector2(0, 0.85f), Friction = 0 };
        var sweat = Sweat(world);
        var overhead = new Node("Overhead") { bar.Node.At(0, HeroHeight + 0.3f) };
        var hand = new Node("Throw").At(0.4f, 1.3f).Turned(ThrowAngle);
        return new Node
        {
            collider,
            new PlayerOnTower
            {
                PlayerWeapon = weapon, TopPos = head, DeathSoundType = SoundType.CharacterDeath, PlayAdditionalDeathSound = false,
            },
            new HealthComponent(),
            new EntityDamageComponent(),
            new InvulnerabilityHandler(),
            healing,
            new DamageColliderComponent { DamageCollider = collider },
            new HealthableView { Content = figure, HealthBar = bar },
            new SortingGroupComponent { SortingGroup = figure.Get<SortingGroup>() },
            weapon,
            new PlayerBoosterComponent
            {
                ReturnTime = 0.7f, BoosterAnimator = animator, BoosterTemplate = world.Assets.Template(BoosterShots.Grenade), SpawnBoosterPoint = hand,
                PlayerCollider2D = collider,
            },
            new BuffHolder(),
            new PlayerSkins { Parts = parts, Muzzle = weapon.BulletSpawnPos, Overhead = overhead },
            new GunShotEffects { HitSparks = sparks.Get<ParticleSystem>(), HitFlash = flash.Get<ParticleSystem>() },
            animator,
            new Animator { Controller = HeroReactions.Controller },
            new PortalLeap { Leaper = leap },
            new LostHat { Hat = parts["hat"] },
            new Sweating { Drops = sweat },
            leap, head, hand, sparks, flash,
            new Node("Sweat") { sweat }.At(0, HeroHeight * 0.95f),
            overhead,
            LessonLayout.Aiming(world),
        }.OnLayer(PlayerLayers.PlayerTower).Tagged(PlayerTags.Player);
    }

    private static PlayerWeapon Arm(World world, Node figure, PlayerAnimator animator)
    {
        var aim = TakeGun(figure);
        var muzzle = new Node("Muzzle") { MuzzleFlash(world) }.At(Muzzle);
        var (area, rotation) = (AimArea(world), new SmoothRotation { RotateSpeedToHealthableTarget = HeroAimPart });
        aim.Find("Grip")!.Add(muzzle);
        aim.Add(area);
        aim.Add(rotation);
        return new PlayerWeapon
        {
            BoosterType = BoosterType.Grenade, SmoothRotation = rotation, BulletSpawnPos = muzzle,
            BulletTemplate = world.Assets.Template(Bullets.Pellet), PlayerAnimator = animator, AreaView = area,
        };
    }

    /// <summary>The parts that equipment replaces, and a place for a hat between his face and his gun.</summary>
    private static Dictionary<string, SpriteView> Dressable(World world, Node figure)
    {
        GameIcons.NeedFolder(world, "equipment/worn");
        foreach (var view in figure.GetAllInChildren<SpriteView>(includeInactive: true))
            view.Order *= 2;
        string[] replaced = ["leg-back", "leg-front", "arm-back", "torso", "gun", "arm-front"];
        var parts = replaced.ToDictionary(part => part, part => figure.Find(part)!.Need<SpriteView>());
        figure.Find("head")!.Add(parts["hat"] = new SpriteView { Order = parts["gun"].Order - 1 });
        return parts;
    }

    /// <summary>Hangs the gun and both arms on one node at the shoulder, which turns when he aims.</summary>
    private static Node TakeGun(Node figure)
    {
        var grip = new Node("Grip");
        var aim = new Node("Aim") { grip };
        var gun = figure.Find("gun")!;
        aim.LocalPosition = gun.LocalPosition;
        gun.Parent!.Add(aim);
        foreach (var part in new[] { "arm-back", "gun", "arm-front" })
        {
            var node = figure.Find(part)!;
            node.SetParent(grip);
            node.LocalPosition = Vector2.Zero;
            node.LocalRotation = -DrawnAim;
        }
        return aim;
    }

    /// <summary>The fan in which his pellets fly, shown while the player aims.</summary>
    private static Node AimArea(World world)
    {
        var fan = world.Drawings["weapons/aim-area"].Whole;
        return new Node("Aim area") { new SpriteView { Sprite = fan, Order = -1 } }.At(Muzzle.X + fan.Size.X / 2 * Screen.Unit, Muzzle.Y).Asleep();
    }

    private static ParticleSystem Sweat(World world) => new()
    {
        Sprites = world.Drawings.Sprites("goo-drop-1"), Material = new Material { Fill = 0.85f }, Color = Color.Hex("#BFF1FF"),
        Loops = true, Emits = false, Rate = 7, StaysInWorld = true, Order = 200, Shape = EmissionShape.Jet(90, 150),
        Speed = (3, 4.4f), Life = (0.3f, 0.45f), Size = (0.5f, 0.8f), Gravity = 11, FacesFlight = true,
        SizeOverLife = new Curve { { 0, 0.5f }, { 0.3f, 1 }, { 1, 0.5f } },
    };

    private static ParticleSystem MuzzleFlash(World world) => new()
    {
        Sprites = world.Drawings.Sprites(Bits.Flashes), StartsItself = false,
        Order = 100, Burst = 1, Speed = 0, Life = 0.09f, Size = (0.6f, 0.8f), Turn = (-10, 10),
        SizeOverLife = new Curve { { 0, 0.7f }, { 0.4f, 1.1f }, { 1, 0.6f } },
    };
}
