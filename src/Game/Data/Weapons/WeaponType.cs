namespace Zorvel.Data;

/// <summary>The kinds of weapon a tower block can carry.</summary>
public enum WeaponType
{
    None = 0,
    Saw = 1,
    FlameThrower = 2,
    MachineGun = 3,
    Rocket = 4,
    Laser = 5,
    Boomerang = 6,
    Shocker = 7,
    CryoFlame = 8,
    PlasmaGun = 9,
}

public static class WeaponTypes
{
    /// <summary>Every kind that there is, in the order of the enumeration.</summary>
    public static IReadOnlyList<WeaponType> All { get; } = [.. Enum.GetValues<WeaponType>().Where(static type => type != WeaponType.None)];
}

/// <summary>How far a kind of weapon reaches.</summary>
public enum WeaponDistanceType
{
    close = 0,
    medium = 1,
    far = 2,
}

public static class WeaponDistances
{
    public static WeaponDistanceType ToDistanceType(this WeaponType weaponType) => weaponType switch
    {
        WeaponType.Saw or WeaponType.Boomerang or WeaponType.Shocker => WeaponDistanceType.close,
        WeaponType.FlameThrower or WeaponType.Laser or WeaponType.CryoFlame => WeaponDistanceType.medium,
        WeaponType.MachineGun or WeaponType.Rocket or WeaponType.PlasmaGun => WeaponDistanceType.far,
        _ => throw new ArgumentOutOfRangeException(nameof(weaponType), weaponType, null),
    };
}

/// <summary>The kinds of weapon the hero holds.</summary>
public enum PlayerWeaponType
{
    Shotgun = 0,
}
