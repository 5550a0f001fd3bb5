/*
 * Reads an enemy's values straight from the parameters in its config; health, linked health and
 * attack ignore the stage and the level.
 */
using Zorvel.Gameplay.Enemies;

namespace Zorvel.Content.Showcases;

/// <summary>Enemies as their kind has them, without any growth.</summary>
public sealed class ShownStats : IEnemyStats
{
    public float GetEnemyHp(int stageIndex, int levelShowNumber, EnemyConfig config) => config.EnemyParameters.BaseHealth;

    public float GetEnemyLinkedHp(int stageIndex, int levelShowNumber, EnemyConfig config) => config.EnemyParameters.BaseLinkedHealth;

    public float GetEnemyAttack(int stageIndex, int levelShowNumber, EnemyConfig config) => config.EnemyParameters.BaseAttack;

    /// <summary>
    /// Unlike the others, this passes the stage and level on, so the limit may differ between them.
    /// </summary>
    public float GetSpeedLimit(int stageIndex, int levelShowNumber, EnemyConfig config) =>
        config.EnemyParameters.SpeedLimit(stageIndex, levelShowNumber);
}
