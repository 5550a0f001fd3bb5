/*
 * Gives typed access to switches and tuning records through default interface members. An
 * implementer has to supply only DebugEnabled, Read, IsOn and Choice; the other members are built
 * on these. Switches and version numbers start from a value in GameConfig and, StoryEnabled aside,
 * pass through IsOn or Choice, where a developer's override can replace it. Whole records come
 * straight from Read by their type. Nothing is kept here, so each access calls Read again.
 */
using Zorvel.Config.Overrides;

namespace Zorvel.Config;

/// <summary>The one way to read the switches and tuning values of the game.</summary>
public interface IConfigService
{
    bool DebugEnabled { get; }
    /// <summary>
    /// Needs a reference of the interface type: a default member cannot be called through a
    /// variable of the implementing class unless that class declares it too.
    /// </summary>
    int LevelSequenceType => Choice(PrefsKey.LEVEL_SEQUENCE, GameConfig.LevelSequenceType);
    int RewardSequenceType => Choice(PrefsKey.REWARD_SEQUENCE, GameConfig.RewardSequenceType);
    /// <summary>
    /// Stays a plain number here; BossConfigService turns the number of InLevel into that mode and
    /// any other into Classic.
    /// </summary>
    int BossModeType => Choice(PrefsKey.BOSS_MODE_TYPE, GameConfig.BossModeType);
    /// <summary>
    /// The value from GameConfig is handed over as a number, so IsOn decides what counts as on.
    /// </summary>
    bool DailyQuestEnabled => IsOn(PrefsKey.DAILY_QUEST_ENABLED, GameConfig.DailyQuestEnabled);
    /// <summary>
    /// Takes no key, so IsOn and its override play no part; 0 is off and any other number, 1 or -1
    /// alike, is on.
    /// </summary>
    bool StoryEnabled => GameConfig.StoryEnabled != 0;
    bool AuthorizationEnabled => IsOn(PrefsKey.AUTHORIZATION_ENABLED, GameConfig.AuthorizationEnabled);
    bool LetterEnabled => IsOn(PrefsKey.LETTER_ENABLED, GameConfig.LetterEnabled);
    bool StorageEnabled => IsOn(PrefsKey.STORAGE_ENABLED, GameConfig.StorageEnabled);
    bool FuelEnabled => IsOn(PrefsKey.FUEL_ENABLED, GameConfig.FuelEnabled);
    bool CheckpointEnabled => IsOn(PrefsKey.CHECKPOINT_ENABLED, GameConfig.CheckpointEnabled);
    /// <summary>
    /// Separate from the table of factors: EnemyHpStageCoefConfig reads the same whatever this
    /// switch says.
    /// </summary>
    bool EnemyStageHpCoefEnabled => IsOn(PrefsKey.ENEMY_STAGE_HP_COEF_ENABLED, GameConfig.EnemyStageHpCoefEnabled);
    bool EnergyLevelsEnabled => IsOn(PrefsKey.ENERGY_LEVELS_ENABLED, GameConfig.EnergyLevelsEnabled);
    bool AdsTicketsEnabled => IsOn(PrefsKey.ADS_TICKETS_ENABLED, GameConfig.AdsTicketsEnabled);
    bool ExpEnabled => IsOn(PrefsKey.EXP_ENABLED, GameConfig.ExpEnabled);
    bool NarrativeTutorialEnabled => IsOn(PrefsKey.NARRATIVE_TUTORIAL_ENABLED, GameConfig.NarrativeTutorialEnabled);
    bool AdaptiveBalanceEnabled => IsOn(PrefsKey.ADAPTIVE_BALANCE_ENABLED, GameConfig.AdaptiveBalanceEnabled);

