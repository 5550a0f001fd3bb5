namespace Zorvel.Data;

/// <summary>The weapon that one saved block carries, compared by identity.</summary>
public sealed class WeaponData
{
    public WeaponType weaponType;
    public int level;
    public int stage;
}

/// <summary>The account-wide level of one weapon kind.</summary>
public sealed class WeaponLevelingSetup
{
    public WeaponType Type;
    public int Level;
}

/// <summary>The weapon details gathered for one weapon kind.</summary>
public sealed class WeaponDetailSetup
{
    public WeaponType Type;
    public int Details;
}

/// <summary>The close, medium and far weapon a mode currently sells, and how far its roulette has come.</summary>
public sealed class WeaponKit
{
    public List<WeaponType> currentKit = [];
    public int kitConfigIndex;
    public int lastLevelRouletteShown;
}

/// <summary>The weapon kinds that have ever been in a kit.</summary>
public sealed class WeaponKitStatic
{
    public List<WeaponType> alreadyUsedTypes = [];
}

/// <summary>How likely random weapon details are to be of each weapon kind.</summary>
public sealed class WeaponDetailsWeightData
{
    private const float StartWeight = 10f;

    public List<WeaponDetailWeight>? WeightsData;

    public void FirstInit() =>
        WeightsData = [.. WeaponTypes.All.Select(static type => new WeaponDetailWeight { WeaponType = type, Weight = StartWeight })];
}

/// <summary>How likely random weapon details are to be of one weapon kind.</summary>
public sealed class WeaponDetailWeight
{
    public WeaponType WeaponType;
    public float Weight;
}
