namespace Zorvel.Data;

/// <summary>What brings a special enemy.</summary>
public enum SpecialSpawnType
{
    None = -1,
    Delay = 0,
    Distance = 1,
}
