namespace Zorvel.Gameplay.Weapons;

/// <summary>What a shot can meet.</summary>
public enum WeaponLayersType
{
    onlyEnemy = 0,
    enemyWithRoads = 1,
    enemyWithBottomRoads = 2,
    playerTower = 3,
}
