using Zorvel.Data;

namespace Zorvel.Gameplay.Enemies;

/// <summary>The body that belongs to a behaviour: a template with a <see cref="SimpleEnemy"/>.</summary>
public sealed record EnemyBehaviourConfigElement(EnemyBehaviourType BehaviourType, Template EnemyBasePrefab);
