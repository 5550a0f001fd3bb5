namespace Zorvel.Gameplay.Enemies;

/// <summary>Lets minions out of a boss, who grow as strong as he does.</summary>
public sealed class BossDistanceSpawningAttackComponent : BossDistanceAttackComponent
{
    public required Node SpawnPoint { get; init; }

    public float RandomRadius { get; init; }

    public int EmittionForOneCircle { get; init; } = 1;

    /// <summary>Seconds over which they come.</summary>
    public float TimeForSpawn { get; init; } = 0.8f;

    public required float SpawnedEnemyAttackFactorFromBoss { get; init; }

    public required float SpawnedEnemyHealthFactorFromBoss { get; init; }

    /// <summary>How many come at once when he calls for his escort.</summary>
    public int ForceEmittionCount { get; init; }

    public override void ShotEvent()
    {
        StopSpawn();
        StartRoutine(Spawner());
    }

    public void StopSpawn() => StopRoutines();

    /// <summary>The escort is no stronger than the level makes it.</summary>
    public void ForceSpawn()
    {
        for (var i = 0; i < ForceEmittionCount && Spawn() is { } minion; i++)
            minion.EnemyAttacker.OverrideAttackPower(0);
    }

    private IEnumerator<Pause> Spawner()
    {
        var count = Math.Max(EmittionForOneCircle, 1);
        for (var i = 0; i < count; i++)
        {
            if (Spawn() is { } minion)
            {
                minion.EnemyAttacker.OverrideAttackPower(SpawnedEnemyAttackFactorFromBoss * Boss.Attacker.AttackPower);
                minion.HealthComponent.OverrideHealth(SpawnedEnemyHealthFactorFromBoss * Boss.HealthComponent.CurrentFullHealth);
            }
            yield return Pause.Seconds(TimeForSpawn / count);
        }
    }

    private SimpleEnemy? Spawn() => Boss.Attacker.SpawnEnemiesManually(SpawnPoint.Position + RandomRadius * World.Random.InsideUnitCircle());
}
