using Zorvel.Data;

namespace Zorvel.Gameplay.Enemies;

/// <summary>The body of each behaviour: a template with a <see cref="SimpleEnemy"/>.</summary>
public sealed record EnemyBehaviourConfig(IReadOnlyDictionary<EnemyBehaviourType, Template> Bodies);
