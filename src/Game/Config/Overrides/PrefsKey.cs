/*
 * Names the storage entries that hold overrides. The ending of a key decides its format: PrefsData
 * treats keys ending in _enabled as switches, stored as None, False or True, and the others as
 * numbers, where -1 means not overridden. Changing a string therefore cuts it off from values
 * stored or exported under the old one, and changing its ending also changes the format. PrefsData
 * lists some keys itself and takes others from the VersionKey of the tables in ConfigTable.All, so
 * a constant added here gets no row by itself.
 */
namespace Zorvel.Config.Overrides;

/// <summary>The keys under which developers override the configuration: switches, sequences and versions of tables.</summary>
public static class PrefsKey
{
    /// <summary>
    /// The top row of the screen, because PrefsData.Keys puts it first; the order of the constants
    /// here has no effect.
    /// </summary>
    public const string AUTHORIZATION_ENABLED = "cfg_authorization_enabled";
    public const string STORAGE_ENABLED = "cfg_storage_enabled";
    public const string LETTER_ENABLED = "cfg_letter_enabled";
    /// <summary>
    /// Lacks the _enabled ending, so its row is a text field for a number.
    /// </summary>
    public const string LEVEL_SEQUENCE = "cfg_level_sequence";
    public const string REWARD_SEQUENCE = "cfg_reward_sequence";
    public const string DAILY_QUEST_ENABLED = "cfg_daily_quest_enabled";
    public const string ENERGY_LEVELS_ENABLED = "cfg_energy_levels_enabled";
    public const string FUEL_ENABLED = "cfg_fuel_enabled";
    public const string ENEMY_STAGE_HP_COEF_ENABLED = "cfg_enemy_stage_hp_coef_enabled";
    public const string CHECKPOINT_ENABLED = "cfg_checkpoint_enabled";
    public const string ADS_TICKETS_ENABLED = "cfg_ads_tickets_enabled";
    public const string NARRATIVE_TUTORIAL_ENABLED = "cfg_narrative_tutorial_enabled";
    /// <summary>
    /// Reset leaves this switch as it is, because PrefsData lists it in KeptByReset.
    /// </summary>
    public const string ADAPTIVE_BALANCE_ENABLED = "cfg_adaptive_balance_enabled";
    public const string EVO_PACK_OFFER_CONFIG = "cfg_evo_pack_offer_config";
    public const string DAILY_OFFER_CONFIG = "cfg_daily_offer_config";
    public const string GAME_BOOST_OFFER_CONFIG = "cfg_game_boost_offer_config";
    public const string FUEL_OFFER_CONFIG = "cfg_fuel_offer_config";
    public const string ADS_TICKETS_OFFER_CONFIG = "cfg_ads_tickets_offer_config";
    /// <summary>
    /// Contains cfg_ twice; a row for it would be labelled app_config, as ConfigurationView removes
    /// both.
    /// </summary>
    public const string APP_CONFIG = "cfg_app_cfg_config";
    public const string PROFILE_CONFIG = "cfg_profile_config";
    public const string ENERGY_CONFIG = "cfg_energy_config";
    public const string WEAPON_PARAM_CONFIG = "cfg_weapon_param_config";
    public const string ADAPTIVE_BALANCE_CONFIG = "cfg_adaptive_balance_config";
    public const string WEAPON_LEVEL_KIT_CONFIG = "cfg_weapon_level_kit_config";
    public const string WEAPON_MIGRATION_CONFIG = "cfg_weapon_migration_config";
    public const string ENEMY_BASE_HP_CONFIG = "cfg_enemy_base_hp_config";
    public const string UPGRADE_BLOCKS_CONFIG = "cfg_upgrade_blocks_config";
    public const string PRICE_BLOCKS_CONFIG = "cfg_price_blocks_config";
    public const string ENEMY_HP_COEF_CONFIG = "cfg_enemy_hp_coef_config";
    public const string ADS_CONFIG = "cfg_ads_config";
    public const string SHOP_PARAM = "cfg_shop_param";
    public const string SHOP_META = "cfg_shop_meta";
    public const string SHOP_PRODUCTS = "cfg_shop_products";
    public const string DAILY_QUEST_CONFIG = "cfg_daily_quest_config";
    /// <summary>
    /// PrefsData repeats this string as a literal in KeptByReset, so change both together or reset
    /// no longer spares the key.
    /// </summary>
    public const string DAILY_QUEST_PARAM = "cfg_daily_quest_param";
    public const string BOSS_REWARDS_CONFIG = "cfg_boss_rewards_config";
    public const string REWARD_LEVEL_CONFIG = "cfg_reward_level_config";
    public const string ENEMY_EVO_COEFS_CONFIG = "cfg_enemy_evo_coefs_config";
    public const string WEAPON_GLOBAL_LEVELING_CONFIG = "cfg_weapon_global_leveling_config";
    public const string WEAPON_RARITY_EFFECT_PARAM_CONFIG = "cfg_weapon_rarity_effect_param_config";
    public const string SLOT_LEVEL_LIMITATION_CONFIG = "cfg_slot_level_limitation_config";
    public const string BACKPACK_CONFIG = "cfg_backpack_config";
    public const string FUEL_CONFIG = "cfg_fuel_config";
    public const string BUBBLE_BOOSTER_CONFIG = "cfg_bubble_booster_config";
    public const string CHECKPOINT_CONFIG = "cfg_checkpoint_config";
    public const string SOFT_CURRENCY_MULTIPLY_CONFIG = "cfg_soft_currency_multiply_config";
    public const string SOFT_CURRENCY_ENEMY_CONFIG = "cfg_soft_currency_enemy_config";
    public const string SOFT_CURRENCY_TOWER_CONFIG = "cfg_soft_currency_tower_config";
    public const string SOFT_CURRENCY_BOSS_CONFIG = "cfg_soft_currency_boss_config";
    public const string SOFT_CURRENCY_OTHER_CONFIG = "cfg_soft_currency_other_config";
    /// <summary>
    /// The bottom row, placed after the keys of the tables.
    /// </summary>
    public const string BOSS_MODE_TYPE = "cfg_boss_mode_type";
    /// <summary>
    /// Has no row and is left out of reset and export, yet IsKnown lets an imported value through
    /// to storage.
    /// </summary>
    public const string EXP_ENABLED = "cfg_exp_enabled";
}
