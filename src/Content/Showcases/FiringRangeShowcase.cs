/*
 * Stacks nine floors, each with a weapon mounted on a block at the left and one or two walkers to
 * its right, and lets the weapons fire without a battle. The showcase itself just builds nodes:
 * Build yields the stage and the camera, then the floors that Floor puts together. Once started,
 * the FiringRange on a floor's mount collects the RangeTarget components of that floor, makes its
 * weapon and starts the attack; from then on Update hands the weapon the same target list. The
 * targets note their hits in a list that other code can read.
 */
using System.Numerics;
using Zorvel.Content.Effects;
using Zorvel.Content.Templates.Towers;
using Zorvel.Content.Templates.Weapons;
using Zorvel.Data;
using Zorvel.Gameplay;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Content.Showcases;

/// <summary>Every kind of weapon fires at its own targets, one above the other; the subject is the evolution.</summary>
public sealed class FiringRangeShowcase : Showcase
{
    private const float LowestFloor = -8.1f;
    private const float FloorHeight = 1.85f;
    private const float BlockX = -4.1f;
    private const int BlockLevels = 6;

    /// <summary>
    /// The distances are counted from the floor's own origin, which lies at BlockX, so 1.9 puts a
    /// target at x = -2.2 in the scene.
    /// </summary>
    private static readonly (string Weapon, float[] Targets)[] Floors =
    [
        ("saw", [1.9f]),
        ("boomerang", [2.2f, 3.4f]),
        ("shocker", [2.1f, 3.2f]),
        ("flamethrower", [3.2f, 5]),
        ("cryo", [3.2f, 4.8f]),
        ("laser", [5, 7]),
        ("machinegun", [5.5f, 7.5f]),
        ("plasma", [5.5f, 7.5f]),
        ("rocket", [7, 8]),
    ];

    private static readonly string[] Walkers = ["plain", "cook", "post"];

    /// <summary>
    /// A missing or unreadable subject gives 1, and numbers out of range are clamped: "3" gives 3,
    /// "9" gives 5, "0" gives 1.
    /// </summary>
    private int Evolution => int.TryParse(Subject, out var evolution) ? Math.Clamp(evolution, 1, 5) : 1;

    public override IReadOnlyList<string> Drawings =>
    [
        .. Floors.Select(floor => "weapons/" + BlockWeapons.NameOf(floor.Weapon, Evolution)), .. Walkers.Select(walker => "worlds/city/" + walker),
        .. Enumerable.Range(1, BlockLevels).Select(level => $"tower/block-{level}"), .. AllEffects.Drawings,
        "weapons/beam-laser", "weapons/beam-end", "weapons/lamp",
    ];

    public override IEnumerable<Node> Build(World world)
    {
        var camera = new CameraView { Background = Color.Hex("#B9D9E6") };
        yield return new Node("Stage") { new BattleStage(camera) };
        yield return new Node("Camera") { camera };
        // Floor 0 stands at y = -8.1 and floor 8 at -8.1 + 8 * 1.85 = 6.7, so another entry in
        // Floors would go on top.
        foreach (var (number, (weapon, targets)) in Floors.Index())
            yield return Floor(world, BlockWeapons.NameOf(weapon, Evolution), targets, number).At(BlockX, LowestFloor + number * FloorHeight);
    }

    private static Node Floor(World world, string weapon, float[] targets, int number)
    {
        // The block pictures repeat after BlockLevels floors: floor 5 shows block-6 and floor 6
        // shows block-1 again.
        var floor = new Node(weapon)
        {
            new Node("Block") { new SpriteView { Sprite = world.Drawings[$"tower/block-{number % BlockLevels + 1}"].Whole, Order = -5000 } }.At(0, 0.69f),
            new Node("Mount") { new FiringRange { Weapon = weapon } }.At(PlayerTower.WeaponPlace),
        };
        // Adding the floor number shifts the choice, so floors don't all begin with the same
        // walker: floor 1 gets "cook" and "post", floor 2 gets "post" and "plain".
        foreach (var (place, distance) in targets.Index())
            floor.Add(RangeTarget.Build(world, Walkers[(place + number) % Walkers.Length]).At(distance, -0.1f));
        return floor;
    }
}

/// <summary>Lets one weapon fire at some targets as it would in a battle.</summary>
public sealed class FiringRange : Component, IUpdate
{
    /// <summary>
    /// The weapon is spawned through this container, so it draws on what the stage has bound.
    /// </summary>
    [Inject] private readonly Container _container = null!;

    /// <summary>The name of the weapon in the tables.</summary>
    public required string Weapon { get; init; }

    public float AttackPower { get; init; } = 10;

    public float CritChance { get; init; }

    public float AttackTime { get; init; } = 1.4f;

    public float ReloadTime { get; init; } = 0.8f;

    /// <summary>
    /// Stays null until OnStart has made the weapon, and Update uses it without a check.
    /// </summary>
    public BlockWeapon Fired { get; private set; } = null!;

    /// <summary>Those that it may aim at.</summary>
    public List<Healthable> Targets { get; } = [];

    public void Update() => Fired.UpdateAvailableTargets(Targets);

    protected override void OnStart()
    {
        // The mount and the targets are siblings, so the search begins at their shared parent. It
        // runs once; a target added to the floor later must be put into Targets by hand.
        Targets.AddRange(Node.Parent!.GetAllInChildren<RangeTarget>());
        var template = World.Assets.Template(Templates.Weapons.BlockWeapons.Of, Weapon);
        // Make has already set the weapon's values and prepared its attack when it returns, so
        // what remains is to tell it its tower, announce the start of the game and begin the
        // attack.
        Fired = StageWeapons.Make(_container, template, Node, AttackPower, CritChance, AttackTime, ReloadTime);
        Fired.SetTowerTransform(Node.Parent);
        Fired.OnGameStarted();
        Fired.StartAttackFlow();
    }
}

/// <summary>Stands still, takes every hit and counts them.</summary>
public sealed class RangeTarget : Healthable
{
    /// <summary>
    /// Large enough to outlast a long show: hits of 10 would have to land 100,000 times to use it
    /// up.
    /// </summary>
    private const float EndlessHealth = 1e6f;

    public List<DamageData> Hits { get; } = [];

    public static Node Build(World world, string drawing)
    {
        var picture = world.Drawings["worlds/city/" + drawing];
        // The pivot takes its x from the torso and its y from the drawing's ground line, so the
        // node's origin lies at the feet and a target can be placed by where it stands.
        var figure = Figure.Build(picture, new Vector2(picture["torso"].Pivot.X, picture.Number("ground")), order: -10000);
        var size = new Vector2(0.9f, 1.5f);
        // Raised by half its height, the box reaches from the feet at 0 up to 1.5. The same object
        // is handed to the DamageColliderComponent below, so both must stay one instance.
        var collider = new BoxCollider { IsTrigger = true, Size = size, Offset = new Vector2(0, size.Y / 2) };
        return new Node(drawing)
        {
            collider,
            new RangeTarget(),
            new HealthComponent(),
            new EntityDamageComponent(),
            new DamageColliderComponent { DamageCollider = collider },
            new HealthableView { Content = figure, AnimationDamageScalePower = 0.3f },
            figure,
        }.OnLayer(PlayerLayers.EnemyRoad1).Tagged(PlayerTags.Enemy);
    }

    protected override void OnStart()
    {
        InitHealth(EndlessHealth);
        // Hits fills through this event, so damage dealt before the target has started isn't
        // recorded.
        DamageComponent.OnDamageTaken += Hits.Add;
    }
}
