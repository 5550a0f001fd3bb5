using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Gameplay.Stats;
using Zorvel.Gameplay.Towers;

namespace Zorvel.Gameplay.Weapons;

/// <summary>What a weapon is worth: how hard it hits at each stage and evolution level, and what the next step costs.</summary>
public sealed class WeaponWorth(WeaponConfigList weaponConfigList, WeaponConfigService weaponConfigService, WeaponLevelingService weaponLevelingService)
{
    /// <summary>The last evolution level of a kind.</summary>
    public int LastLevelByType(WeaponType weaponType) => weaponConfigList.LastLevelByType(weaponType);

    /// <summary>Without the account-wide level.</summary>
    private float GetCurrentDamage(WeaponData weaponData)
    {
        var attack = weaponConfigService.GetWeaponLevelUpgradeConfig(weaponData.weaponType, weaponData.level);
        return CalculateWeaponAttack(attack.StartAttackPower, attack.UpgradeCoef, weaponData.stage);
    }

    public int GetAttackPowerByWeapon(WeaponData weaponData) =>
        Round(GetCurrentDamage(weaponData) + weaponLevelingService.GetAdditionalBaseAttackValue(weaponData.weaponType));

    /// <summary>What boosters build on.</summary>
    public int GetBaseEvoAttackByWeapon(WeaponData weaponData) =>
        Round(weaponConfigService.GetWeaponLevelUpgradeConfig(weaponData.weaponType, weaponData.level).StartAttackPower);

    /// <summary>The attack with all buffs.</summary>
    public int GetRealAttackPowerByWeapon(BlockWeapon weapon) => Round(weapon.CurrentAttackPower);

    /// <summary>The attack after the next evolution, with the buffs that the weapon has.</summary>
    public int GetNextLvlAttackPower(BlockWeapon weapon)
    {
        var (type, level) = (weapon.WeaponData.weaponType, weapon.WeaponData.level);
        var next = new WeaponData { weaponType = type, level = Math.Min(level + 1, LastLevelByType(type)) };

        // Only a locked evolution comes with the next level of the kind.
        var attack = GetCurrentDamage(next) + (weaponLevelingService.CanPassEvolution(level, type)
            ? weaponLevelingService.GetAdditionalBaseAttackValue(type)
            : weaponLevelingService.GetNextLvlAdditionalBaseAttackValue(type));
        return Round(weapon.WeaponStats.AttackPower.RecalculateWithCustomModifier(new LevelModifier(attack)));
    }

    /// <summary>The coins for the next stage of a block's weapon, or for the evolution that follows the last one.</summary>
    public int GetUpgradePrice(BlockData blockData)
    {
        var (type, level) = (blockData.weaponData!.weaponType, blockData.weaponData.level);
        if (BlocksProgressHandler.IsWeaponMaxStageReached(blockData))
            return EvoPriceForOpenNextLevel(type, level);
        var prices = weaponConfigService.GetWeaponUpgradePriceConfig(type, level);
        return SoftPriceForOpenNextLevel(prices.StartPrice, prices.UpgradeCoef, blockData.weaponData.stage);
    }

    public int SoftPriceForOpenNextLevel(float startPrice, float priceCoef, int stage) => (int)(startPrice * MathF.Pow(priceCoef, stage));

    private int EvoPriceForOpenNextLevel(WeaponType weaponType, int weaponLevel) =>
        weaponConfigService.GetWeaponUpgradePriceConfig(weaponType, Math.Min(weaponLevel, LastLevelByType(weaponType))).EvolutionPrice;

    private static float CalculateWeaponAttack(float startPower, float coef, int stage)
    {
        for (; stage > 0; stage--)
            startPower *= coef;
        return startPower;
    }

    private static int Round(float attack) => (int)Math.Round((double)attack);
}
