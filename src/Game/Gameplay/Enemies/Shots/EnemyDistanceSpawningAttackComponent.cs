using System.Numerics;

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
