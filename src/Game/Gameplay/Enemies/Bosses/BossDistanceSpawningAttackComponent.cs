using System.Numerics;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Lets minions out of a boss, who grow as strong as he does.</summary>
public sealed class BossDistanceSpawningAttackComponent : Component
{
    private BaseBoss _boss = null!;

    public required SpawnCircle Circle { get; init; }

    public required float SpawnedEnemyAttackFactorFromBoss { get; init; }

    public required float SpawnedEnemyHealthFactorFromBoss { get; init; }

    /// <summary>What his minions wear, whatever the level gives others of their kind.</summary>
    public required EnemyFullSkinConfig SpawnedSkinConfig { get; init; }

    /// <summary>How many come at once when he calls for his escort.</summary>
    public int ForceEmittionCount { get; init; }

    public void Init(BaseBoss baseBoss) => _boss = baseBoss;

    /// <summary>Called by his clips, like the escort.</summary>
    public void ShotEvent()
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
            if (Bring(place.Position + radius * World.Random.InsideUnitCircle()) is not { } minion)
                return;
            minion.EnemyAttacker.OverrideAttackPower(0);
        }
    }

    private void Spawn(Vector2 place)
    {
        if (Bring(place) is not { } minion)
            return;
        minion.EnemyAttacker.OverrideAttackPower(SpawnedEnemyAttackFactorFromBoss * _boss.Attacker.AttackPower);
        minion.HealthComponent.InitHealth(SpawnedEnemyHealthFactorFromBoss * _boss.HealthComponent.CurrentFullHealth);
    }

    private SimpleEnemy? Bring(Vector2 place)
    {
        var minion = _boss.Attacker.SpawnEnemiesManually(place);
        minion?.WarriorVariant.SkinRandomizer.SetSkin(SpawnedSkinConfig, SkinRandomizer.AnySkin);
        return minion;
    }
}
