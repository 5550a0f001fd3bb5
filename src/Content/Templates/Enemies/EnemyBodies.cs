using Zorvel.Data;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Enemies;

namespace Zorvel.Content.Templates.Enemies;

/// <summary>The bodies of all enemies by their behaviour; what is seen of them comes with their looks.</summary>
[Catalog]
public static class EnemyBodies
{
    /// <summary>For the service that knows the body of each behaviour.</summary>
    public static EnemyBehaviourConfig ConfigOf(World world) => new(
        new EnemyBehaviourConfigElement(EnemyBehaviourType.CrunchableWalkable, world.Assets.Template(CrunchableWalkable)),
        new EnemyBehaviourConfigElement(EnemyBehaviourType.CrunchableStopable, world.Assets.Template(CrunchableStopable)));

    /// <summary>Walks, presses on and bites.</summary>
    public static Node CrunchableWalkable(World world) => Build(world, new EnemyWalker());

    /// <summary>Walks, and stands still while it bites.</summary>
    public static Node CrunchableStopable(World world) => Build(world, new EnemyStoppableWalker());

    private static Node Build(World world, EnemyMover mover)
    {
        var bar = HealthBars.Build(world, HealthBars.Enemy);
        var content = new Node("Content");
        var group = new SortingGroup();
        return new Node
        {
            new Body { Freeze = Freeze.Rotation },
            new SimpleEnemy { Mover = mover },
            mover,
            new ClimbComponent(),
            new FreezeYComponent(),
            new DefaultEnemyAttacker(),
            new EnemyAnimator(),
            new HealthComponent(),
            new EntityDamageComponent(),
            new DamageColliderComponent(),
            new HealthableView { Content = content, HealthBar = bar },
            new LongDamageEffectComponent(),
            new EntityDeathEffect(),
            group,
            new SortingGroupComponent { SortingGroup = group },
            content,
            bar.Node,
        };
    }
}
