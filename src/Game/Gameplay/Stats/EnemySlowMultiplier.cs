namespace Zorvel.Gameplay.Stats;

/// <summary>A slowed enemy's speed limit.</summary>
public sealed class EnemySlowMultiplier(float multiplier) : ValueMultiplier(multiplier);