    /// <summary>
    /// The type argument alone selects the record, so a property for a new record also needs an
    /// entry of that type in ConfigTable.All.
    /// </summary>
    ShopParam ShopParam => Read<ShopParam>();
    ShopMetaConfig ShopMetaConfig => Read<ShopMetaConfig>();
    ShopProductsConfig ShopProductsConfig => Read<ShopProductsConfig>();
    AppConfig AppConfig => Read<AppConfig>();
    AdsConfig AdsConfig => Read<AdsConfig>();
    BossRewardsConfig BossRewardsConfig => Read<BossRewardsConfig>();
    EnergyConfig EnergyConfig => Read<EnergyConfig>();
    /// <summary>
    /// The name orders its words differently from the type, and Read goes by the type.
    /// </summary>
    EnemyStageHpCoefConfig EnemyHpStageCoefConfig => Read<EnemyStageHpCoefConfig>();
    AdaptiveBalanceConfig AdaptiveBalanceConfig => Read<AdaptiveBalanceConfig>();
    PriceBlocksConfig PriceBlocksConfig => Read<PriceBlocksConfig>();
    RewardLevelConfig RewardLevelConfig => Read<RewardLevelConfig>();
    UpgradeBlocksConfig UpgradeBlocksConfig => Read<UpgradeBlocksConfig>();
    DailyQuestsConfig DailyQuestsConfig => Read<DailyQuestsConfig>();
    DailyQuestsParam DailyQuestsParam => Read<DailyQuestsParam>();
    WeaponParamConfig WeaponParamConfig => Read<WeaponParamConfig>();
    WeaponLevelKitConfig WeaponLevelKitConfig => Read<WeaponLevelKitConfig>();
    GameBoostOfferConfig GameBoostOfferConfig => Read<GameBoostOfferConfig>();
    DailyOfferConfig DailyOfferConfig => Read<DailyOfferConfig>();
    BackpackConfig BackpackConfig => Read<BackpackConfig>();
    SoftCurrencyMultiplyConfig SoftCurrencyMultiplyConfig => Read<SoftCurrencyMultiplyConfig>();
    WeaponGlobalLevelingConfig WeaponGlobalLevelingConfig => Read<WeaponGlobalLevelingConfig>();
    WeaponMigrationConfig WeaponMigrationConfig => Read<WeaponMigrationConfig>();
    SoftCurrencyEnemyConfig SoftCurrencyEnemyConfig => Read<SoftCurrencyEnemyConfig>();
    SoftCurrencyBossConfig SoftCurrencyBossConfig => Read<SoftCurrencyBossConfig>();
    SlotLevelLimitationConfig SlotLevelLimitationConfig => Read<SlotLevelLimitationConfig>();
    SoftCurrencyTowerConfig SoftCurrencyTowerConfig => Read<SoftCurrencyTowerConfig>();
    SoftCurrencyOtherConfig SoftCurrencyOtherConfig => Read<SoftCurrencyOtherConfig>();
    EnemyEvoCoefsConfig EnemyEvoCoefsConfig => Read<EnemyEvoCoefsConfig>();
    EnemyBaseHpConfig EnemyBaseHpConfig => Read<EnemyBaseHpConfig>();
    WeaponRarityEffectParamConfig WeaponRarityEffectParamConfig => Read<WeaponRarityEffectParamConfig>();
    EvoPackOfferConfig EvoPackOfferConfig => Read<EvoPackOfferConfig>();
    ProfileConfig ProfileConfig => Read<ProfileConfig>();
    BubbleBoosterConfig BubbleBoosterConfig => Read<BubbleBoosterConfig>();
    FuelConfig FuelConfig => Read<FuelConfig>();
    FuelOfferConfig FuelOfferConfig => Read<FuelOfferConfig>();
    CheckpointConfig CheckpointConfig => Read<CheckpointConfig>();
    AdsTicketsOfferConfig AdsTicketsOfferConfig => Read<AdsTicketsOfferConfig>();

    /// <summary>
    /// Private, so callers get the switches with their overrides and not the raw numbers. Its table
    /// has no version key, so developers override single switches instead of trying out another
    /// version of the whole record.
    /// </summary>
    private GameConfig GameConfig => Read<GameConfig>();

    /// <summary>A record of <see cref="ConfigTable.All"/>.</summary>
    T Read<T>() where T : class, new();

    /// <summary>Whether a switch is on, unless a developer overrides it under the key.</summary>
    bool IsOn(string key, int value);

    /// <summary>The chosen version, unless a developer overrides it under the key.</summary>
    int Choice(string key, int value);
}
