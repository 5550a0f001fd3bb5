using Zorvel.Config.Tables;

namespace Zorvel.Pack;

/// <summary>The texts that the game expects in its settings.</summary>
internal static class GameSettings
{
    public static readonly SettingsMember[] Members =
    [
        SettingsMember.Of("app_config", sheets => new AppConverter(sheets)),
        SettingsMember.Of("ads_config", sheets => new AdsConverter(sheets)),
        SettingsMember.Of("game_config", sheets => new GameConverter(sheets)),
        SettingsMember.Of("fuel_config", sheets => new FuelConverter(sheets)),
        SettingsMember.Of("energy_config", sheets => new EnergyConverter(sheets)),
        SettingsMember.Of("profile_config", sheets => new ProfileConverter(sheets)),
        SettingsMember.Of("backpack_config", sheets => new BackpackConfigConverter(sheets)),
        SettingsMember.Of("daily_quest_param", sheets => new DailyQuestParamConverter(sheets)),
        SettingsMember.Of("checkpoint_config", sheets => new CheckpointConfigConverter(sheets)),
        SettingsMember.Of("daily_quest_config", sheets => new DailyQuestConfigConverter(sheets)),
        SettingsMember.Of("boss_rewards_config", sheets => new BossRewardsConfigConverter(sheets)),
        SettingsMember.Of("price_blocks_config", sheets => new PriceBlocksConverter(sheets)),
        SettingsMember.Of("reward_level_config", sheets => new RewardLevelConverter(sheets)),
        SettingsMember.Of("upgrade_blocks_config", sheets => new UpgradeBlocksConverter(sheets)),
        SettingsMember.Of("bubble_booster_config", sheets => new BubbleBoosterConfigConverter(sheets)),
        SettingsMember.Of("adaptive_balance_config", sheets => new AdaptiveBalanceConfigConverter(sheets)),
        SettingsMember.Of("slot_level_limitation_config", sheets => new SlotLevelLimitationConfigConverter(sheets)),
        SettingsMember.Of("shop_param", sheets => new ShopParamConverter(sheets)),
        SettingsMember.Of("shop_meta_config", sheets => new ShopMetaConverter(sheets)),
        SettingsMember.Of("shop_products_config", sheets => new ShopProductsConverter(sheets)),
        SettingsMember.Of("game_boost_offer_config", sheets => new GameBoostOfferConverter(sheets)),
        SettingsMember.Of("evo_pack_offer_config", sheets => new EvoPackOfferConverter(sheets)),
        SettingsMember.Of("daily_offer_config", sheets => new DailyOfferConfigConverter(sheets)),
        SettingsMember.Of("fuel_offer_config", sheets => new FuelOfferConverter(sheets)),
        SettingsMember.Of("ads_tickets_offer_config", sheets => new AdsTicketsConverter(sheets)),
        SettingsMember.Of("enemy_stage_hp_config", sheets => new EnemyHpConverter(sheets)),
        SettingsMember.Of("enemy_base_hp_config", sheets => new EnemyBaseHpConverter(sheets)),
        SettingsMember.Of("enemy_evo_coefs_config", sheets => new EnemyEvoCoefConverter(sheets)),
        SettingsMember.Of("soft_currency_multiply_config", sheets => new SoftCurrencyMultiplyConverter(sheets)),
        SettingsMember.Of("soft_currency_enemy_config", sheets => new SoftCurrencyEnemyConverter(sheets)),
        SettingsMember.Of("soft_currency_boss_config", sheets => new SoftCurrencyBossConverter(sheets)),
        SettingsMember.Of("soft_currency_tower_config", sheets => new SoftCurrencyTowerConverter(sheets)),
        SettingsMember.Of("soft_currency_other_config", sheets => new SoftCurrencyOtherConverter(sheets)),
        SettingsMember.Of("weapon_param_config", sheets => new WeaponParamConverter(sheets)),
        SettingsMember.Of("weapon_level_kit_config", sheets => new WeaponLevelKitConverter(sheets)),
        SettingsMember.Of("weapon_migration_config", sheets => new WeaponMigrationConverter(sheets)),
        SettingsMember.Of("weapon_global_leveling_config", sheets => new WeaponGlobalLevelingConverter(sheets)),
        SettingsMember.Of("weapon_rarity_effect_param_config", sheets => new WeaponRarityEffectParamConverter(sheets)),
    ];
}
