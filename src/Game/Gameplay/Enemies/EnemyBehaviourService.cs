/*
 * Initialize must run before the first lookup, since the table is empty until then and
 * GetEnemyBase throws for an unknown behaviour; a behaviour listed twice makes Initialize throw.
 */
using Zorvel.Data;

namespace Zorvel.Gameplay.Enemies;

/// <inheritdoc/>
public sealed class EnemyBehaviourService(EnemyBehaviourConfig enemyBehaviourConfig) : IEnemyBehaviourService, IInitializable
{
    private Dictionary<EnemyBehaviourType, Template> _bases = [];

    public void Initialize() =>
        _bases = enemyBehaviourConfig.Data.ToDictionary(static element => element.BehaviourType, static element => element.EnemyBasePrefab);

    public Template GetEnemyBase(EnemyBehaviourType enemyBehaviourType) => _bases[enemyBehaviourType];
}
