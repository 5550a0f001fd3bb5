using Zorvel.Data;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Knows the body of each behaviour.</summary>
public interface IEnemyBehaviourService
{
    /// <summary>A template with a <see cref="SimpleEnemy"/>.</summary>
    Template GetEnemyBase(EnemyBehaviourType enemyBehaviourType);
}
