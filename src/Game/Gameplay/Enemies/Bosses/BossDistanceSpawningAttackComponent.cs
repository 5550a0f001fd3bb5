using System.Numerics;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Lets minions out of a boss, who grow as strong as he does.</summary>
public sealed class BossDistanceSpawningAttackComponent : BossDistanceAttackComponent
{
    public required SpawnCircle Circle { get; init; }

    public required float SpawnedEnemyAttackFactorFromBoss { get; init; }

    public required float SpawnedEnemyHealthFactorFromBoss { get; init; }

    /// <summary>How many come at once when he calls for his escort.</summary>
    public int ForceEmittionCount { get; init; }

    public override void ShotEvent()
    {
        StopSpawn();
        StartRoutine(Circle.Run(Spawn));
    }

    public void StopSpawn() => StopRoutines();

    /// <summary>The escort is no stronger than the level makes it.</summary>
    public void ForceSpawn()
    {
        var (place, radius) = Circle.Points[0];
        for (var i = 0; i < ForceEmittionCount; i++)
        {
            if (Boss.Attacker.SpawnEnemiesManually(place.Position + radius * World.Random.InsideUnitCircle()) is not { } minion)
                return;
            minion.EnemyAttacker.OverrideAttackPower(0);
        }
    }

    private void Spawn(Vector2 place)
    {
        if (Boss.Attacker.SpawnEnemiesManually(place) is not { } minion)
            return;
        minion.EnemyAttacker.OverrideAttackPower(SpawnedEnemyAttackFactorFromBoss * Boss.Attacker.AttackPower);
        minion.HealthComponent.InitHealth(SpawnedEnemyHealthFactorFromBoss * Boss.HealthComponent.CurrentFullHealth);
    }
}
