namespace Zorvel.Data;

/// <summary>A weapon kind with the template of each of its evolution levels.</summary>
public record WeaponConfig(WeaponType WeaponType, IReadOnlyList<string> Templates)
{
    public WeaponDistanceType DistanceType => WeaponType.ToDistanceType();

    public int MaxLevel => Templates.Count - 1;
}
