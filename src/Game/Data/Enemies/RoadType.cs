namespace Zorvel.Data;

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
