using Zorvel.Data;

namespace Zorvel.Config.Tables;

/// <summary>The records that a development build took from the designers' documents; the others are absent.</summary>
public interface IGoogleConfigService
{
    AppConfig? AppConfig { get; }
    AdsConfig? AdsConfig { get; }
    ShopParam? ShopParam { get; }
    ShopMetaConfig? ShopMetaConfig { get; }
    ShopProductsConfig? ShopProductsConfig { get; }
    BackpackConfig? BackpackConfig { get; }
    PriceBlocksConfig? PriceBlocksConfig { get; }
    RewardLevelConfig? RewardLevelConfig { get; }
    UpgradeBlocksConfig? UpgradeBlocksConfig { get; }
    WeaponParamConfig? WeaponParamConfig { get; }
    WeaponLevelKitConfig? WeaponLevelKitConfig { get; }
    DailyQuestsConfig? DailyQuestsConfig { get; }
    DailyQuestsParam? DailyQuestsParam { get; }
    GameBoostOfferConfig? GameBoostOfferConfig { get; }
    AdaptiveBalanceConfig? AdaptiveBalanceConfig { get; }
    DailyOfferConfig? DailyOfferConfig { get; }
    SoftCurrencyMultiplyConfig? SoftCurrencyMultiplyConfig { get; }
    EnergyConfig? EnergyConfig { get; }
    EnemyStageHpCoefConfig? EnemyStageHpCoefConfig { get; }
    WeaponGlobalLevelingConfig? WeaponGlobalLevelingConfig { get; }
    WeaponMigrationConfig? WeaponMigrationConfig { get; }
    EnemyEvoCoefsConfig? EnemyEvoCoefsConfig { get; }
    EnemyBaseHpConfig? EnemyBaseHpConfig { get; }
    SoftCurrencyEnemyConfig? SoftCurrencyEnemyConfig { get; }
    SoftCurrencyBossConfig? SoftCurrencyBossConfig { get; }
    SoftCurrencyTowerConfig? SoftCurrencyTowerConfig { get; }
    SoftCurrencyOtherConfig? SoftCurrencyOtherConfig { get; }
    SlotLevelLimitationConfig? SlotLevelLimitationConfig { get; }
    WeaponRarityEffectParamConfig? WeaponRarityEffectParamConfig { get; }
    BossRewardsConfig? BossRewardsConfig { get; }
    ProfileConfig? ProfileConfig { get; }
    BubbleBoosterConfig? BubbleBoosterConfig { get; }
    EvoPackOfferConfig? EvoPackOfferConfig { get; }
    FuelConfig? FuelConfig { get; }
    FuelOfferConfig? FuelOfferConfig { get; }
    CheckpointConfig? CheckpointConfig { get; }
    AdsTicketsOfferConfig? AdsTicketsOfferConfig { get; }

    /// <summary>Fetches the chosen tables; a table that fails is logged, and it and those after it stay absent.</summary>
    Task Initialize();
}
