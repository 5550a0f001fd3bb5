using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>Price and strength of every weapon; the nth row of a kind holds its nth evolution level.</summary>
public sealed class WeaponParamConfig : INeedsRows
{
    public List<WeaponData> Data = [];

    bool INeedsRows.HasRows => Data.Count > 0;

    /// <summary>Price and strength of one weapon kind at one evolution level.</summary>
    public sealed class WeaponData
    {
        public int Number;
        public WeaponType WeaponType;
        public WeaponPriceData PriceData = new();
        public WeaponBoosterData BoosterData = new();
        public WeaponUpgradePriceConfig PriceConfig;
        public WeaponUpgradeAttackConfig AttackConfig = new();
    }
}

/// <summary>What buying a weapon costs.</summary>
public sealed class WeaponPriceData
{
    public WeaponType Weapon;
    public int Price;
}

/// <summary>Strength and price of a weapon's booster.</summary>
public sealed class WeaponBoosterData
{
    public float BoosterCoef;
    public int AbilityCost;
}

/// <summary>How a weapon attacks at one evolution level.</summary>
public sealed class WeaponUpgradeAttackConfig
{
    public float StartAttackPower;
    public float CritChance = 0.02f;
    public float CritDamageScale = 1.5f;
    public float UpgradeCoef;
    public float AttackTime;
    public float ReloadTime;
}

/// <summary>What upgrading and evolving a weapon costs at one evolution level.</summary>
public struct WeaponUpgradePriceConfig
{
    public float StartPrice;
    public int EvolutionPrice;
    public float UpgradeCoef;
}

/// <summary>The names that the tables give the weapon kinds.</summary>
public static class WeaponWords
{
    public static IReadOnlyDictionary<string, WeaponType> All { get; } = new Dictionary<string, WeaponType>
    {
        ["Saw"] = WeaponType.Saw,
        ["Flame"] = WeaponType.FlameThrower,
        ["Machinegun"] = WeaponType.MachineGun,
        ["Rocket"] = WeaponType.Rocket,
        ["Laser"] = WeaponType.Laser,
        ["Boomerang"] = WeaponType.Boomerang,
        ["Shocker"] = WeaponType.Shocker,
        ["Cryo Flame"] = WeaponType.CryoFlame,
        ["Plasma Gun"] = WeaponType.PlasmaGun,
    };
}
