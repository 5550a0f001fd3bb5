using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>Price and strength of every weapon; the nth row of a kind holds its nth evolution level.</summary>
public sealed class WeaponParamConfig
{
    public List<WeaponData> Data = [];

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
