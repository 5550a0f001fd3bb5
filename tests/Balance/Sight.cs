using System.Numerics;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Enemies;

namespace Zorvel.Balance;

/// <summary>What could be seen of one battle: where enemies fell, and how they crowded.</summary>
public sealed class Sight
{
    /// <summary>Units from the right edge of the picture to a body's middle; the widest figures are whole from here on.</summary>
    private const float WellInside = 2;

    /// <summary>Two whose middles are closer cover most of each other.</summary>
    private const float Covering = 0.7f;

    private const int FramesBetweenLooks = 15;

    private readonly HashSet<SimpleEnemy> _met = [];

    /// <summary>Without those that end with their nest.</summary>
    public int Fallen { get; private set; }

    public int FallenInside { get; private set; }

    /// <summary>How many were in the picture, four times a second.</summary>
    public List<Glance> Glances { get; } = [];

    /// <summary>All that came, even if they fell at the very edge.</summary>
    public HashSet<string> Kinds { get; } = [];

    /// <summary>Once a frame of a battle.</summary>
    internal void Look(TrialGame game)
    {
        if (game.World.Clock.FrameCount % FramesBetweenLooks != 0)
            return;
        var all = game.Enemies.GetAllEnemiesList();
        foreach (var enemy in all.OfType<SimpleEnemy>().Where(_met.Add))
            enemy.OnDied += () => Count(enemy, game.DepthOf(enemy));
        var seen = all.OfType<SimpleEnemy>().Where(enemy => game.DepthOf(enemy) > 0).ToList();
        Kinds.UnionWith(all.OfType<SimpleEnemy>().Select(static enemy => enemy.EnemyConfig.Name));
        var covered = seen.Count(one => seen.Any(other => Covers(other, one)));
        Glances.Add(new Glance(seen.Count, covered, IsAtNest: all.Any(static enemy => enemy is EnemyTower)));
    }

    private static bool Covers(Healthable one, Healthable other) =>
        one != other && Vector2.Distance(one.DamageColliderComponent.Center, other.DamageColliderComponent.Center) < Covering;

    private void Count(SimpleEnemy enemy, float depth)
    {
        _met.Remove(enemy);
        if (enemy.DeathbedDamageData is { IsForcedKill: true })
            return;
        Fallen++;
        FallenInside += depth >= WellInside ? 1 : 0;
    }

    public readonly record struct Glance(int Seen, int Covered, bool IsAtNest);
}
