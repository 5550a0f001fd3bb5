using Zorvel.Config.Overrides;
using Zorvel.Data;
using Zorvel.Framework.Builds;
using Zorvel.Framework.Logging;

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
        AppConfig = await Fetch(PrefsKey.APP_CONFIG, new AppConverter(sheets));
        EnergyConfig = await Fetch(PrefsKey.ENERGY_CONFIG, new EnergyConverter(sheets));
        ShopParam = await Fetch(PrefsKey.SHOP_PARAM, new ShopParamConverter(sheets));
        ShopMetaConfig = await Fetch(PrefsKey.SHOP_META, new ShopMetaConverter(sheets));
        ShopProductsConfig = await Fetch(PrefsKey.SHOP_PRODUCTS, new ShopProductsConverter(sheets));
        AdsConfig = await Fetch(PrefsKey.ADS_CONFIG, new AdsConverter(sheets));
        EnemyStageHpCoefConfig = await Fetch(PrefsKey.ENEMY_HP_COEF_CONFIG, new EnemyHpConverter(sheets));
        SoftCurrencyMultiplyConfig = await Fetch(PrefsKey.SOFT_CURRENCY_MULTIPLY_CONFIG, new SoftCurrencyMultiplyConverter(sheets));
        RewardLevelConfig = await Fetch(PrefsKey.REWARD_LEVEL_CONFIG, new RewardLevelConverter(sheets));
        PriceBlocksConfig = await Fetch(PrefsKey.PRICE_BLOCKS_CONFIG, new PriceBlocksConverter(sheets));
        UpgradeBlocksConfig = await Fetch(PrefsKey.UPGRADE_BLOCKS_CONFIG, new UpgradeBlocksConverter(sheets));
        WeaponParamConfig = await Fetch(PrefsKey.WEAPON_PARAM_CONFIG, new WeaponParamConverter(sheets));
        AdaptiveBalanceConfig = await Fetch(PrefsKey.ADAPTIVE_BALANCE_CONFIG, new AdaptiveBalanceConfigConverter(sheets));
        WeaponLevelKitConfig = await Fetch(PrefsKey.WEAPON_LEVEL_KIT_CONFIG, new WeaponLevelKitConverter(sheets));
        DailyQuestsParam = await Fetch(PrefsKey.DAILY_QUEST_PARAM, new DailyQuestParamConverter(sheets));
        GameBoostOfferConfig = await Fetch(PrefsKey.GAME_BOOST_OFFER_CONFIG, new GameBoostOfferConverter(sheets));
        DailyOfferConfig = await Fetch(PrefsKey.DAILY_OFFER_CONFIG, new DailyOfferConfigConverter(sheets));
        DailyQuestsConfig = await Fetch(PrefsKey.DAILY_QUEST_CONFIG, new DailyQuestConfigConverter(sheets));
        BackpackConfig = await Fetch(PrefsKey.BACKPACK_CONFIG, new BackpackConfigConverter(sheets));
        SlotLevelLimitationConfig = await Fetch(PrefsKey.SLOT_LEVEL_LIMITATION_CONFIG, new SlotLevelLimitationConfigConverter(sheets));
        WeaponGlobalLevelingConfig = await Fetch(PrefsKey.WEAPON_GLOBAL_LEVELING_CONFIG, new WeaponGlobalLevelingConverter(sheets));
        WeaponMigrationConfig = await Fetch(PrefsKey.WEAPON_MIGRATION_CONFIG, new WeaponMigrationConverter(sheets));
        EnemyEvoCoefsConfig = await Fetch(PrefsKey.ENEMY_EVO_COEFS_CONFIG, new EnemyEvoCoefConverter(sheets));
        EnemyBaseHpConfig = await Fetch(PrefsKey.ENEMY_BASE_HP_CONFIG, new EnemyBaseHpConverter(sheets));
        SoftCurrencyBossConfig = await Fetch(PrefsKey.SOFT_CURRENCY_BOSS_CONFIG, new SoftCurrencyBossConverter(sheets));
        SoftCurrencyEnemyConfig = await Fetch(PrefsKey.SOFT_CURRENCY_ENEMY_CONFIG, new SoftCurrencyEnemyConverter(sheets));
        SoftCurrencyTowerConfig = await Fetch(PrefsKey.SOFT_CURRENCY_TOWER_CONFIG, new SoftCurrencyTowerConverter(sheets));
        SoftCurrencyOtherConfig = await Fetch(PrefsKey.SOFT_CURRENCY_OTHER_CONFIG, new SoftCurrencyOtherConverter(sheets));
        WeaponRarityEffectParamConfig = await Fetch(PrefsKey.WEAPON_RARITY_EFFECT_PARAM_CONFIG, new WeaponRarityEffectParamConverter(sheets));
        BossRewardsConfig = await Fetch(PrefsKey.BOSS_REWARDS_CONFIG, new BossRewardsConfigConverter(sheets));
        EvoPackOfferConfig = await Fetch(PrefsKey.EVO_PACK_OFFER_CONFIG, new EvoPackOfferConverter(sheets));
        ProfileConfig = await Fetch(PrefsKey.PROFILE_CONFIG, new ProfileConverter(sheets));
        FuelConfig = await Fetch(PrefsKey.FUEL_CONFIG, new FuelConverter(sheets));
        FuelOfferConfig = await Fetch(PrefsKey.FUEL_OFFER_CONFIG, new FuelOfferConverter(sheets));
        BubbleBoosterConfig = await Fetch(PrefsKey.BUBBLE_BOOSTER_CONFIG, new BubbleBoosterConfigConverter(sheets));
        CheckpointConfig = await Fetch(PrefsKey.CHECKPOINT_CONFIG, new CheckpointConfigConverter(sheets));
        AdsTicketsOfferConfig = await Fetch(PrefsKey.ADS_TICKETS_OFFER_CONFIG, new AdsTicketsConverter(sheets));
    }

    private Task<T?> Fetch<T>(string key, TableConverter<T> converter) where T : class =>
        converter.GetConfig(storage.GetInt(key, -1));
}
