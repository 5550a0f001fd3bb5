/*
 * Builds towers, blocks and heroes from code for the tower tests, with real gameplay components
 * and no real pictures, sound or camera. The three Build methods serve as templates, which the
 * factories and tests spawn from. BindServices has to run on a container before Make uses it,
 * because the spawned components get their services from there. Make gives a bare tower with its
 * hero, and Under wraps a tower in the level record that the runtime service holds.
 */
using System.Numerics;
using Zorvel.Data;
using Zorvel.Framework;
using Zorvel.Gameplay;
using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Towers;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Tests.Gameplay;

/// <summary>The player's tower without its looks: a deck one unit up, and blocks one unit high.</summary>
internal static class TestTower
{
    /// <summary>
    /// BuildBlock reads Config, which is initialised after this field, so the builders are passed
    /// as delegates and must not run while this field is being set.
    /// </summary>
    public static readonly TowerTemplates Templates =
        new(new Template("Tower", BuildTower), new Template("Block", BuildBlock), new Template("Hero", BuildHero));

    /// <summary>
    /// The names serve twice: as the tower's list of blocks and, in BuildBlock, as keys of the
    /// pictures. A block of level 2 shows "tin", the name at index 2.
    /// </summary>
    public static readonly TowerConfig Config = new() { BaseConfig = new() { moveSpeed = 2500 }, Blocks = ["wood", "steel", "tin", "red"] };

    /// <summary>A tower with its hero at x 0.</summary>
    public static Tower Make(Container container)
    {
        var tower = new TowerFactory(Templates, container).CreateTower(Config, null, 0);
        var hero = new PlayerOnTowerFactory(new() { startHealth = 100 }, Templates, container)
            .CreatePlayer(tower.PlayerParentTransform, null);
        // The hero is made under the tower's own transform and taken up before falling is
        // initialised, since falling blocks carry him along.
        tower.TakeUp(hero);
        tower.BlocksFalling.Initialize();
        return tower;
    }

    /// <summary>A level of which only the tower counts.</summary>
    public static BuiltLevel Under(Tower tower) => new()
    {
        LevelConfig = new() { Name = "", LevelView = null!, TowerConfig = Config },
        LevelTimeline = new(),
        CurrentLvl = null!,
        EnemyTowers = [],
        Tower = tower,
    };

    /// <summary>
    /// Pass a runtime service to keep hold of the one the container uses; without it a new one is
    /// made.
    /// </summary>
    public static void BindServices(Container container, ZorvelRuntimeService? level = null)
    {
        container.BindInstance(level ?? new ZorvelRuntimeService());
        container.BindInstance(new QuietAudio());
        container.BindInstance(new NoEffects());
        container.BindInstance(StandIn.For<IBulletsService>());
        container.Bind<PlayerDebug>();
        container.BindInstance(new ShakeCameraService(new StillCamera()));
    }

    private static Node BuildTower()
    {
        // Deck and hero place both start at height 1, so the hero stands at 1 on an empty tower
        // and one unit higher for each block.
        var deck = new Node("Deck").At(0, 1);
        var hero = new Node("Hero place").At(0, 1);
        // One unit high and shifted up by half, so it reaches from 0 to 1 and ends where the deck
        // begins. The same instance goes to the physics node and to Tower, so switching it off
        // through Tower affects the body.
        var collider = new BoxCollider { Size = new Vector2(2, 1), Offset = new Vector2(0, 0.5f), Friction = 0 };
        var animator = new PlayerAnimator();
        // Height and rotation are frozen, so forces move the tower only sideways.
        return new Node
        {
            new Body { Mass = 500, Drag = 4.5f, GravityScale = 0, Freeze = Freeze.Y | Freeze.Rotation },
            collider,
            new Tower { BlocksStartPoint = deck, PlayerParentTransform = hero, Collider = collider, TowerAnimator = animator },
            new TowerMover(), new SkinComponent { SpriteRenderers = [] }, new TowerBlocks(), new TowerBlocksFalling(), new TowerEffectsComponent(),
            new PortalHandleComponent { Portal = new Template("Portal", static () => new Node()) },
            animator, new Animator(),
            deck, hero,
        }.OnLayer(PlayerLayers.PlayerTower);
    }

    private static Node BuildBlock()
    {
        // The picture and the weapon node are both referenced by the block and added to its node
        // below; they must be the same instances, or the block would change things outside its own
        // node.
        var picture = new SpriteView();
        var weapon = new Node("Weapon");
        return Hittable(new Block
        {
            MainSprite = picture, AttachWeaponPoint = weapon, GeneralSortingGroup = new SortingGroup(),
            Pictures = Config.Blocks.ToDictionary(name => name, name => new Sprite(name, Vector2.One, Vector2.Zero)),
        }, picture, new ClipPlayer(), new WeaponBasicEffectsComponent(), weapon);
    }

    private static Node BuildHero()
    {
        // One animator is shared by the hero's node and his weapon.
        var animator = new PlayerAnimator();
        var gun = new Node("Gun");
        var rotation = new SmoothRotation();
        gun.Add(rotation);
        var weapon = new PlayerWeapon
        {
            PlayerAnimator = animator, SmoothRotation = rotation, AreaView = new Node(), BulletSpawnPos = gun, BulletTemplate = new Template("Pellet", static () => new Node()),
        };
        // The gun node is also the hero's top position.
        return Hittable(new PlayerOnTower { PlayerWeapon = weapon, TopPos = gun }, animator, new Animator(), weapon, gun);
    }

    /// <summary>
    /// Gives a block or a hero what it needs to take damage, then adds the extra parts. The
    /// collider reaches from the node's position to one unit above, which fits blocks stacked one
    /// unit apart, and it serves as the damage collider too.
    /// </summary>
    private static Node Hittable(Healthable healthable, params object[] more)
    {
        var collider = new BoxCollider { Size = Vector2.One, Offset = new Vector2(0, 0.5f), Friction = 0 };
        var sorting = new SortingGroup();
        var node = new Node
        {
            collider, healthable, new HealthComponent(), new EntityDamageComponent(), new InvulnerabilityHandler(),
            new DamageColliderComponent { DamageCollider = collider }, new HealthableView(),
            sorting, new SortingGroupComponent { SortingGroup = sorting },
        }.OnLayer(PlayerLayers.PlayerTower);
        foreach (var thing in more)
        {
            // Anything that is not a component must be a node; another type fails in the cast.
            if (thing is Component component)
                node.Add(component);
            else
                node.Add((Node)thing);
        }
        return node;
    }

    private sealed class StillCamera : ICameraService
    {
        /// <summary>
        /// Throws, so a test that comes to depend on a real camera view fails loudly.
        /// </summary>
        public CameraView MainCamera => throw new NotSupportedException();

        public void Initialize()
        {
        }

        /// <summary>
        /// Screen and world points are the same here.
        /// </summary>
        public Vector2 ScreenToWorldPoint(Vector2 viewPos) => viewPos;
    }
}
