using Zorvel.Config.Overrides;
using Zorvel.Config.Tables;
using Zorvel.Data;

namespace Zorvel.Config.Sources;

/// <summary>What the sources of configuration share: records from texts, unless a table tried out takes their place.</summary>
public abstract class ConfigSource(ConfigTexts texts, IGoogleConfigService? tables) : IConfigService
{
    public abstract bool DebugEnabled { get; }
    public int LevelSequenceType => Choice(PrefsKey.LEVEL_SEQUENCE, GameConfig.LevelSequenceType);
    public int RewardSequenceType => Choice(PrefsKey.REWARD_SEQUENCE, GameConfig.RewardSequenceType);
    public int BossModeType => Choice(PrefsKey.BOSS_MODE_TYPE, GameConfig.BossModeType);
    public bool StoryEnabled => GameConfig.StoryEnabled != 0;
    public bool DailyQuestEnabled => IsOn(PrefsKey.DAILY_QUEST_ENABLED, GameConfig.DailyQuestEnabled);
    public virtual bool AuthorizationEnabled => IsOn(PrefsKey.AUTHORIZATION_ENABLED, GameConfig.AuthorizationEnabled);
    public virtual bool LetterEnabled => IsOn(PrefsKey.LETTER_ENABLED, GameConfig.LetterEnabled);
    public virtual bool StorageEnabled => IsOn(PrefsKey.STORAGE_ENABLED, GameConfig.StorageEnabled);
    public bool FuelEnabled => IsOn(PrefsKey.FUEL_ENABLED, GameConfig.FuelEnabled);
    public bool CheckpointEnabled => IsOn(PrefsKey.CHECKPOINT_ENABLED, GameConfig.CheckpointEnabled);
    public bool EnemyStageHpCoefEnabled => IsOn(PrefsKey.ENEMY_STAGE_HP_COEF_ENABLED, GameConfig.EnemyStageHpCoefEnabled);
    public bool EnergyLevelsEnabled => IsOn(PrefsKey.ENERGY_LEVELS_ENABLED, GameConfig.EnergyLevelsEnabled);
    public bool AdsTicketsEnabled => IsOn(PrefsKey.ADS_TICKETS_ENABLED, GameConfig.AdsTicketsEnabled);
    public virtual bool ExpEnabled => IsOn(PrefsKey.EXP_ENABLED, GameConfig.ExpEnabled);
    public bool NarrativeTutorialEnabled => IsOn(PrefsKey.NARRATIVE_TUTORIAL_ENABLED, GameConfig.NarrativeTutorialEnabled);
    public bool AdaptiveBalanceEnabled => IsOn(PrefsKey.ADAPTIVE_BALANCE_ENABLED, GameConfig.AdaptiveBalanceEnabled);

    public ShopParam ShopParam => Read<ShopParam>();
    public ShopMetaConfig ShopMetaConfig => Read<ShopMetaConfig>();
    public ShopProductsConfig ShopProductsConfig => Read<ShopProductsConfig>();
    public virtual AppConfig AppConfig => Read<AppConfig>();
    public AdsConfig AdsConfig => Read<AdsConfig>();
    public BossRewardsConfig BossRewardsConfig => Read<BossRewardsConfig>();
    public EnergyConfig EnergyConfig => Read<EnergyConfig>();
    public EnemyStageHpCoefConfig EnemyHpStageCoefConfig => Read<EnemyStageHpCoefConfig>();
    public AdaptiveBalanceConfig AdaptiveBalanceConfig => Read<AdaptiveBalanceConfig>();
    public PriceBlocksConfig PriceBlocksConfig => Read<PriceBlocksConfig>();
    public RewardLevelConfig RewardLevelConfig => Read<RewardLevelConfig>();
    public UpgradeBlocksConfig UpgradeBlocksConfig => Read<UpgradeBlocksConfig>();
    public DailyQuestsConfig DailyQuestsConfig => Read<DailyQuestsConfig>();
    public DailyQuestsParam DailyQuestsParam => Read<DailyQuestsParam>();
    public WeaponParamConfig WeaponParamConfig => Read<WeaponParamConfig>();
    public WeaponLevelKitConfig WeaponLevelKitConfig => Read<WeaponLevelKitConfig>();
    public GameBoostOfferConfig GameBoostOfferConfig => Read<GameBoostOfferConfig>();
    public DailyOfferConfig DailyOfferConfig => Read<DailyOfferConfig>();
    public BackpackConfig BackpackConfig => Read<BackpackConfig>();
    public SoftCurrencyMultiplyConfig SoftCurrencyMultiplyConfig => Read<SoftCurrencyMultiplyConfig>();
    public WeaponGlobalLevelingConfig WeaponGlobalLevelingConfig => Read<WeaponGlobalLevelingConfig>();
    public WeaponMigrationConfig WeaponMigrationConfig => Read<WeaponMigrationConfig>();
    public SoftCurrencyEnemyConfig SoftCurrencyEnemyConfig => Read<SoftCurrencyEnemyConfig>();
    public SoftCurrencyBossConfig SoftCurrencyBossConfig => Read<SoftCurrencyBossConfig>();
    public SlotLevelLimitationConfig SlotLevelLimitationConfig => Read<SlotLevelLimitationConfig>();
    public SoftCurrencyTowerConfig SoftCurrencyTowerConfig => Read<SoftCurrencyTowerConfig>();
    public SoftCurrencyOtherConfig SoftCurrencyOtherConfig => Read<SoftCurrencyOtherConfig>();
    public EnemyEvoCoefsConfig EnemyEvoCoefsConfig => Read<EnemyEvoCoefsConfig>();
    public EnemyBaseHpConfig EnemyBaseHpConfig => Read<EnemyBaseHpConfig>();
    public WeaponRarityEffectParamConfig WeaponRarityEffectParamConfig => Read<WeaponRarityEffectParamConfig>();
    public EvoPackOfferConfig EvoPackOfferConfig => Read<EvoPackOfferConfig>();
    public ProfileConfig ProfileConfig => Read<ProfileConfig>();
    public BubbleBoosterConfig BubbleBoosterConfig => Read<BubbleBoosterConfig>();
    public FuelConfig FuelConfig => Read<FuelConfig>();
    public FuelOfferConfig FuelOfferConfig => Read<FuelOfferConfig>();
    public CheckpointConfig CheckpointConfig => Read<CheckpointConfig>();
    public AdsTicketsOfferConfig AdsTicketsOfferConfig => Read<AdsTicketsOfferConfig>();

    private GameConfig GameConfig => Read<GameConfig>();

    protected virtual bool IsOn(string key, int value) => value != 0;

    protected virtual int Choice(string key, int value) => value;

    private T Read<T>() where T : class, new() => tables?.Find<T>() ?? texts.Read<T>();
}
