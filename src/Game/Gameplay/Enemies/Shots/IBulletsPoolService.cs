using Zorvel.Data;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Keeps the bullets of enemies and the effects of their hits from the load of a level to its end.</summary>
public interface IBulletsPoolService
{
    /// <summary>Lays ready what these kinds need, in every look and with all that comes out of them. Their looks must be loaded.</summary>
    void Initialize(IReadOnlyList<EnemyConfig> enemyList);

    /// <summary>Takes everything away, also what still flies.</summary>
    void Cleanup();

    /// <summary>A template that nobody announced gets its pool now.</summary>
    EnemyBullet GetBullet(Template template);

    /// <inheritdoc cref="GetBullet"/>
    PoolableComponent GetBulletEffect(Template template);
}
