using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Progress;
using Zorvel.Services.Currencies;

namespace Zorvel.Gameplay.Weapons;

/// <summary>
/// The level that each weapon kind has for good, whatever happens to the tower. It adds to the kind's attack, makes
/// buffs stronger, and opens evolutions.
/// </summary>
public sealed class WeaponLevelingService(
    IConfigService configService,
    IWeaponProgress weaponProgress,
    HardCurrencyService hardCurrencyService,
    GearsCurrencyService gearsCurrencyService,
    WeaponDetailsCurrencyService weaponDetailsCurrencyService)
{
    /// <summary>The level of the game from which on kinds can be raised.</summary>
    public const int OpeningLevel = 2;

    public event Action? OnGlobalWeaponLevelUpgraded;

    /// <summary>A new level makes a buff of the kind stronger.</summary>
    public event Action<WeaponType, BuffType>? OnBuffUpgraded;

    /// <summary>The player has more or less of what levels cost.</summary>
    public event Action? OnBalanceUpdated
    {
        add
        {
            hardCurrencyService.OnAmountUpdated += value;
            gearsCurrencyService.OnAmountUpdated += value;
            weaponDetailsCurrencyService.OnAmountUpdated += value;
        }
        remove
        {
            hardCurrencyService.OnAmountUpdated -= value;
            gearsCurrencyService.OnAmountUpdated -= value;
            weaponDetailsCurrencyService.OnAmountUpdated -= value;
        }
    }

    public WeaponGlobalLevelingConfig GlobalLevelingConfig => configService.WeaponGlobalLevelingConfig;

    /// <summary>The highest level of the table that the player has reached.</summary>
    public int GetGlobalWeaponLevel(WeaponType type) => Current(type).level;

    public int GetMaxLevel(WeaponType type) => Rows(type)[^1].level;

    public bool IsMaxLevel(WeaponType type) => weaponProgress.GetWeaponLevel(type) >= GetMaxLevel(type);

    public WeaponLevelingData? GetCurrentWeaponLevelingData(WeaponType type) => FindCurrent(type);

    public WeaponLevelingData? GetNextLvlWeaponLevelingData(WeaponType type) =>
        Find(type, weaponProgress.GetWeaponLevel(type) + 1);

    /// <summary>The present row once there is no next one.</summary>
    public WeaponLevelingData? GetNextLevelingWeaponData(WeaponType type) =>
        IsMaxLevel(type) ? FindCurrent(type) : GetNextLvlWeaponLevelingData(type);

    public WeaponLevelingData? GetLevelingWeaponData(WeaponType type, int level) =>
        IsMaxLevel(type) ? FindCurrent(type) : Find(type, level);

    public float GetAdditionalBaseAttackValue(WeaponType type) => FindCurrent(type)?.levelGainData.additionalDamageValue ?? 0;

    public float GetNextLvlAdditionalBaseAttackValue(WeaponType type) =>
        GetNextLvlWeaponLevelingData(type)?.levelGainData.additionalDamageValue ?? 0;

    /// <summary>What the newest level that improves a buff adds to it.</summary>
    public float GetAdditionalBuffValue(WeaponType type, BuffType buffType, int buffLevel)
    {
        if (FindCurrent(type) is not { } current)
            return 0;
        var gain = Rows(type).LastOrDefault(row => row.level <= current.level && row.levelGainData.buffGainData.buffType == buffType);
        return gain?.levelGainData.buffGainData.additionalDamageValue * buffLevel ?? 0;
    }

    /// <summary>Whether a weapon may leave an evolution level, counted from 0.</summary>
    public bool CanPassEvolution(int evolutionIndex, WeaponType type) =>
        Current(type).levelGainData.openedEvolution >= evolutionIndex + 2;

    /// <summary>Whether a later level still opens an evolution.</summary>
    public bool HasClosedEvolution(WeaponType type) => Current(type).levelGainData.openedEvolution < Rows(type)[^1].levelGainData.openedEvolution;

    public bool HasEnoughCurrency(CurrencyType currencyType, WeaponType type, int cost) => Balance(currencyType, type) >= cost;

    public bool CanUpgrade(WeaponType type) =>
        !IsMaxLevel(type) && GetNextLvlWeaponLevelingData(type) is { } next
        && next.prices.TrueForAll(price => HasEnoughCurrency(price.currencyType, type, price.price));

    /// <summary>One level up; it is up to the caller that it is paid.</summary>
    public void UpgradeGlobalWeaponLevel(WeaponType type)
    {
        if (IsMaxLevel(type))
            return;
        var level = weaponProgress.GetWeaponLevel(type) + 1;
        weaponProgress.SetWeaponLevel(type, level, notify: true);
        CheckForBuffUpgraded(type, level);
        OnGlobalWeaponLevelUpgraded?.Invoke();
    }

    public void SetGlobalWeaponLevel(WeaponType type, int level)
    {
        weaponProgress.SetWeaponLevel(type, level, notify: true);
        OnGlobalWeaponLevelUpgraded?.Invoke();
    }

    public bool IsCurrentLevelUpgradeOpenedEvolution(WeaponType type)
    {
        var current = Current(type);
        return current.levelGainData.openedEvolution > (Find(type, current.level - 1)?.levelGainData.openedEvolution ?? int.MaxValue);
    }

    public bool IsCurrentLevelUpgradeImprovedBuff(WeaponType type) =>
        Current(type).levelGainData.buffGainData.buffType != BuffType.none;

    /// <summary>Gives exactly what is missing for the next level.</summary>
    public void AddCurrencyForUpdateIfNeed(WeaponType type)
    {
        if (IsMaxLevel(type))
            return;
        foreach (var price in GetNextLvlWeaponLevelingData(type)?.prices ?? [])
            AddEnoughCurrency(price.currencyType, type, price.price);
    }

    public void AddEnoughCurrency(CurrencyType currencyType, WeaponType type, int cost)
    {
        var missing = cost - Balance(currencyType, type);
        if (missing <= 0)
            return;
        if (currencyType == CurrencyType.GunDetails)
            weaponDetailsCurrencyService.Add(type, (int)missing);
        else if (currencyType == CurrencyType.Gears)
            gearsCurrencyService.Add(missing);
        else
            hardCurrencyService.Add(missing);
    }

    private void CheckForBuffUpgraded(WeaponType type, int level)
    {
        if (GetLevelingWeaponData(type, level)?.levelGainData.buffGainData.buffType is { } buff and not BuffType.none)
            OnBuffUpgraded?.Invoke(type, buff);
    }

    private long Balance(CurrencyType currencyType, WeaponType type) => currencyType switch
    {
        CurrencyType.HardCurrency => hardCurrencyService.Amount,
        CurrencyType.Gears => gearsCurrencyService.Amount,
        CurrencyType.GunDetails => weaponDetailsCurrencyService.GetDetailsCount(type),
        _ => throw new ArgumentOutOfRangeException(nameof(currencyType), currencyType, null),
    };

    private WeaponLevelingData[] Rows(WeaponType type) => GlobalLevelingConfig.GetWeaponLevelingData(type) ?? [];

    private WeaponLevelingData? Find(WeaponType type, int level) => Array.Find(Rows(type), row => row.level == level);

    private WeaponLevelingData Current(WeaponType type) =>
        FindCurrent(type) ?? throw new KeyNotFoundException($"No levels are configured for {type}.");

    /// <summary>A table that was shortened leaves the player on its last level.</summary>
    private WeaponLevelingData? FindCurrent(WeaponType type)
    {
        var level = weaponProgress.GetWeaponLevel(type);
        return Array.FindLast(Rows(type), row => row.level <= level);
    }
}
