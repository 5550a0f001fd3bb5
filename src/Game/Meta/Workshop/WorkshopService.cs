using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Gameplay.Towers;
using Zorvel.Gameplay.Weapons;
using Zorvel.Meta.Profile;
using Zorvel.Services.Analytics;
using Zorvel.Services.Currencies;

namespace Zorvel.Meta.Workshop;

/// <summary>Sells the levels of the weapon kinds, and knows what they are worth.</summary>
public sealed class WorkshopService(
    WeaponLevelingService leveling, WeaponConfigService weaponConfigs, IWeaponInteractionSystem tower, AnalyticsService analytics,
    WeaponDetailsCurrencyService details, GearsCurrencyService gears, HardCurrencyService gems, ProfileService profile)
{
    /// <summary>Of a weapon that was just bought.</summary>
    public int GetCurrentLevelDamage(WeaponType type) => Damage(type, leveling.GetAdditionalBaseAttackValue(type));

    public int GetNextLevelDamage(WeaponType type) => Damage(type, Next(type).levelGainData.additionalDamageValue);

    /// <summary>That of the last level once it is reached.</summary>
    public LevelPrice GetPrice(WeaponType type)
    {
        var prices = Next(type).prices;
        return new LevelPrice(
            Of(CurrencyType.GunDetails, details.GetDetailsCount(type)), Of(CurrencyType.Gears, gears.Amount), Of(CurrencyType.HardCurrency, gems.Amount));

        LevelCost Of(CurrencyType currency, long held) => new(held, prices.Find(price => price.currencyType == currency)?.price ?? 0);
    }

    /// <summary>Pays for the next level and lets the weapons on the tower feel it.</summary>
    /// <returns>None if something is lacking or the last level is reached; then nothing is spent.</returns>
    public LevelGain? TryUpgrade(WeaponType type)
    {
        if (!leveling.CanUpgrade(type))
            return null;
        var price = GetPrice(type);
        details.Spend(type, price.Details.Needed);
        gears.Spend(price.Gears.Needed);
        analytics.HardOutcome(price.Gems.Needed, gems.Amount, HardCurrencyOutcomePlaces.GlobalLevelingUpgrade);
        gems.Spend(price.Gems.Needed);
        leveling.UpgradeGlobalWeaponLevel(type);
        tower.RefreshWeaponBaseAttackValue(type);
        var isEvolution = leveling.IsCurrentLevelUpgradeOpenedEvolution(type);
        var exp = profile.AddExp(isEvolution ? PlaceType.Evo : PlaceType.WeaponLevel);
        return new LevelGain(isEvolution, IsMilestone: isEvolution || leveling.IsCurrentLevelUpgradeImprovedBuff(type), exp);
    }

    private WeaponLevelingData Next(WeaponType type) => leveling.GetNextLevelingWeaponData(type)!;

    private int Damage(WeaponType type, float added) => (int)MathF.Round(weaponConfigs.GetWeaponLevelUpgradeConfig(type).StartAttackPower + added);
}

/// <summary>What a level of a weapon kind costs.</summary>
public readonly record struct LevelPrice(LevelCost Details, LevelCost Gears, LevelCost Gems);

/// <summary>One currency of a price, and how much of it the player has.</summary>
public readonly record struct LevelCost(long Held, int Needed)
{
    public bool IsLacking => Held < Needed;
}

/// <summary>What a level that was just bought has brought.</summary>
/// <param name="IsMilestone">An evolution or a better buff.</param>
/// <param name="Exp">For the player's profile.</param>
public readonly record struct LevelGain(bool IsEvolution, bool IsMilestone, int Exp);
