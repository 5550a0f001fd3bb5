using Zorvel.Data;

namespace Zorvel.Gameplay.Enemies;

/// <summary>How strong and fast an enemy is when it comes, by the stage, counted from 0, and the level number that players see.</summary>
public interface IEnemyStats
{
    float GetEnemyHp(int stageIndex, int levelShowNumber, EnemyConfig config);

    /// <summary>Of a shield or the like.</summary>
    float GetEnemyLinkedHp(int stageIndex, int levelShowNumber, EnemyConfig config);

    float GetEnemyAttack(int stageIndex, int levelShowNumber, EnemyConfig config);

    float GetSpeedLimit(int stageIndex, int levelShowNumber, EnemyConfig config);
}
