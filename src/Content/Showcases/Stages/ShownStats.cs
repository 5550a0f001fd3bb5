/*
 * Takes both health values straight from the enemy's config, whatever the stage and level number,
 * and returns 0 for each attack; only the speed limit is still worked out from stage and level.
 */
using Zorvel.Data;
using Zorvel.Gameplay.Enemies;

namespace Zorvel.Content.Showcases;

/// <summary>Enemies as strong as their kind at level 1, whose attacks don't hurt.</summary>
public sealed class ShownStats : IEnemyStats
{
    public float GetEnemyHp(int stageIndex, int levelShowNumber, EnemyConfig config) => config.EnemyParameters.BaseHealth;

    public float GetEnemyLinkedHp(int stageIndex, int levelShowNumber, EnemyConfig config) => config.EnemyParameters.BaseLinkedHealth;

    public float GetEnemyAttack(int stageIndex, int levelShowNumber, EnemyConfig config) => 0;

    public float GetSpeedLimit(int stageIndex, int levelShowNumber, EnemyConfig config) =>
        config.EnemyParameters.SpeedLimit(stageIndex, levelShowNumber);
}
