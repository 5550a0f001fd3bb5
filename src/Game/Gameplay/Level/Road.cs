namespace Zorvel.Gameplay.Level;

/// <summary>A line on which enemies walk or fly.</summary>
/// <param name="RoadNumber">The higher, the farther back its enemies are drawn.</param>
/// <param name="SpawnYPoint">The height at which they come.</param>
/// <param name="TopYPoint">The height of the surface, on which their shadows lie.</param>
/// <param name="EnemyLayerID">The physics layer of its enemies.</param>
public sealed record Road(int RoadNumber, float SpawnYPoint, float TopYPoint, int EnemyLayerID);
