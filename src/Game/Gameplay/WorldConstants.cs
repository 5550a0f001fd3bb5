/*
 * Holds vertical positions as compile-time constants; the three road heights rise in steps of 0.2,
 * from -3.025 to -2.625.
 */
namespace Zorvel.Gameplay;

/// <summary>Fixed heights of the battle's world.</summary>
public static class WorldConstants
{
    public const float TopRoadYForBlow = -2.3f;
    public const float MaxExplosionYForRoadHole = -2f;
    public const float FrontRoadExplosionY = -3f;
    public const float Road1PosY = -3.025f;
    public const float Road2PosY = -2.825f;
    public const float Road3PosY = -2.625f;
}
