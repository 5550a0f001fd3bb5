/*
 * Ties each configuration record to its text in the game settings, the key of its chosen version
 * and the function that builds it. GoogleConfigService walks All from the top, looks up the
 * version under VersionKey, or takes NotChosen where there is no key, and calls Make. A record
 * that comes back is stored under its type, so a second entry of the same type would replace the
 * first. Entries are awaited one at a time and an exception ends the walk, so an entry's place
 * decides what is still fetched when another fails. Of makes the entries, and Parameters goes
 * through it with a ParameterConverter.
 */
using Zorvel.Config.Overrides;
using Zorvel.Data;
using Zorvel.Framework.Vexo;

namespace Zorvel.Config.Tables;

/// <summary>A record of the configuration, and how it is made of the designers' tables.</summary>
/// <param name="Record">There is one of each type.</param>
/// <param name="Member">The text of the game settings that holds it.</param>
/// <param name="VersionKey">Keeps the version that a developer tries out; none for a record that is never tried out.</param>
/// <param name="Make">The record as one version of the tables has it; nothing for a version that was not chosen.</param>
public sealed record ConfigTable(Type Record, string Member, string? VersionKey, Func<ISheetSource, int, Task<object?>> Make)
{
    /// <summary>The version of a table that nobody wants to try out.</summary>
    public const int NotChosen = -1;

