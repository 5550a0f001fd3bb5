namespace Zorvel.Data;

/// <summary>The reach of one weapon kind and the template of each of its evolution levels.</summary>
public record WeaponConfig(WeaponType WeaponType, WeaponDistanceType DistanceType, IReadOnlyList<string> Templates)
{
    public int MaxLevel => Templates.Count - 1;
}
