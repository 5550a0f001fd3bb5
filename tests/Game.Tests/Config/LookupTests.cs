/*
 * Checks how config records answer questions about their own rows: prices, coefficients, boss
 * coins, equipment effects and shop products. Each test builds a small record in memory, calls one
 * or two lookups and compares the answer, with no files or services involved. The cases
 * concentrate on the edges, such as a level before the first row, after the last one, or missing
 * from the table.
 */
using Zorvel.Config;
using Zorvel.Data;

namespace Zorvel.Tests.Config;

public class LookupTests
{
    /// <summary>
    /// Only an exact level matches. Both -3 and 5 miss, and the answer is the first row's 10, not
    /// the nearest row's price.
    /// </summary>
    [Theory]
    [InlineData(-3, 10)]
    [InlineData(1, 20)]
    [InlineData(5, 10)]
    public void Block_prices_fall_back_to_the_first_row(int blocks, int price)
    {
        var config = new PriceBlocksConfig { Data = [new() { Level = 0, Price = 10 }, new() { Level = 1, Price = 20 }] };

        Assert.Equal(price, config.GetPrice(blocks));
    }

    /// <summary>
    /// The chosen row is the last one whose start is not above the level: 15 lies between 10 and
    /// 20, so row 1. A level below every start still gets row 0.
    /// </summary>
    [Theory]
    [InlineData(-1, 0)]
    [InlineData(15, 1)]
    [InlineData(20, 2)]
    [InlineData(500, 2)]
    public void Coefficients_hold_from_their_level_on(int level, int row)
    {
        int[] starts = [0, 10, 20];
        var config = new EnemyEvoCoefsConfig
        {
            HealthChangeCoef = [.. starts.Select(start => new HealthChangeCoefData { changeHealthCoefLevel = start })],
            AttackChangeCoef = [.. starts.Select(start => new AttackChangeCoefData { changeAttackCoefLevel = start })],
        };

        Assert.Equal((row, row), (config.GetHealthContainerIndex(level), config.GetAttackContainerIndex(level)));
    }

    /// <summary>
    /// A missing hit, plain damage and damage of the boss itself pay nothing. Only the 7 for
    /// grenades and the 8 for the player's gun are set by the test; the 2, 3 and 4 come from
    /// SoftCurrencyBossConfig itself.
    /// </summary>
    public static TheoryData<DamageData?, float> BossHits => new()
    {
        { null, 0 },
        { new DamageData(5, DamageType.DirectHit), 0 },
        { new BossDamageData(5), 0 },
        { new WeaponDamageData(WeaponType.Saw, DamageType.DirectHit), 3 },
        { new WeaponDamageData(WeaponType.FlameThrower, DamageType.AOE), 2 },
        { new WeaponDamageData(WeaponType.None, DamageType.DirectHit), 4 },
        { new BoosterDamageData(BoosterType.Grenade, DamageType.AOE), 7 },
        { new BoosterDamageData(BoosterType.SawBoost, DamageType.AOE), 4 },
        { new PlayerWeaponDamageData(new DamageData(), PlayerWeaponType.Shotgun), 8 },
    };

    [Theory]
    [MemberData(nameof(BossHits))]
    public void Hits_on_a_boss_pay_by_their_kind(DamageData? hit, float coins)
    {
        var config = new SoftCurrencyBossConfig { GrenadeCoinsForBossDamage = 7, GunCoinsForBossDamage = 8 };

        Assert.Equal(coins, config.GetCoinsAmountBossDamage(hit));
    }

    /// <summary>
    /// Level 3 expects 10 * 2 * 2 = 40, and rarity 1 at level 2 expects 10 * 2 * 3 = 60. The rows
    /// above level 3 lie past ChangeFormulaLevel, where the containers take part; level 6 still has
    /// the 80 of level 5.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 10)]
    [InlineData(0, 3, 40)]
    [InlineData(1, 2, 60)]
    [InlineData(0, 4, 60)]
    [InlineData(0, 5, 80)]
    [InlineData(0, 6, 80)]
    [InlineData(0, 7, 160)]
    [InlineData(0, 11, 960)]
    public void Equipment_grows_with_rarity_and_level(int rarity, int level, long effect)
    {
        var item = new PlayerStuffData { stuffType = PlayerStuffType.Booster, rarityIndex = rarity, levelNum = level };
        // Without its config attached, an item answers 0 instead of throwing.
        Assert.Equal(0, item.Effect());

        // The bare Weapon row comes first so that picking a row by position instead of by
        // StuffType would fail.
        item.RarityEffectParamConfigConfig = new WeaponRarityEffectParamConfig
        {
            Data =
            [
                new() { StuffType = PlayerStuffType.Weapon },
                new()
                {
                    StuffType = PlayerStuffType.Booster,
                    ChangeFormulaLevel = 3,
                    StartEffect = 10,
                    UpEffectCoefByLvl = 2,
                    EffectMultiplierByRarity = 3,
                    ChangeCoefContainers =
                    [
                        new() { ChangeCoefLevel = 3, MultiplierCoef = 0.5f, MagicCoef = 1 },
                        new() { ChangeCoefLevel = 5, MultiplierCoef = 1, MagicCoef = 1 },
                        new() { ChangeCoefLevel = 10, MultiplierCoef = 1, MagicCoef = 1 },
                    ],
                },
            ],
        };

        Assert.Equal(effect, item.Effect());
    }

    /// <summary>
    /// Both Reward types are dropped, and the remaining products keep their order.
    /// </summary>
    [Fact]
    public void The_store_learns_only_of_what_is_sold()
    {
        ShopType[] types = [ShopType.GemsCurrency, ShopType.RewardGems, ShopType.DailyOffer, ShopType.RewardFuel];
        var config = new ShopProductsConfig
        {
            Products = [.. types.Select(type => new ShopData { ProductId = $"{type}", Type = type })],
        };

        Assert.Equal(["GemsCurrency", "DailyOffer"], config.ConsumableProducts().Select(product => product.Id));
    }
}
