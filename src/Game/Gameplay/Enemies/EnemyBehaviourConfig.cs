namespace Zorvel.Gameplay.Enemies;

/// <summary>The bodies of all behaviours, each named once.</summary>
public sealed record EnemyBehaviourConfig(params IReadOnlyList<EnemyBehaviourConfigElement> Data);
