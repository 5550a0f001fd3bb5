/*
 * Checks how a weapon's level decides its attack, its evolutions, its buffs and the price of the
 * next step. The constructor gives Saw a start power of 10, a factor of 1.5 and a table of three
 * levels. The tests move the level through Leveling and read the outcome from WeaponWorth and the
 * currency services, which share one account and so see each other's changes.
 */
using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Gameplay.Weapons;
using Zorvel.Services.Currencies;

namespace Zorvel.Tests.Weapons;

public sealed class StrengthTests : IDisposable
{
    private readonly WeaponAccount _account = new();

    public StrengthTests()
    {
        _account.Strengths.Data = [new() { WeaponType = WeaponType.Saw, AttackConfig = new() { StartAttackPower = 10, UpgradeCoef = 1.5f } }];
        _account.Levels.Saw =
        [
            Level(1, attack: 0, evolutions: 1),
            Level(2, attack: 1, evolutions: 2, BuffType.damage, 0.1f),
            Level(3, attack: 5, evolutions: 2),
        ];
    }

    private WeaponLevelingService Leveling => _account.Get<WeaponLevelingService>();

    public void Dispose() => _account.Dispose();

    [Fact]
    public void LevelsAddToTheAttackAndOpenEvolutions()
    {
        var weapons = _account.Get<WeaponWorth>();
        var saw = new WeaponData { weaponType = WeaponType.Saw, stage = 2 };
        // 100 × 1.15³ is about 152.09, given as a whole number.
        Assert.Equal(152, weapons.SoftPriceForOpenNextLevel(100, 1.15f, 3));
        // At stage 2 the attack is 10 × 1.5² = 22.5, given as 22. Level 1 has one evolution open,
        // so the first step up is still barred.
        Assert.Equal((22, false), (weapons.GetAttackPowerByWeapon(saw), Leveling.CanPassEvolution(0, WeaponType.Saw)));

        Leveling.UpgradeGlobalWeaponLevel(WeaponType.Saw);
        // Level 2 opens the second evolution: the step from 0 is free now, the one from 1 is not.
        Assert.Equal((24, true, false), (weapons.GetAttackPowerByWeapon(saw), Leveling.CanPassEvolution(0, WeaponType.Saw), Leveling.CanPassEvolution(1, WeaponType.Saw)));
        Assert.Equal([BuffType.damage], _account.RefreshedBuffs);

        Leveling.UpgradeGlobalWeaponLevel(WeaponType.Saw);
        // The table ends at level 3, so this third upgrade changes nothing.
        Leveling.UpgradeGlobalWeaponLevel(WeaponType.Saw);
        Assert.Equal(3, Leveling.GetGlobalWeaponLevel(WeaponType.Saw));
        Assert.Equal(0.2f, Leveling.GetAdditionalBuffValue(WeaponType.Saw, BuffType.damage, 2));
    }

    [Fact]
    public void EveryPriceMustBePaidAndWhatLacksCanBeGiven()
    {
        // Only one of the three currencies is at hand, which is not enough.
        _account.Get<HardCurrencyService>().Amount = 100;
        Assert.False(Leveling.CanUpgrade(WeaponType.Saw));
        Leveling.AddCurrencyForUpdateIfNeed(WeaponType.Saw);
        Assert.True(Leveling.CanUpgrade(WeaponType.Saw));
        // The hard currency already covers its price of 10 and stays as it was; the other two come
        // to exactly their prices. Nothing is spent yet.
        Assert.Equal((100, 20, 5), (
            _account.Get<HardCurrencyService>().Amount, _account.Get<GearsCurrencyService>().Amount,
            _account.Get<WeaponDetailsCurrencyService>().GetDetailsCount(WeaponType.Saw)));
    }

    /// <summary>A player whose level the table no longer has keeps its last one.</summary>
    [Fact]
    public void AShortenedTableLeavesThePlayerOnItsLastLevel()
    {
        Leveling.SetGlobalWeaponLevel(WeaponType.Saw, 9);
        // The last row answers for level 9. Its attack of 5 is the whole bonus, not added to the 1
        // of the row before.
        Assert.Equal((5, true, false), (Leveling.GetAdditionalBaseAttackValue(WeaponType.Saw), Leveling.IsMaxLevel(WeaponType.Saw), Leveling.CanUpgrade(WeaponType.Saw)));
    }

    /// <summary>
    /// Each level asks the same three prices, so every upgrade needs all three currencies.
    /// </summary>
    private static WeaponLevelingData Level(int level, int attack, int evolutions, BuffType buff = BuffType.none, float gain = 0) => new()
    {
        level = level,
        levelGainData = new()
        {
            additionalDamageValue = attack, openedEvolution = evolutions,
            buffGainData = new() { buffType = buff, additionalDamageValue = gain },
        },
        prices =
        [
            new() { currencyType = CurrencyType.HardCurrency, price = 10 }, new() { currencyType = CurrencyType.Gears, price = 20 },
            new() { currencyType = CurrencyType.GunDetails, price = 5 },
        ],
    };
}
