using R3;
using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Logging;
using Zorvel.Framework.Ui;
using Zorvel.Progress;
using Zorvel.Services;
using Zorvel.Shop.Store;

namespace Zorvel.Offers.Boost;

/// <inheritdoc cref="IGameBoostService"/>
public sealed class GameBoostService(
    World world, IShopProgress shopProgress, IConfigService configService, ShopServiceHandler shop, GeneralProgressService generalProgress)
    : IGameBoostService, IPurchaseGrant
{
    private const int Off = -1;
    private const int StagesPerLevel = 5;
    private const float TickSeconds = 0.2f;

    public event Action? OnOfferBought;

    public event Action<bool, TimeSpan>? OnTimerUpdated;

    public bool IsSwitchedOn => Data is { IsBought: true, CurrentBoostStep: > Off };

    private GameBoostOfferData Data => shopProgress.Model.GameBoostOfferData;

    private GameBoostOfferConfig Config => configService.GameBoostOfferConfig;

    private TimeSpan Trial => TimeSpan.FromMinutes(Config.FreeBoostTimer);

    private int Level => generalProgress.LevelShowNumber;

    public bool IsOfferActive() => Data.IsBought;

    public bool IsTrialActive() => Trial > Data.PassedTime;

    public float CurrentSpeed()
    {
        if (!IsSwitchedOn)
            return 1;
        if (Data.CurrentBoostStep < Config.OfferSpeeds.Length)
            return Config.OfferSpeeds[Data.CurrentBoostStep];
        Log.Gameplay.Error($"[CurrentSpeed] Argument out of range. Current step: {Data.CurrentBoostStep} | All steps: {Config.OfferSpeeds.Length}");
        return 1;
    }

    public void NextStep() => SetStep(Data.CurrentBoostStep + 1 < Config.OfferSpeeds.Length ? Data.CurrentBoostStep + 1 : Off);

    public ShopData? GetShopData() => configService.ShopProductsConfig.Products.Find(static product => product.Type == ShopType.GameBoostOffer);

    public bool CanShowOffer() => Level > Config.OfferAfterLevel || CanTeachOffer();

    public bool CanTeachOffer() =>
        Level >= Config.OfferAfterLevel
        && generalProgress.PlayerDeathCount >= Config.OfferAfterDeath
        && Math.Abs(generalProgress.MaxReachedLogicalStage - StagesPerLevel * Level) >= Config.OfferAfterStage;

    public bool CanShowOfferRepeated() =>
        configService.ShopParam.GameBoostAfterLevel is { Length: > 1 } levels && levels.Contains(Level)
        && !Data.IsBought && generalProgress.PlayerDeathCount == Config.OfferAfterDeath;

    public void RunUpdateTimer(CompositeDisposable disposable)
    {
        var end = world.Clock.Now + (Trial - Data.PassedTime);
        disposable.Add(world.Reactive.Interval(TickSeconds).Subscribe(_ =>
        {
            var remaining = end - world.Clock.Now;
            var isOver = remaining <= TimeSpan.Zero;
            Data.PassedTime = Trial - remaining;
            OnTimerUpdated?.Invoke(isOver, remaining);
            if (isOver)
                disposable.Dispose();
        }));
    }

    public void ActivateOffer()
    {
        Hold();
        shop.PurchaseFinallyApplied();
        OnOfferBought?.Invoke();
    }

    public void EndTrial()
    {
        Data.IsBought = false;
        SetStep(Off);
    }

    public bool Grants(ShopType type) => type == ShopType.GameBoostOffer;

    /// <summary>What was left of the trial goes, lest its end take a paid boost away.</summary>
    public Goods Grant(Purchase purchase)
    {
        Data.PassedTime = TimeSpan.MaxValue;
        Hold();
        return new() { Sound = UISoundType.ShopPurchase, Given = () => OnOfferBought?.Invoke() };
    }

    private void Hold()
    {
        Data.IsBought = true;
        SetStep(Math.Max(Data.CurrentBoostStep, 0));
    }

    private void SetStep(int step)
    {
        (Data.CurrentBoostStep, Data.IsBoostEnable) = (step, step != Off);
        shopProgress.SaveData(true);
    }
}
