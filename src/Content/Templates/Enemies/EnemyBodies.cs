/*
 * Builds one body for each enemy behaviour and gathers them in a config keyed by behaviour.
 * ConfigOf asks for a template under the name of the enum member, and Of parses that name back, so
 * the enum alone ties the two together. PartsOf then chooses the attacker, the mover and, for
 * some, a second mover, and Of sets them among the parts that all bodies have in common. The small
 * methods at the end hold the distances and heights of the flyers.
 */
using System.Numerics;
using Zorvel.Content.Scenery;
using Zorvel.Data;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Enemies;

namespace Zorvel.Content.Templates.Enemies;

/// <summary>The bodies of all enemies by their behaviour; what is seen of them comes with their looks.</summary>
[Catalog]
public static class EnemyBodies
{
    /// <summary>Small enough that the bars of a crowd don't join to a wall.</summary>
    private static readonly Vector2 BarSize = new(0.78f, 0.7f);

    /// <summary>
    /// A new member of EnemyBehaviourType is taken in here by itself, but it also needs an arm in
    /// PartsOf, or Of throws for it. None is left out because it has no arm there.
    /// </summary>
    public static EnemyBehaviourConfig ConfigOf(World world) => new(
        Enum.GetValues<EnemyBehaviourType>().Where(static type => type != EnemyBehaviourType.None)
            .ToDictionary(static type => type, type => world.Assets.Template(Of, type.ToString())));

    /// <summary>By the name of the behaviour.</summary>
    public static Node Of(World world, string behaviour)
    {
        // Made before the parts, because the jet pack flyer takes it as its ContentHolder. That
        // flyer, HealthableView and the body must all get this same node.
        var content = new Node("Content");
        // Enum.Parse minds upper and lower case and throws on an unknown name. "None" does parse,
        // but then ends in the throwing arm of PartsOf.
        var (attacker, mover, afoot) = PartsOf(Enum.Parse<EnemyBehaviourType>(behaviour), content);
        var bar = HealthBars.Build(world, HealthBars.Enemy);
        bar.Node.LocalScale = BarSize;
        // Kept in a variable because the body holds it and SortingGroupComponent refers to it; two
        // separate groups would leave that component with one that isn't on the body.
        var group = new SortingGroup();
        var body = new Node
        {
            new Body { Freeze = Freeze.Rotation },
            new SimpleEnemy { Mover = mover, AlternativeEnemyMover = afoot },
            mover,
            attacker,
            new EnemyAnimator(),
            new HealthComponent(),
            new EntityDamageComponent(),
            new DamageColliderComponent(),
            new HealthableView { Content = content, HealthBar = bar },
            new LongDamageEffectComponent(),
            new EntityDeathEffect(),
            group,
            new SortingGroupComponent { SortingGroup = group },
            new OutOfShade(),
            content,
            bar.Node,
        };
        // Null for all but the paratrooper and the smooth flyer that becomes a stoppable walker.
        // SimpleEnemy already refers to this mover, but only adding it makes it part of the body.
        if (afoot != null)
            body.Add(afoot);
        // Asks about the first mover alone: an EnemyWalker that waits as the second one doesn't
        // bring these parts along.
        if (mover is EnemyWalker)
        {
            body.Add(new ClimbComponent());
            body.Add(new FreezeYComponent());
        }
        return body;
    }

