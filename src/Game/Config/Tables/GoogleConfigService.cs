using Zorvel.Framework.Logging;
using Zorvel.Progress.Builds;

namespace Zorvel.Config.Tables;

/// <summary>Lets a development build try out tables from the designers' documents before they are shipped.</summary>
/// <param name="storage">Keeps the version that the developer chose under each table's key.</param>
public sealed class GoogleConfigService(ISheetSource sheets, BuildEnvironmentConfig environment, Storage storage)
    : IGoogleConfigService
{
    public AppConfig? AppConfig { get; private set; }
    public AdsConfig? AdsConfig { get; private set; }
    public ShopParam? ShopParam { get; private set; }
    public ShopMetaConfig? ShopMetaConfig { get; private set; }
    public ShopProductsConfig? ShopProductsConfig { get; private set; }
    public BackpackConfig? BackpackConfig { get; private set; }
    public PriceBlocksConfig? PriceBlocksConfig { get; private set; }
    public RewardLevelConfig? RewardLevelConfig { get; private set; }
    public UpgradeBlocksConfig? UpgradeBlocksConfig { get; private set; }
    public WeaponParamConfig? WeaponParamConfig { get; private set; }
    public WeaponLevelKitConfig? WeaponLevelKitConfig { get; private set; }
    public DailyQuestsConfig? DailyQuestsConfig { get; private set; }
    public DailyQuestsParam? DailyQuestsParam { get; private set; }
    public GameBoostOfferConfig? GameBoostOfferConfig { get; private set; }
    public AdaptiveBalanceConfig? AdaptiveBalanceConfig { get; private set; }
    public DailyOfferConfig? DailyOfferConfig { get; private set; }
    public SoftCurrencyMultiplyConfig? SoftCurrencyMultiplyConfig { get; private set; }
    public EnergyConfig? EnergyConfig { get; private set; }
    public EnemyStageHpCoefConfig? EnemyStageHpCoefConfig { get; private set; }
    public WeaponGlobalLevelingConfig? WeaponGlobalLevelingConfig { get; private set; }
    public WeaponMigrationConfig? WeaponMigrationConfig { get; private set; }
    public EnemyEvoCoefsConfig? EnemyEvoCoefsConfig { get; private set; }
    public EnemyBaseHpConfig? EnemyBaseHpConfig { get; private set; }
    public SoftCurrencyEnemyConfig? SoftCurrencyEnemyConfig { get; private set; }
    public SoftCurrencyBossConfig? SoftCurrencyBossConfig { get; private set; }
    public SoftCurrencyTowerConfig? SoftCurrencyTowerConfig { get; private set; }
    public SoftCurrencyOtherConfig? SoftCurrencyOtherConfig { get; private set; }
    public SlotLevelLimitationConfig? SlotLevelLimitationConfig { get; private set; }
    public WeaponRarityEffectParamConfig? WeaponRarityEffectParamConfig { get; private set; }
    public BossRewardsConfig? BossRewardsConfig { get; private set; }
    public ProfileConfig? ProfileConfig { get; private set; }
    public BubbleBoosterConfig? BubbleBoosterConfig { get; private set; }
    public EvoPackOfferConfig? EvoPackOfferConfig { get; private set; }
    public FuelConfig? FuelConfig { get; private set; }
    public FuelOfferConfig? FuelOfferConfig { get; private set; }
    public CheckpointConfig? CheckpointConfig { get; private set; }
    public AdsTicketsOfferConfig? AdsTicketsOfferConfig { get; private set; }

    public async Task Initialize()
    {
        if (environment.BuildEnvironment != BuildEnvironment.Development)
            return;

        try
        {
            await FetchAll();
        }
        catch (Exception error)
        {
            Log.Config.Error(error.Message);
        }
    }

    private async Task FetchAll()
    {
        AppConfig = await Fetch("cfg_app_cfg_config", new AppConverter(sheets));
        EnergyConfig = await Fetch("cfg_energy_config", new EnergyConverter(sheets));
        ShopParam = await Fetch("cfg_shop_param", new ShopParamConverter(sheets));
        ShopMetaConfig = await Fetch("cfg_shop_meta", new ShopMetaConverter(sheets));
        ShopProductsConfig = await Fetch("cfg_shop_products", new ShopProductsConverter(sheets));
        AdsConfig = await Fetch("cfg_ads_config", new AdsConverter(sheets));
        EnemyStageHpCoefConfig = await Fetch("cfg_enemy_hp_coef_config", new EnemyHpConverter(sheets));
        SoftCurrencyMultiplyConfig = await Fetch("cfg_soft_currency_multiply_config", new SoftCurrencyMultiplyConverter(sheets));
        RewardLevelConfig = await Fetch("cfg_reward_level_config", new RewardLevelConverter(sheets));
        PriceBlocksConfig = await Fetch("cfg_price_blocks_config", new PriceBlocksConverter(sheets));
        UpgradeBlocksConfig = await Fetch("cfg_upgrade_blocks_config", new UpgradeBlocksConverter(sheets));
        WeaponParamConfig = await Fetch("cfg_weapon_param_config", new WeaponParamConverter(sheets));
        AdaptiveBalanceConfig = await Fetch("cfg_adaptive_balance_config", new AdaptiveBalanceConfigConverter(sheets));
        WeaponLevelKitConfig = await Fetch("cfg_weapon_level_kit_config", new WeaponLevelKitConverter(sheets));
        DailyQuestsParam = await Fetch("cfg_daily_quest_param", new DailyQuestParamConverter(sheets));
        GameBoostOfferConfig = await Fetch("cfg_game_boost_offer_config", new GameBoostOfferConverter(sheets));
        DailyOfferConfig = await Fetch("cfg_daily_offer_config", new DailyOfferConfigConverter(sheets));
        DailyQuestsConfig = await Fetch("cfg_daily_quest_config", new DailyQuestConfigConverter(sheets));
        BackpackConfig = await Fetch("cfg_backpack_config", new BackpackConfigConverter(sheets));
        SlotLevelLimitationConfig = await Fetch("cfg_slot_level_limitation_config", new SlotLevelLimitationConfigConverter(sheets));
        WeaponGlobalLevelingConfig = await Fetch("cfg_weapon_global_leveling_config", new WeaponGlobalLevelingConverter(sheets));
        WeaponMigrationConfig = await Fetch("cfg_weapon_migration_config", new WeaponMigrationConverter(sheets));
        EnemyEvoCoefsConfig = await Fetch("cfg_enemy_evo_coefs_config", new EnemyEvoCoefConverter(sheets));
        EnemyBaseHpConfig = await Fetch("cfg_enemy_base_hp_config", new EnemyBaseHpConverter(sheets));
        SoftCurrencyBossConfig = await Fetch("cfg_soft_currency_boss_config", new SoftCurrencyBossConverter(sheets));
        SoftCurrencyEnemyConfig = await Fetch("cfg_soft_currency_enemy_config", new SoftCurrencyEnemyConverter(sheets));
        SoftCurrencyTowerConfig = await Fetch("cfg_soft_currency_tower_config", new SoftCurrencyTowerConverter(sheets));
        SoftCurrencyOtherConfig = await Fetch("cfg_soft_currency_other_config", new SoftCurrencyOtherConverter(sheets));
        WeaponRarityEffectParamConfig = await Fetch("cfg_weapon_rarity_effect_param_config", new WeaponRarityEffectParamConverter(sheets));
        BossRewardsConfig = await Fetch("cfg_boss_rewards_config", new BossRewardsConfigConverter(sheets));
        EvoPackOfferConfig = await Fetch("cfg_evo_pack_offer_config", new EvoPackOfferConverter(sheets));
        ProfileConfig = await Fetch("cfg_profile_config", new ProfileConverter(sheets));
        FuelConfig = await Fetch("cfg_fuel_config", new FuelConverter(sheets));
        FuelOfferConfig = await Fetch("cfg_fuel_offer_config", new FuelOfferConverter(sheets));
        BubbleBoosterConfig = await Fetch("cfg_bubble_booster_config", new BubbleBoosterConfigConverter(sheets));
        CheckpointConfig = await Fetch("cfg_checkpoint_config", new CheckpointConfigConverter(sheets));
        AdsTicketsOfferConfig = await Fetch("cfg_ads_tickets_offer_config", new AdsTicketsConverter(sheets));
    }

    private Task<T?> Fetch<T>(string key, TableConverter<T> converter) where T : class =>
        converter.GetConfig(storage.GetInt(key, -1));
}
