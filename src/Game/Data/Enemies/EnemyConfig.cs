using Zorvel.Framework;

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

/// <summary>The strength and worth of one kind of enemy at level 1.</summary>
public sealed record BaseEnemyParameters
{
    private const float SpeedAtStart = 1.5f;
    private const float SpeedPerLevel = 0.3f;

    /// <summary>The coins of a kill; less than 1 drops none.</summary>
    public float StartCost { get; init; }

    /// <summary>No enemy of the kind gets faster.</summary>
    public float HighestSpeedLimit { get; init; }

    public bool IsSpeedIndependentOnStage { get; init; }
    public int BaseAttack { get; init; }
    public int BaseHealth { get; init; }
    public int BaseLinkedHealth { get; init; }

    /// <summary>The share of each hit, in percent, that a linked part such as a shield takes.</summary>
    public float LinkedHealthTransferPercent { get; init; }

    public bool CanHaveLinkedHealth => LinkedHealthTransferPercent > 0;

    public float SpeedLimit(int currentStageIndex, int levelShowNumber) => IsSpeedIndependentOnStage
        ? HighestSpeedLimit
        : Math.Clamp((levelShowNumber - 1) * SpeedPerLevel + SpeedAtStart + currentStageIndex, 0, HighestSpeedLimit);
}

/// <summary>The classes of enemy that growth tables tell apart.</summary>
public enum EnemyTypes
{
    Small = 0,
    SmallRanged = 1,
    Big = 2,
    Elite = 3,
    Flying = 4,
    EliteFlying = 5,
}

/// <summary>How a kind of enemy moves and attacks.</summary>
public enum EnemyBehaviourType
{
    None = 0,
    CrunchableFlyable = 1,
    CrunchableStopable = 2,
    CrunchableWalkableParatrooper = 3,
    CrunchableWalkable = 4,
    LaserBirdFlyable = 5,
    LaserSmoothFlyable = 6,
    PowerLaserWalkable = 7,
    RamCrunchableWalkable = 8,
    RamShootableWalkable = 9,
    ShootableFlyableMedusa = 10,
    ShootableFlyable = 11,
    ShootableJetPackFlyable = 12,
    ShootablePendulumFlyable = 13,
    ShootableSmoothFlyabletoStopableWalker = 14,
    ShootableSmoothFlyable = 15,
    ShootableStopable = 16,
    ShootableTowerFormableStopable = 17,
    SuicidableHangable = 18,
    SuicidableWalkable = 19,
}

/// <summary>The road or height on which a kind of enemy comes.</summary>
public enum RoadType
{
    Default = 0,
    Fly = 1,
    LowFlyElephant = 2,
    TopFlyElephant = 3,
    TopFront = 4,
    DefaultFront = 5,
    LowerFront = 6,
    MiddleFront = 7,
    Elite = 8,
}

/// <summary>Makes the lists of kinds by which levels and spawners name enemies.</summary>
public static class EnemyLists
{
    /// <summary>The kinds in their order, then those that they let out.</summary>
    public static List<EnemyConfig> WithAllTheyBring(this IEnumerable<EnemyConfig> kinds)
    {
        var all = kinds.ToList();
        for (var i = 0; i < all.Count; i++)
        {
            if (all[i].EnemyToLetOut is { } brood && !all.Contains(brood))
                all.Add(brood);
        }
        return all;
    }
}
