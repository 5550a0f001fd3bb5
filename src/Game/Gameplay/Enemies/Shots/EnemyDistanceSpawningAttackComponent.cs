using System.Numerics;
using Zorvel.Framework.Extensions;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Lets out enemies of the kind that its own kind names.</summary>
public sealed class EnemyDistanceSpawningAttackComponent : EnemyDistanceAttackComponent
{
    public required SpawnCircle Circle { get; init; }

    /// <summary>Below it nobody comes out.</summary>
    public float MinHeightForSpawn { get; init; } = -10;

    public override void Init(ShootableEnemyAttacker shootableAttacker)
    {
        base.Init(shootableAttacker);
        shootableAttacker.Enemy.OnDied += StopSpawn;
    }

    public override void ShotEvent()
    {
        StopSpawn();
        if (Node.Position.Y >= MinHeightForSpawn)
            StartRoutine(Circle.Run(Spawn));
    }

    public void StopSpawn() => StopRoutines();

    private void Spawn(Vector2 place)
    {
        if (ShootableAttacker.CanShoot)
            ShootableAttacker.SpawnEnemiesManually(place);
    }
}

/// <summary>Where and how fast a spawner lets others out: at its points in turn, each time somewhere within that point's radius.</summary>
/// <param name="Points">None lets nobody out.</param>
/// <param name="Count">How many come of one attack.</param>
/// <param name="Seconds">In how long a time.</param>
public sealed record SpawnCircle(IReadOnlyList<(Node Place, float Radius)> Points, int Count, float Seconds = 0.8f)
{
    /// <summary>The steps of a routine.</summary>
    public IEnumerator<Pause> Run(Action<Vector2> spawn)
    {
        for (var i = 0; i < Count && Points.Count > 0; i++)
        {
            var (place, radius) = Points[i % Points.Count];
            spawn(place.Position + radius * RandomExtensions.InsideUnitCircle());
            yield return Pause.Seconds(Seconds / Count);
        }
    }
}
