namespace Zorvel.Framework.Vexo;

/// <summary>The settings that the publisher delivers: each text holds the JSON of one configuration record.</summary>
public sealed class VexoKitGameConfig
{
    public int debug_enabled;
    public string? app_config;
    public string? ads_config;
    public string? game_config;
    public string? fuel_config;
    public string? energy_config;
    public string? profile_config;
    public string? backpack_config;
    public string? daily_quest_param;
    public string? checkpoint_config;
    public string? daily_quest_config;
    public string? boss_rewards_config;
    public string? price_blocks_config;
    public string? reward_level_config;
    public string? upgrade_blocks_config;
    public string? bubble_booster_config;
    public string? adaptive_balance_config;
    public string? slot_level_limitation_config;
    public string? shop_param;
    public string? shop_meta_config;
    public string? shop_products_config;
    public string? game_boost_offer_config;
    public string? evo_pack_offer_config;
    public string? daily_offer_config;
    public string? fuel_offer_config;
    public string? ads_tickets_offer_config;
    public string? enemy_stage_hp_config;
    public string? enemy_base_hp_config;
    public string? enemy_evo_coefs_config;
    public string? soft_currency_multiply_config;
    public string? soft_currency_enemy_config;
    public string? soft_currency_boss_config;
    public string? soft_currency_tower_config;
    public string? soft_currency_other_config;
    public string? weapon_param_config;
    public string? weapon_level_kit_config;
    public string? weapon_migration_config;
    public string? weapon_global_leveling_config;
    public string? weapon_rarity_effect_param_config;

    /// <summary>The text of a member by its name.</summary>
    public string? this[string member] => (string?)typeof(VexoKitGameConfig).GetField(member)?.GetValue(this);
}
