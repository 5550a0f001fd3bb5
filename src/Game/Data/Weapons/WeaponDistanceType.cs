namespace Zorvel.Data;

/// <summary>How far a kind of weapon reaches.</summary>
public enum WeaponDistanceType
{
    close = 0,
    medium = 1,
    far = 2,
}
