using System.Numerics;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Brings an enemy of the level's list to a place; none if too many live or the kind may not come now.</summary>
public delegate SimpleEnemy? ManualSpawn(int enemyLevelIndex, Vector2 spawnPos, int skinIndex);
