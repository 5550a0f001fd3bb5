/*
 * Describes a kind by plain values that are fixed once it is built.
 */
namespace Zorvel.Gameplay.Enemies;

/// <summary>One kind of enemy; its looks are templates by name.</summary>
public sealed record EnemyConfig
{
    public string Name { get; init; } = "";
    public BaseEnemyParameters EnemyParameters { get; init; } = new();
    public string EnemyPrefab { get; init; } = "";
    public IReadOnlyList<string> AlternativeEnemyPrefabs { get; init; } = [];
    public EnemyBehaviourType BehaviourType { get; init; }
    public EnemyTypes EnemyType { get; init; }
    public RoadType RoadType { get; init; }
    /// <summary>
    /// Checked only while the enemy tower is active, the next flag only while it is not; a kind
    /// with both is refused either way.
    /// </summary>
    public bool DontSpawnWithTowerOnScene { get; init; }
    public bool SpawnOnlyFromTowerOnScene { get; init; }
    public EnemyConfig? EnemyToSpawnOnDeath { get; init; }
}
