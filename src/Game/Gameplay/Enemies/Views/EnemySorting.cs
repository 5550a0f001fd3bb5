using Zorvel.Gameplay.Level;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Draws lower enemies over higher ones, and whole roads behind others.</summary>
public static class EnemySorting
{
    private static readonly Comparison<SimpleEnemy> HighestFirst = static (a, b) =>
        DepthOf(b).CompareTo(DepthOf(a)) is var order and not 0 ? order : a.SortingPlace.CompareTo(b.SortingPlace);

    /// <summary>Brings the enemies into their order; those of one height keep theirs.</summary>
    public static void SetSortingOrder(this List<SimpleEnemy> enemies)
    {
        for (var i = 0; i < enemies.Count; i++)
            enemies[i].SortingPlace = i;
        enemies.Sort(HighestFirst);
        for (var i = 0; i < enemies.Count; i++)
        {
            var road = enemies[i].RoadNumber * OrderInLayerConstants.EnemiesStep;
            enemies[i].SetSortingOrder(OrderInLayerConstants.EnemiesDefaultLayer - road + i);
        }
    }

    private static float DepthOf(SimpleEnemy enemy) => enemy.DamageColliderComponent.DamageableTransform.Position.Y;
}
