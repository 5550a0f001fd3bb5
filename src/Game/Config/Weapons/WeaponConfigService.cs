/*
 * Looks up weapon rows by kind, then by position or by Number. Each call filters the list anew and
 * keeps its order, so the order of the table decides what the positional methods return. A kind
 * without rows makes the lookups throw.
 */
using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>Price and strength of weapons by kind and evolution level.</summary>
public sealed class WeaponConfigService(IConfigService config)
{
    public int GetWeaponPrice(WeaponType weaponType) => Rows(weaponType).First().PriceData.Price;

    public WeaponBoosterData GetWeaponBoosterData(WeaponType weaponType) => Rows(weaponType).First().BoosterData;

    /// <summary>
    /// Index counts from zero within the kind: 0 is its first row, and an index past its last row
    /// throws.
    /// </summary>
    public WeaponUpgradeAttackConfig GetWeaponLevelUpgradeConfig(WeaponType weaponType, int index = 0) =>
        Rows(weaponType).ElementAt(index).AttackConfig;

    public WeaponUpgradePriceConfig GetWeaponUpgradePriceConfig(WeaponType weaponType, int index) =>
        Rows(weaponType).ElementAt(index).PriceConfig;

    /// <summary>
    /// Compares the row's own Number, not its position.
    /// </summary>
    public WeaponParamConfig.WeaponData GetWeaponDataByLevel(WeaponType weaponType, int level) =>
        Rows(weaponType).First(row => row.Number == level);

    private IEnumerable<WeaponParamConfig.WeaponData> Rows(WeaponType weaponType) =>
        config.WeaponParamConfig.Data.Where(row => row.WeaponType == weaponType);
}
