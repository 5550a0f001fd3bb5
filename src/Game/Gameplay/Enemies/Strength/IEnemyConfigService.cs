using Zorvel.Data;

namespace Zorvel.Gameplay.Enemies;

/// <summary>How strong enemies are in the stages of the player's level.</summary>
public interface IEnemyConfigService
{
    /// <summary>The health factor of a class of enemy in the running stage.</summary>
    float GetEnemyCoef(EnemyTypes enemyTypes);

    /// <summary>The health factor of the enemy tower of a stage.</summary>
    float GetTowerCoef(int stage);
}
