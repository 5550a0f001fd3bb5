using Zorvel.Config.Tables;

namespace Zorvel.Config;

/// <summary>A record of the configuration, and how it is made of the designers' tables.</summary>
/// <param name="Record">There is one of each type.</param>
/// <param name="Row">Its place on the developers' screen.</param>
/// <param name="Member">The text of the game settings that holds it.</param>
/// <param name="VersionKey">Keeps the version that a developer tries out; none for a record that is never tried out.</param>
/// <param name="Make">The record as one version of the tables has it; nothing for a version that was not chosen.</param>
public sealed record ConfigTable(Type Record, int Row, string Member, string? VersionKey, Func<ISheetSource, int, Task<object?>> Make)
{
    /// <summary>The version of a table that nobody wants to try out.</summary>
    public const int NotChosen = -1;

    /// <summary>In the order in which they are fetched.</summary>
    public static IReadOnlyList<ConfigTable> All { get; } =
    [
        Of(6, "app_config", static sheets => new AppConverter(sheets)) with { VersionKey = "cfg_app_cfg_config" },
        Of(8, "energy_config", static sheets => new EnergyConverter(sheets)),
        Of(18, "shop_param", static sheets => new ShopParamConverter(sheets)),
        Of(19, "shop_meta_config", static sheets => new ShopMetaConverter(sheets)) with { VersionKey = "cfg_shop_meta" },
        Of(20, "shop_products_config", static sheets => new ShopProductsConverter(sheets)) with { VersionKey = "cfg_shop_products" },
        Of(17, "ads_config", static sheets => new AdsConverter(sheets)),
        Of(16, "enemy_stage_hp_config", static sheets => new EnemyHpConverter(sheets)) with { VersionKey = "cfg_enemy_hp_coef_config" },
        Of(33, "soft_currency_multiply_config", static sheets => new SoftCurrencyMultiplyConverter(sheets)),
        Of(24, "reward_level_config", static sheets => new RewardLevelConverter(sheets)),
        Of(15, "price_blocks_config", static sheets => new PriceBlocksConverter(sheets)),
        Of(14, "upgrade_blocks_config", static sheets => new UpgradeBlocksConverter(sheets)),
        Of(9, "weapon_param_config", static sheets => new WeaponParamConverter(sheets)),
        Of(10, "adaptive_balance_config", static sheets => new AdaptiveBalanceConfigConverter(sheets)),
        Of(11, "weapon_level_kit_config", static sheets => new WeaponLevelKitConverter(sheets)),
        Of(22, "daily_quest_param", static sheets => new DailyQuestParamConverter(sheets)),
        Of(3, "game_boost_offer_config", static sheets => new GameBoostOfferConverter(sheets)),
        Of(2, "daily_offer_config", static sheets => new DailyOfferConfigConverter(sheets)),
        Of(21, "daily_quest_config", static sheets => new DailyQuestConfigConverter(sheets)),
        Of(29, "backpack_config", static sheets => new BackpackConfigConverter(sheets)),
        Of(28, "slot_level_limitation_config", static sheets => new SlotLevelLimitationConfigConverter(sheets)),
        Of(26, "weapon_global_leveling_config", static sheets => new WeaponGlobalLevelingConverter(sheets)),
        Of(12, "weapon_migration_config", static sheets => new WeaponMigrationConverter(sheets)),
        Of(25, "enemy_evo_coefs_config", static sheets => new EnemyEvoCoefConverter(sheets)),
        Of(13, "enemy_base_hp_config", static sheets => new EnemyBaseHpConverter(sheets)),
        Of(36, "soft_currency_boss_config", static sheets => new SoftCurrencyBossConverter(sheets)),
        Of(34, "soft_currency_enemy_config", static sheets => new SoftCurrencyEnemyConverter(sheets)),
        Of(35, "soft_currency_tower_config", static sheets => new SoftCurrencyTowerConverter(sheets)),
        Of(37, "soft_currency_other_config", static sheets => new SoftCurrencyOtherConverter(sheets)),
        Of(27, "weapon_rarity_effect_param_config", static sheets => new WeaponRarityEffectParamConverter(sheets)),
        Of(23, "boss_rewards_config", static sheets => new BossRewardsConfigConverter(sheets)),
        Of(1, "evo_pack_offer_config", static sheets => new EvoPackOfferConverter(sheets)),
        Of(7, "profile_config", static sheets => new ProfileConverter(sheets)),
        Of(30, "fuel_config", static sheets => new FuelConverter(sheets)),
        Of(4, "fuel_offer_config", static sheets => new FuelOfferConverter(sheets)),
        Of(31, "bubble_booster_config", static sheets => new BubbleBoosterConfigConverter(sheets)),
        Of(32, "checkpoint_config", static sheets => new CheckpointConfigConverter(sheets)),
        Of(5, "ads_tickets_offer_config", static sheets => new AdsTicketsConverter(sheets)),
        Of(0, "game_config", static sheets => new GameConverter(sheets)) with { VersionKey = null },
    ];

    public static ConfigTable Of<T>() => All.First(static table => table.Record == typeof(T));

    private static ConfigTable Of<T>(int row, string member, Func<ISheetSource, TableConverter<T>> converter) where T : class =>
        new(typeof(T), row, member, $"cfg_{member}", async (sheets, version) => await converter(sheets).GetConfig(version));
}

/// <summary>A record that the game cannot do without rows of. One that came without them gives way to the next source.</summary>
public interface INeedsRows
{
    bool HasRows { get; }
}
