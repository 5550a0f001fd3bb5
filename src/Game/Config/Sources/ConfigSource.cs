using Zorvel.Config.Overrides;
using Zorvel.Config.Tables;
using Zorvel.Data;
using Zorvel.Framework.Vexo;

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

    public ShopParam ShopParam => tables?.ShopParam ?? texts.Read<ShopParam>(nameof(VexoKitGameConfig.shop_param));
    public ShopMetaConfig ShopMetaConfig => tables?.ShopMetaConfig ?? texts.Read<ShopMetaConfig>(nameof(VexoKitGameConfig.shop_meta_config));
    public ShopProductsConfig ShopProductsConfig => tables?.ShopProductsConfig ?? texts.Read<ShopProductsConfig>(nameof(VexoKitGameConfig.shop_products_config));
    public virtual AppConfig AppConfig => tables?.AppConfig ?? texts.Read<AppConfig>(nameof(VexoKitGameConfig.app_config));
    public AdsConfig AdsConfig => tables?.AdsConfig ?? texts.Read<AdsConfig>(nameof(VexoKitGameConfig.ads_config));
    public BossRewardsConfig BossRewardsConfig => tables?.BossRewardsConfig ?? texts.Read<BossRewardsConfig>(nameof(VexoKitGameConfig.boss_rewards_config));
    public EnergyConfig EnergyConfig => tables?.EnergyConfig ?? texts.Read<EnergyConfig>(nameof(VexoKitGameConfig.energy_config));
    public EnemyStageHpCoefConfig EnemyHpStageCoefConfig => tables?.EnemyStageHpCoefConfig ?? texts.Read<EnemyStageHpCoefConfig>(nameof(VexoKitGameConfig.enemy_stage_hp_config));
    public AdaptiveBalanceConfig AdaptiveBalanceConfig => tables?.AdaptiveBalanceConfig ?? texts.Read<AdaptiveBalanceConfig>(nameof(VexoKitGameConfig.adaptive_balance_config));
    public PriceBlocksConfig PriceBlocksConfig => tables?.PriceBlocksConfig ?? texts.Read<PriceBlocksConfig>(nameof(VexoKitGameConfig.price_blocks_config));
    public RewardLevelConfig RewardLevelConfig => tables?.RewardLevelConfig ?? texts.Read<RewardLevelConfig>(nameof(VexoKitGameConfig.reward_level_config));
    public UpgradeBlocksConfig UpgradeBlocksConfig => tables?.UpgradeBlocksConfig ?? texts.Read<UpgradeBlocksConfig>(nameof(VexoKitGameConfig.upgrade_blocks_config));
    public DailyQuestsConfig DailyQuestsConfig => tables?.DailyQuestsConfig ?? texts.Read<DailyQuestsConfig>(nameof(VexoKitGameConfig.daily_quest_config));
    public DailyQuestsParam DailyQuestsParam => tables?.DailyQuestsParam ?? texts.Read<DailyQuestsParam>(nameof(VexoKitGameConfig.daily_quest_param));
    public WeaponParamConfig WeaponParamConfig => tables?.WeaponParamConfig ?? texts.Read<WeaponParamConfig>(nameof(VexoKitGameConfig.weapon_param_config));
    public WeaponLevelKitConfig WeaponLevelKitConfig => tables?.WeaponLevelKitConfig ?? texts.Read<WeaponLevelKitConfig>(nameof(VexoKitGameConfig.weapon_level_kit_config));
    public GameBoostOfferConfig GameBoostOfferConfig => tables?.GameBoostOfferConfig ?? texts.Read<GameBoostOfferConfig>(nameof(VexoKitGameConfig.game_boost_offer_config));
    public DailyOfferConfig DailyOfferConfig => tables?.DailyOfferConfig ?? texts.Read<DailyOfferConfig>(nameof(VexoKitGameConfig.daily_offer_config));
    public BackpackConfig BackpackConfig => tables?.BackpackConfig ?? texts.Read<BackpackConfig>(nameof(VexoKitGameConfig.backpack_config));
    public SoftCurrencyMultiplyConfig SoftCurrencyMultiplyConfig => tables?.SoftCurrencyMultiplyConfig ?? texts.Read<SoftCurrencyMultiplyConfig>(nameof(VexoKitGameConfig.soft_currency_multiply_config));
    public WeaponGlobalLevelingConfig WeaponGlobalLevelingConfig => tables?.WeaponGlobalLevelingConfig ?? texts.Read<WeaponGlobalLevelingConfig>(nameof(VexoKitGameConfig.weapon_global_leveling_config));
    public WeaponMigrationConfig WeaponMigrationConfig => tables?.WeaponMigrationConfig ?? texts.Read<WeaponMigrationConfig>(nameof(VexoKitGameConfig.weapon_migration_config));
    public SoftCurrencyEnemyConfig SoftCurrencyEnemyConfig => tables?.SoftCurrencyEnemyConfig ?? texts.Read<SoftCurrencyEnemyConfig>(nameof(VexoKitGameConfig.soft_currency_enemy_config));
    public SoftCurrencyBossConfig SoftCurrencyBossConfig => tables?.SoftCurrencyBossConfig ?? texts.Read<SoftCurrencyBossConfig>(nameof(VexoKitGameConfig.soft_currency_boss_config));
    public SlotLevelLimitationConfig SlotLevelLimitationConfig => tables?.SlotLevelLimitationConfig ?? texts.Read<SlotLevelLimitationConfig>(nameof(VexoKitGameConfig.slot_level_limitation_config));
    public SoftCurrencyTowerConfig SoftCurrencyTowerConfig => tables?.SoftCurrencyTowerConfig ?? texts.Read<SoftCurrencyTowerConfig>(nameof(VexoKitGameConfig.soft_currency_tower_config));
    public SoftCurrencyOtherConfig SoftCurrencyOtherConfig => tables?.SoftCurrencyOtherConfig ?? texts.Read<SoftCurrencyOtherConfig>(nameof(VexoKitGameConfig.soft_currency_other_config));
    public EnemyEvoCoefsConfig EnemyEvoCoefsConfig => tables?.EnemyEvoCoefsConfig ?? texts.Read<EnemyEvoCoefsConfig>(nameof(VexoKitGameConfig.enemy_evo_coefs_config));
    public EnemyBaseHpConfig EnemyBaseHpConfig => tables?.EnemyBaseHpConfig ?? texts.Read<EnemyBaseHpConfig>(nameof(VexoKitGameConfig.enemy_base_hp_config));
    public WeaponRarityEffectParamConfig WeaponRarityEffectParamConfig => tables?.WeaponRarityEffectParamConfig ?? texts.Read<WeaponRarityEffectParamConfig>(nameof(VexoKitGameConfig.weapon_rarity_effect_param_config));
    public EvoPackOfferConfig EvoPackOfferConfig => tables?.EvoPackOfferConfig ?? texts.Read<EvoPackOfferConfig>(nameof(VexoKitGameConfig.evo_pack_offer_config));
    public ProfileConfig ProfileConfig => tables?.ProfileConfig ?? texts.Read<ProfileConfig>(nameof(VexoKitGameConfig.profile_config));
    public BubbleBoosterConfig BubbleBoosterConfig => tables?.BubbleBoosterConfig ?? texts.Read<BubbleBoosterConfig>(nameof(VexoKitGameConfig.bubble_booster_config));
    public FuelConfig FuelConfig => tables?.FuelConfig ?? texts.Read<FuelConfig>(nameof(VexoKitGameConfig.fuel_config));
    public FuelOfferConfig FuelOfferConfig => tables?.FuelOfferConfig ?? texts.Read<FuelOfferConfig>(nameof(VexoKitGameConfig.fuel_offer_config));
    public CheckpointConfig CheckpointConfig => tables?.CheckpointConfig ?? texts.Read<CheckpointConfig>(nameof(VexoKitGameConfig.checkpoint_config));
    public AdsTicketsOfferConfig AdsTicketsOfferConfig => tables?.AdsTicketsOfferConfig ?? texts.Read<AdsTicketsOfferConfig>(nameof(VexoKitGameConfig.ads_tickets_offer_config));

    private GameConfig GameConfig => texts.Read<GameConfig>(nameof(VexoKitGameConfig.game_config));

    protected virtual bool IsOn(string key, int value) => value != 0;

    protected virtual int Choice(string key, int value) => value;
}
