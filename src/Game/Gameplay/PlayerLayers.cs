namespace Zorvel.Gameplay;

/// <summary>The physics layers of the battle.</summary>
public static class PlayerLayers
{
    public const string PlayerTower = "PlayerTower";
    public const string EnemyTower = "EnemyTower";
    public const string EnemyRoad1 = "enemyRoad1";
    public const string EnemyRoad2 = "enemyRoad2";
    public const string EnemyRoad3 = "enemyRoad3";
    public const string EnemyFlying = "enemyFlying";
    public const string EnemyRoadElite = "enemyRoadElite";
    public const string Road1 = "road1";
    public const string Road2 = "road2";
    public const string Road3 = "road3";
}
