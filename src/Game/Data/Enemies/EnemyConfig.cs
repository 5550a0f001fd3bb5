using Zorvel.Framework.Loading;

namespace Zorvel.Data;

/// <summary>One kind of enemy; its looks are loaded with the level.</summary>
public sealed record EnemyConfig
{
    public string Name { get; init; } = "";
    public BaseEnemyParameters EnemyParameters { get; init; } = new();
    public required AddressableLoadContainerSceneObject EnemyPrefab { get; init; }
    public IReadOnlyList<AddressableLoadContainerSceneObject> AlternativeEnemyPrefabs { get; init; } = [];
    public EnemyBehaviourType BehaviourType { get; init; }
    public EnemyTypes EnemyType { get; init; }
    public RoadType RoadType { get; init; }
    public bool DontSpawnWithTowerOnScene { get; init; }
    public bool SpawnOnlyFromTowerOnScene { get; init; }
    public EnemyConfig? EnemyToSpawnOnDeath { get; init; }

    /// <summary>What it lets out when it attacks; that kind belongs in every list in which this one stands.</summary>
    public EnemyConfig? EnemyToLetOut { get; init; }

    /// <summary>All that may be seen of it, and of what comes out of it at its death.</summary>
    public IEnumerable<AddressableLoadContainerSceneObject> AllLooks =>
        [EnemyPrefab, .. AlternativeEnemyPrefabs, .. EnemyToSpawnOnDeath?.AllLooks ?? []];
}
