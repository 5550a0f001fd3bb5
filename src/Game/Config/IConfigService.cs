using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>The one way to read the switches and tuning values of the game.</summary>
public interface IConfigService
{
    bool DebugEnabled { get; }
    int LevelSequenceType { get; }
    int RewardSequenceType { get; }
    int BossModeType { get; }
    bool DailyQuestEnabled { get; }
    bool StoryEnabled { get; }
    bool AuthorizationEnabled { get; }
    bool LetterEnabled { get; }
    bool StorageEnabled { get; }
    bool FuelEnabled { get; }
    bool CheckpointEnabled { get; }
    bool EnemyStageHpCoefEnabled { get; }
    bool EnergyLevelsEnabled { get; }
    bool AdsTicketsEnabled { get; }
    bool ExpEnabled { get; }
    bool NarrativeTutorialEnabled { get; }
    bool AdaptiveBalanceEnabled { get; }

    ShopParam ShopParam { get; }
    ShopMetaConfig ShopMetaConfig { get; }
    ShopProductsConfig ShopProductsConfig { get; }
    AppConfig AppConfig { get; }
    AdsConfig AdsConfig { get; }
    BossRewardsConfig BossRewardsConfig { get; }
    EnergyConfig EnergyConfig { get; }
    EnemyStageHpCoefConfig EnemyHpStageCoefConfig { get; }
    AdaptiveBalanceConfig AdaptiveBalanceConfig { get; }
    PriceBlocksConfig PriceBlocksConfig { get; }
    RewardLevelConfig RewardLevelConfig { get; }
    UpgradeBlocksConfig UpgradeBlocksConfig { get; }
    DailyQuestsConfig DailyQuestsConfig { get; }
    DailyQuestsParam DailyQuestsParam { get; }
    WeaponParamConfig WeaponParamConfig { get; }
    WeaponLevelKitConfig WeaponLevelKitConfig { get; }
    GameBoostOfferConfig GameBoostOfferConfig { get; }
    DailyOfferConfig DailyOfferConfig { get; }
    BackpackConfig BackpackConfig { get; }
    SoftCurrencyMultiplyConfig SoftCurrencyMultiplyConfig { get; }
    WeaponGlobalLevelingConfig WeaponGlobalLevelingConfig { get; }
    WeaponMigrationConfig WeaponMigrationConfig { get; }
    SoftCurrencyEnemyConfig SoftCurrencyEnemyConfig { get; }
    SoftCurrencyBossConfig SoftCurrencyBossConfig { get; }
    SlotLevelLimitationConfig SlotLevelLimitationConfig { get; }
    SoftCurrencyTowerConfig SoftCurrencyTowerConfig { get; }
    SoftCurrencyOtherConfig SoftCurrencyOtherConfig { get; }
    EnemyEvoCoefsConfig EnemyEvoCoefsConfig { get; }
    EnemyBaseHpConfig EnemyBaseHpConfig { get; }
    WeaponRarityEffectParamConfig WeaponRarityEffectParamConfig { get; }
    EvoPackOfferConfig EvoPackOfferConfig { get; }
    ProfileConfig ProfileConfig { get; }
    BubbleBoosterConfig BubbleBoosterConfig { get; }
    FuelConfig FuelConfig { get; }
    FuelOfferConfig FuelOfferConfig { get; }
    CheckpointConfig CheckpointConfig { get; }
    AdsTicketsOfferConfig AdsTicketsOfferConfig { get; }
}