    /// <summary>In the order in which they are fetched.</summary>
    public static IReadOnlyList<ConfigTable> All { get; } =
    [
        Parameters<AppConfig>(nameof(VexoKitGameConfig.app_config), PrefsKey.APP_CONFIG, "App config", SheetConst.GAME_ID, "946224398"),
        Of(nameof(VexoKitGameConfig.energy_config), PrefsKey.ENERGY_CONFIG, static sheets => new EnergyConverter(sheets)),
        Parameters<ShopParam>(nameof(VexoKitGameConfig.shop_param), PrefsKey.SHOP_PARAM, "Shop param", SheetConst.SHOP_ID, "1539639780"),
        Of(nameof(VexoKitGameConfig.shop_meta_config), PrefsKey.SHOP_META, static sheets => new ShopMetaConverter(sheets)),
        Of(nameof(VexoKitGameConfig.shop_products_config), PrefsKey.SHOP_PRODUCTS, static sheets => new ShopProductsConverter(sheets)),
        Of(nameof(VexoKitGameConfig.ads_config), PrefsKey.ADS_CONFIG, static sheets => new AdsConverter(sheets)),
        Of(nameof(VexoKitGameConfig.enemy_stage_hp_config), PrefsKey.ENEMY_HP_COEF_CONFIG, static sheets => new EnemyHpConverter(sheets)),
        Of(nameof(VexoKitGameConfig.soft_currency_multiply_config), PrefsKey.SOFT_CURRENCY_MULTIPLY_CONFIG, static sheets => new SoftCurrencyMultiplyConverter(sheets)),
        Parameters<RewardLevelConfig>(nameof(VexoKitGameConfig.reward_level_config), PrefsKey.REWARD_LEVEL_CONFIG, "Reward level config", SheetConst.LEVEL_ID, "28808061"),
        Of(nameof(VexoKitGameConfig.price_blocks_config), PrefsKey.PRICE_BLOCKS_CONFIG, static sheets => new PriceBlocksConverter(sheets)),
        Of(nameof(VexoKitGameConfig.upgrade_blocks_config), PrefsKey.UPGRADE_BLOCKS_CONFIG, static sheets => new UpgradeBlocksConverter(sheets)),
        Of(nameof(VexoKitGameConfig.weapon_param_config), PrefsKey.WEAPON_PARAM_CONFIG, static sheets => new WeaponParamConverter(sheets)),
        Of(nameof(VexoKitGameConfig.adaptive_balance_config), PrefsKey.ADAPTIVE_BALANCE_CONFIG, static sheets => new AdaptiveBalanceConfigConverter(sheets)),
        Of(nameof(VexoKitGameConfig.weapon_level_kit_config), PrefsKey.WEAPON_LEVEL_KIT_CONFIG, static sheets => new WeaponLevelKitConverter(sheets)),
        Of(nameof(VexoKitGameConfig.daily_quest_param), PrefsKey.DAILY_QUEST_PARAM, static sheets => new DailyQuestParamConverter(sheets)),
        Parameters<GameBoostOfferConfig>(nameof(VexoKitGameConfig.game_boost_offer_config), PrefsKey.GAME_BOOST_OFFER_CONFIG, "Game Boost param", SheetConst.OFFERS_ID, "475422959"),
        Of(nameof(VexoKitGameConfig.daily_offer_config), PrefsKey.DAILY_OFFER_CONFIG, static sheets => new DailyOfferConfigConverter(sheets)),
        Of(nameof(VexoKitGameConfig.daily_quest_config), PrefsKey.DAILY_QUEST_CONFIG, static sheets => new DailyQuestConfigConverter(sheets)),
        Of(nameof(VexoKitGameConfig.backpack_config), PrefsKey.BACKPACK_CONFIG, static sheets => new BackpackConfigConverter(sheets)),
        Of(nameof(VexoKitGameConfig.slot_level_limitation_config), PrefsKey.SLOT_LEVEL_LIMITATION_CONFIG, static sheets => new SlotLevelLimitationConfigConverter(sheets)),
        Of(nameof(VexoKitGameConfig.weapon_global_leveling_config), PrefsKey.WEAPON_GLOBAL_LEVELING_CONFIG, static sheets => new WeaponGlobalLevelingConverter(sheets)),
        Of(nameof(VexoKitGameConfig.weapon_migration_config), PrefsKey.WEAPON_MIGRATION_CONFIG, static sheets => new WeaponMigrationConverter(sheets)),
        Parameters<EnemyEvoCoefsConfig>(nameof(VexoKitGameConfig.enemy_evo_coefs_config), PrefsKey.ENEMY_EVO_COEFS_CONFIG, "Enemy evo coef config", SheetConst.GAME_ID, "2062733281", nameof(EnemyEvoCoefsConfig.HealthChangeCoef), nameof(EnemyEvoCoefsConfig.AttackChangeCoef)),
        Parameters<EnemyBaseHpConfig>(nameof(VexoKitGameConfig.enemy_base_hp_config), PrefsKey.ENEMY_BASE_HP_CONFIG, "Enemy base hp config", SheetConst.GAME_ID, "1687281298"),
        Parameters<SoftCurrencyBossConfig>(nameof(VexoKitGameConfig.soft_currency_boss_config), PrefsKey.SOFT_CURRENCY_BOSS_CONFIG, "Soft currency boss config", SheetConst.GAME_ID, "1881630853"),
        Parameters<SoftCurrencyEnemyConfig>(nameof(VexoKitGameConfig.soft_currency_enemy_config), PrefsKey.SOFT_CURRENCY_ENEMY_CONFIG, "Soft currency enemy config", SheetConst.GAME_ID, "1331373917"),
        Parameters<SoftCurrencyTowerConfig>(nameof(VexoKitGameConfig.soft_currency_tower_config), PrefsKey.SOFT_CURRENCY_TOWER_CONFIG, "Soft currency tower config", SheetConst.GAME_ID, "147040154", nameof(SoftCurrencyTowerConfig.TowerHealthForCoins)),
        Parameters<SoftCurrencyOtherConfig>(nameof(VexoKitGameConfig.soft_currency_other_config), PrefsKey.SOFT_CURRENCY_OTHER_CONFIG, "Soft currency other config", SheetConst.GAME_ID, "950568081"),
        Of(nameof(VexoKitGameConfig.weapon_rarity_effect_param_config), PrefsKey.WEAPON_RARITY_EFFECT_PARAM_CONFIG, static sheets => new WeaponRarityEffectParamConverter(sheets)),
        Of(nameof(VexoKitGameConfig.boss_rewards_config), PrefsKey.BOSS_REWARDS_CONFIG, static sheets => new BossRewardsConfigConverter(sheets)),
        Of(nameof(VexoKitGameConfig.evo_pack_offer_config), PrefsKey.EVO_PACK_OFFER_CONFIG, static sheets => new EvoPackOfferConverter(sheets)),
        Of(nameof(VexoKitGameConfig.profile_config), PrefsKey.PROFILE_CONFIG, static sheets => new ProfileConverter(sheets)),
        Parameters<FuelConfig>(nameof(VexoKitGameConfig.fuel_config), PrefsKey.FUEL_CONFIG, null, SheetConst.FEATURES_ID, "141913552"),
        Of(nameof(VexoKitGameConfig.fuel_offer_config), PrefsKey.FUEL_OFFER_CONFIG, static sheets => new FuelOfferConverter(sheets)),
        Of(nameof(VexoKitGameConfig.bubble_booster_config), PrefsKey.BUBBLE_BOOSTER_CONFIG, static sheets => new BubbleBoosterConfigConverter(sheets)),
        Of(nameof(VexoKitGameConfig.checkpoint_config), PrefsKey.CHECKPOINT_CONFIG, static sheets => new CheckpointConfigConverter(sheets)),
        Of(nameof(VexoKitGameConfig.ads_tickets_offer_config), PrefsKey.ADS_TICKETS_OFFER_CONFIG, static sheets => new AdsTicketsConverter(sheets)),
        Parameters<GameConfig>(nameof(VexoKitGameConfig.game_config), null, null, SheetConst.GAME_ID, "1069681571"),
    ];

    /// <summary>
    /// T comes from the converter that the lambda returns, so the type stored in Record, under
    /// which Find looks the record up, follows the converter and need not be written in the entry.
    /// The converter is created when Make runs, and anew on each call, so building All reads no
    /// sheet. The async lambda is needed because a Task of T does not convert to a Task of object;
    /// awaiting it first lets the result pass as an object. For example, calling Make with version
    /// 2 on the energy entry runs new EnergyConverter(sheets).GetConfig(2).
    /// </summary>
    private static ConfigTable Of<T>(string member, string? versionKey, Func<ISheetSource, TableConverter<T>> converter) where T : class =>
        new(typeof(T), member, versionKey, async (sheets, version) => await converter(sheets).GetConfig(version));

    /// <inheritdoc cref="ParameterConverter{T}"/>
    private static ConfigTable Parameters<T>(
        string member, string? versionKey, string? name, string documentId, string sheetId, params string[] jsonFields) where T : class, new() =>
        Of(member, versionKey, sheets => new ParameterConverter<T>(sheets, name, documentId, sheetId, jsonFields));
}
