using Zorvel.Gameplay.Level;

namespace Zorvel.Gameplay.Enemies;

/// <summary>The level and the moment in which an enemy comes.</summary>
/// <param name="Level">It becomes part of it.</param>
/// <param name="StageIndex">Counted from 0.</param>
/// <param name="LevelShowNumber">The number that players see.</param>
/// <param name="IsEnemyTowerActivated">Whether the tower of the stage stands on the road.</param>
/// <param name="DifficultId">Counted from 1; it picks the skins.</param>
public sealed record EnemySpawnPlace(
    LevelData Level, int StageIndex, int LevelShowNumber, bool IsEnemyTowerActivated, int DifficultId);
