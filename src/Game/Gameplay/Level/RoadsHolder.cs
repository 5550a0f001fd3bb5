using Zorvel.Data;
using Zorvel.Framework.Extensions;

namespace Zorvel.Gameplay.Level;

/// <summary>The roads of a level: three on the ground, whose colliders hang below it from the lowest up, and three marked heights.</summary>
public sealed class RoadsHolder : Component
{
    private const float LowerSpawnPointOffset = 0.16f;
    private const float SpawnHeight = 0.1f;
    private const int FirstGroundNumber = 3;

    private static readonly int[] GroundLayers = [PlayerLayers.EnemyRoad1, PlayerLayers.EnemyRoad2, PlayerLayers.EnemyRoad3];

    private Road[] _roads = [];

    public required Node AirLowRoadPoint { get; init; }

    public required Node AirTopRoadPoint { get; init; }

    public required Node EliteRoadPoint { get; init; }

    public Road GetRandomRoad => _roads[RandomExtensions.GetRandom(0, _roads.Length - 1)];

    public Road GetLowerRoad => _roads[0];

    public Road GetMiddleRoad => _roads[1];

    public Road GetTopRoad => _roads[2];

    public Road GetLowFlyRoad => At(AirLowRoadPoint, 1, PlayerLayers.EnemyFlying);

    public Road GetTopFlyRoad => At(AirTopRoadPoint, 4, PlayerLayers.EnemyFlying);

    public Road GetEliteRoad => At(EliteRoadPoint, 2, PlayerLayers.EnemyRoadElite);

    public Road GetRoadByType(RoadType roadType) => roadType switch
    {
        RoadType.Default => GetRandomRoad,
        RoadType.Fly or RoadType.LowFlyElephant => GetLowFlyRoad,
        RoadType.TopFlyElephant => GetTopFlyRoad,
        RoadType.TopFront => GetRoadWithLowerSpawnPoint(GetTopRoad),
        RoadType.DefaultFront => GetRoadWithLowerSpawnPoint(GetRandomRoad),
        RoadType.LowerFront => GetRoadWithLowerSpawnPoint(GetLowerRoad),
        RoadType.MiddleFront => GetRoadWithLowerSpawnPoint(GetMiddleRoad),
        RoadType.Elite => GetEliteRoad,
        _ => throw new ArgumentOutOfRangeException(nameof(roadType), roadType, null),
    };

    /// <summary>For enemies that stand a little nearer to the player than their road.</summary>
    public Road GetRoadWithLowerSpawnPoint(Road road) => road with { SpawnYPoint = road.SpawnYPoint - LowerSpawnPointOffset };

    protected override void OnCreate()
    {
        var colliders = Node.GetAllInChildren<Collider>();
        if (colliders.Count != GroundLayers.Length)
            throw new InvalidOperationException($"{this} needs three roads on the ground, not {colliders.Count}.");
        _roads = [.. colliders.Select((collider, i) =>
            new Road(FirstGroundNumber + i, collider.Bounds.Top + SpawnHeight, collider.Bounds.Top, GroundLayers[i]))];
    }

    /// <summary>Who falls from there lands on the middle road.</summary>
    private Road At(Node marker, int number, int layer) => new(number, marker.Position.Y, GetMiddleRoad.TopYPoint, layer);
}

/// <summary>A line on which enemies walk or fly.</summary>
/// <param name="RoadNumber">The higher, the farther back its enemies are drawn.</param>
/// <param name="SpawnYPoint">The height at which they come.</param>
/// <param name="TopYPoint">The height of the surface, on which their shadows lie.</param>
/// <param name="EnemyLayerID">The physics layer of its enemies.</param>
public sealed record Road(int RoadNumber, float SpawnYPoint, float TopYPoint, int EnemyLayerID);
