namespace Zorvel.Gameplay;

/// <summary>The physics layers of the battle.</summary>
public static class PlayerLayers
{
    public const int Default = 0;

    /// <summary>Areas that touch nothing and only ask what they overlap.</summary>
    public const int Areas = 31;

    public const int PlayerTower = 1;
    public const int EnemyTower = 2;
    public const int EnemyRoad1 = 3;
    public const int EnemyRoad2 = 4;
    public const int EnemyRoad3 = 5;
    public const int EnemyFlying = 6;
    public const int EnemyRoadElite = 7;
    public const int Road1 = 8;
    public const int Road2 = 9;
    public const int Road3 = 10;
    public const int Grenade = 16;

    /// <summary>Everything that the player's weapons hurt.</summary>
    public static ContactFilter EnemyFilter =>
        ContactFilter.Of(EnemyRoad1, EnemyRoad2, EnemyRoad3, EnemyTower, EnemyRoadElite, EnemyFlying);

    /// <summary>
    /// What bumps into what: enemies into those on their own road, into that road and into the player's tower. The tower
    /// stands on no road, shots only ask what they overlap, and flyers pass the lid over the hero.
    /// </summary>
    public static CollisionTable Collisions => new()
    {
        { EnemyRoad1, EnemyRoad1, Road1, PlayerTower, Default },
        { EnemyRoad2, EnemyRoad2, Road2, PlayerTower, Default },
        { EnemyRoad3, EnemyRoad3, Road3, PlayerTower, Default },
        { EnemyRoadElite, EnemyRoadElite, Road2, PlayerTower, Default },
        { EnemyFlying, EnemyFlying, Road2, PlayerTower },
        { Grenade, Road2, EnemyTower },
    };
}

/// <summary>The tags by which objects of the battle recognise each other.</summary>
public static class PlayerTags
{
    public const string Player = "Player";
    public const string Enemy = "Enemy";
    public const string BottomRoad = "Bottom road";
    public const string MiddleRoad = "Middle road";
    public const string UpperRoad = "Upper road";
    public const string Unflashable = "Unflashable";
}