    /// <summary>The second mover takes over when the enemy loses what carried it.</summary>
    private static (EnemyAttacker, EnemyMover, EnemyMover?) PartsOf(EnemyBehaviourType behaviour, Node content) => behaviour switch
    {
        EnemyBehaviourType.CrunchableFlyable => (new DefaultEnemyAttacker(), Biting(), null),
        EnemyBehaviourType.CrunchableStopable => (new DefaultEnemyAttacker(), new EnemyStoppableWalker(), null),
        EnemyBehaviourType.CrunchableWalkableParatrooper => (new DefaultEnemyAttacker(), new EnemyParachuter(), new EnemyWalker()),
        EnemyBehaviourType.CrunchableWalkable => (new DefaultEnemyAttacker(), new EnemyWalker(), null),
        EnemyBehaviourType.LaserBirdFlyable => (new LaserEnemyAttacker(), Bird(), null),
        EnemyBehaviourType.LaserSmoothFlyable => (new LaserEnemyAttacker(), GlidingLow(), null),
        EnemyBehaviourType.PowerLaserWalkable => (new PowerLaserEnemyAttacker(), new EnemyWalker(), null),
        EnemyBehaviourType.RamCrunchableWalkable => (new RamEnemyAttacker(), new EnemyWalker(), null),
        EnemyBehaviourType.RamShootableWalkable => (new RamShootableEnemyAttacker(), new EnemyWalker(), null),
        EnemyBehaviourType.ShootableFlyableMedusa => (new MedusaEnemyAttacker(), Swarming(3, 1.3f), null),
        EnemyBehaviourType.ShootableFlyable => (new ShootableEnemyAttacker(), Swarming(3.4f, 1.3f), null),
        EnemyBehaviourType.ShootableJetPackFlyable => (new ShootableEnemyAttacker(), JetPack(content), null),
        EnemyBehaviourType.ShootablePendulumFlyable => (new ShootableEnemyAttacker(), Swooping(), null),
        EnemyBehaviourType.ShootableSmoothFlyabletoStopableWalker => (new ShootableEnemyAttacker(), Gliding(), new EnemyStoppableWalker()),
        EnemyBehaviourType.ShootableSmoothFlyable => (new ShootableEnemyAttacker(), Gliding(), null),
        EnemyBehaviourType.ShootableStopable => (new ShootableEnemyAttacker(), new EnemyStoppableWalker(), null),
        EnemyBehaviourType.ShootableTowerFormableStopable => (new ShootableStoppableXEnemyAttacker(), new EnemyStoppableWalker(), null),
        EnemyBehaviourType.SuicidableHangable => (new SuicideHangerEnemyAttacker(), new EnemyHanger(), null),
        EnemyBehaviourType.SuicidableWalkable => (new SuicideEnemyAttacker(), new EnemyWalker(), null),
        _ => throw new ArgumentOutOfRangeException(nameof(behaviour), behaviour, null),
    };

    // Flyers add what the tower rolls in one or two seconds to their distance: with that they must stay inside the picture.
    private static EnemyFlyer Swarming(float distance, float cluster) => new() { PlayerDelay = distance, ClusterSize = cluster, IsPlayerTarget = true };

    /// <summary>
    /// By far the closest of the flyers, 0.4 against 2 to 3.8 for the others, as it goes with the
    /// DefaultEnemyAttacker and not with one that shoots.
    /// </summary>
    private static EnemyFlyer Biting() => new() { PlayerDelay = 0.4f, ClusterSize = 0.8f, IsPlayerTarget = true };

    // Lasers aim at the lower blocks, which their beams would not reach from the top of a high tower.
    private static BirdFlyer Bird() => new() { PlayerDelay = 2.8f, ClusterSize = 0.8f, IterationsForSetFlyVec = 30, Height = 0.8f };

    /// <summary>
    /// Differs from Gliding in its Height, 2 against 0.8, and in leaving IsPlayerTarget unset, as
    /// Bird does, the other flyer with a laser.
    /// </summary>
    private static EnemySmoothFlyer GlidingLow() => new() { PlayerDelay = 2.9f, ClusterSize = 1.6f, Height = 2 };

    /// <summary>
    /// Serves two behaviours, so a change of distance or height moves both. Each call makes a new
    /// flyer, so no two bodies share one.
    /// </summary>
    private static EnemySmoothFlyer Gliding() => new() { PlayerDelay = 2.9f, ClusterSize = 1.6f, Height = 0.8f, IsPlayerTarget = true };

    private static EnemyPendulumFlyer Swooping() => new() { PlayerDelay = 2, ClusterSize = 1.5f, Height = 2.2f, IsPlayerTarget = true };

    /// <summary>
    /// The farthest of the flyers: at 3.8 it has the least room left before the edge of the
    /// picture, so check it first when distances or the tower's speed change.
    /// </summary>
    private static EnemyJetPackFlyer JetPack(Node content) => new() { PlayerDelay = 3.8f, ClusterSize = 0.9f, IsPlayerTarget = true, ContentHolder = content };
}
