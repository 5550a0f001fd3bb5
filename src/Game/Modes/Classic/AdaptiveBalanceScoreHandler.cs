using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Logging;
using Zorvel.Gameplay.Equipment;
using Zorvel.Gameplay.Weapons;
using Zorvel.Meta.Checkpoint;
using Zorvel.Progress;
using Zorvel.Services;
using Zorvel.Services.Balance;
using Zorvel.Services.Levels;
using Zorvel.Shop.Store;

namespace Zorvel.Modes.Classic;

/// <summary>Moves the coefficient of the adaptive balance by what the player does in the classic mode.</summary>
public sealed class AdaptiveBalanceScoreHandler(
    IConfigService config,
    ICommonProgress commonProgress,
    IHeroProgress heroProgress,
    LevelCompleteService levelComplete,
    ILevelStages stages,
    PlayerStuffService equipment,
    SlotService slots,
    WeaponLevelingService weaponLeveling,
    IPurchaseEvents shop,
    ICheckpointService checkpoints,
    AdaptiveBalanceEventsService events) : IInitializable, IDisposable
{
    private const int KindsOfEquipment = 4;
    private const float Tolerance = 1e-6f;

    private AdaptiveBalanceData Data => commonProgress.Model.AdaptiveBalanceData;

    private AdaptiveBalanceParamConfig Params => config.AdaptiveBalanceConfig.AdaptiveBalanceParamConfig;

    private List<AdaptiveBalancePurchaseCoefData> Tiers =>
        config.AdaptiveBalanceConfig.AdaptiveBalancePurchaseCoefConfig.AdaptiveBalancePurchaseCoefData;

    public void Initialize()
    {
        if (!config.AdaptiveBalanceEnabled)
            return;
        levelComplete.OnLevelCompleted += OnLevelCompleted;
        stages.OnStageCompleted += OnStageEnded;
        stages.OnStageFailed += OnStageEnded;
        weaponLeveling.OnGlobalWeaponLevelUpgraded += OnWeaponLevelUpgraded;
        equipment.OnRarityChanged += OnRarityChanged;
        slots.OnSlotLevelChanged += OnSlotLevelChanged;
        shop.OnPurchaseCompleted += OnPurchaseCompleted;
        checkpoints.OnCheckpointUsed += OnCheckpointUsed;
        events.OnAdsShowed += OnAdsShowed;
    }

    public void Dispose()
    {
        levelComplete.OnLevelCompleted -= OnLevelCompleted;
        stages.OnStageCompleted -= OnStageEnded;
        stages.OnStageFailed -= OnStageEnded;
        weaponLeveling.OnGlobalWeaponLevelUpgraded -= OnWeaponLevelUpgraded;
        equipment.OnRarityChanged -= OnRarityChanged;
        slots.OnSlotLevelChanged -= OnSlotLevelChanged;
        shop.OnPurchaseCompleted -= OnPurchaseCompleted;
        checkpoints.OnCheckpointUsed -= OnCheckpointUsed;
        events.OnAdsShowed -= OnAdsShowed;
    }

    /// <summary>Something was bought for money.</summary>
    private void OnPurchaseCompleted(float cost)
    {
        var tier = Tiers.Where((tier, index) => index + 1 < Tiers.Count && tier.Cost <= cost && cost <= Tiers[index + 1].Cost).FirstOrDefault()
            ?? Tiers.LastOrDefault();
        var coef = tier?.Coef ?? 0;
        Data.IsFirstUpgrade = false;
        Data.PurchaseCoef = Data.PurchaseCoef <= 0 ? coef : MathF.Min(Data.PurchaseCoef, coef);
        commonProgress.SaveData(true);
        Log.Balance.Info("cost: {0}, coef: {1}", cost, coef);
    }

    private void OnWeaponLevelUpgraded()
    {
        UpgradeCommonCoef(CorrectPlaceType.WeaponUpgrade);
        Save(ref Data.WeaponUpgradeCount, Data.WeaponUpgradeCount + 1);
    }

    private void OnCheckpointUsed() => Save(ref Data.CheckpointUseCount, Data.CheckpointUseCount + 1);

    private void OnAdsShowed() => Save(ref Data.AdsWatchedCount, Data.AdsWatchedCount + 1);

    private void OnSlotLevelChanged(PlayerStuffType kind, int level)
    {
        UpgradeCommonCoef(CorrectPlaceType.SlotUpgrade);
        Save(ref Data.SlotUpgradeCount, Data.SlotUpgradeCount + 1);
    }

    private void OnRarityChanged()
    {
        UpgradeCommonCoef(CorrectPlaceType.RarityUpgrade);
        var worn = heroProgress.Model.Stuff.Where(item => item.isApplied);
        Save(ref Data.RarityUpgradeCount, worn.Sum(item => item.rarityIndex + 1) - KindsOfEquipment);
    }

    private void OnStageEnded(int index)
    {
        Data.StageAttemptsCount[index + 1] = Data.StageAttemptsCount.GetValueOrDefault(index + 1) + 1;
        commonProgress.SaveData(true);
    }

    private void OnLevelCompleted()
    {
        ExpirePurchase();
        var step = Data.PurchaseCoef > 0 ? Data.PurchaseCoef : Params.ComplicatedCoef;
        Data.CommonCoef = MathF.Min(Data.CommonCoef + step, Params.MaxCorrectCoefValue);
        Data.AdsWatchedCount = 0;
        Data.CheckpointUseCount = 0;
        Data.StageAttemptsCount.Clear();
        commonProgress.SaveData(true);
        Log.Balance.Info("UpdateCommonCoef, commonCoef: {0}", Data.CommonCoef);
    }

    /// <summary>Counts the levels since a purchase. One whose tier is no longer in the table has run out as well.</summary>
    private void ExpirePurchase()
    {
        if (Data.PurchaseCoef <= 0)
            return;
        var tier = Tiers.Find(tier => MathF.Abs(tier.Coef - Data.PurchaseCoef) <= Tolerance * MathF.Max(tier.Coef, Data.PurchaseCoef));
        if (tier == null || tier.LevelsCount <= Data.LevelsCompleteCount)
        {
            Data.LevelsCompleteCount = 0;
            Data.PurchaseCoef = 0;
        }
        Data.LevelsCompleteCount++;
    }

    /// <summary>The first upgrade after a purchase makes the game easy; until the purchase has run out, others change nothing.</summary>
    private void UpgradeCommonCoef(CorrectPlaceType place)
    {
        if (Data.PurchaseCoef > 0)
        {
            if (Data.IsFirstUpgrade)
                return;
            Data.IsFirstUpgrade = true;
            Save(ref Data.CommonCoef, Params.MinCorrectCoefValue);
            Log.Balance.Info("OnPurchase common coef: {0}", Data.CommonCoef);
            return;
        }
        var coef = Data.CommonCoef + config.AdaptiveBalanceConfig.AdaptiveCorrectCoefConfig.For(place, 1);
        Save(ref Data.CommonCoef, MathF.Max(MathF.Min(coef, Params.MaxCorrectCoefValue), Params.MinCorrectCoefValue));
        Log.Balance.Info("AddCoef at {0}, commonCoef: {1}", place, Data.CommonCoef);
    }

    private void Save<T>(ref T field, T value)
    {
        field = value;
        commonProgress.SaveData(true);
    }
}
