namespace Zorvel.Data;

public static class WeaponTypes
{
    /// <summary>Every kind that there is, in the order of the enumeration.</summary>
    public static IReadOnlyList<WeaponType> All { get; } = [.. Enum.GetValues<WeaponType>().Where(static type => type != WeaponType.None)];
}
