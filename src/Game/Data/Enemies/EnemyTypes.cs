namespace Zorvel.Data;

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
