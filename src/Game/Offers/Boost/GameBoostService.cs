using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Logging;
using Zorvel.Framework.Ui;
using Zorvel.Progress;
using Zorvel.Progress.Server;
using Zorvel.Services;
using Zorvel.Shop.Store;

namespace Zorvel.Offers.Boost;

/// <summary>The right to run battles faster: first for some minutes on trial, then for money and for good.</summary>
public sealed class GameBoostService(
    World world, IShopProgress shopProgress, IConfigService configService, ICloudSaveService cloud, GeneralProgressService generalProgress)
    : IPurchaseGrant
{
    private const int Off = -1;
    private const int StagesPerLevel = 5;
    private const float TickSeconds = 0.2f;

    /// <summary>The boost has become the player's, on trial or paid.</summary>
    public event Action? OnOfferBought;

    /// <summary>Raised with whether the trial is over, and with what is left of it.</summary>
    public event Action<bool, TimeSpan>? OnTimerUpdated;

    /// <summary>Whether one of the speeds is chosen.</summary>
    public bool IsSwitchedOn => Data is { IsBought: true, CurrentBoostStep: > Off };

    private GameBoostOfferData Data => shopProgress.Model.GameBoostOfferData;

    private GameBoostOfferConfig Config => configService.GameBoostOfferConfig;

    private TimeSpan Trial => TimeSpan.FromMinutes(Config.FreeBoostTimer);

    private int Level => generalProgress.LevelShowNumber;

    /// <summary>Whether the player holds the boost, on trial or paid.</summary>
    public bool IsOfferActive() => Data.IsBought;

    /// <summary>Whether trial time is left, begun or not. Never once the boost is paid.</summary>
    public bool IsTrialActive() => Trial > Data.PassedTime;

    /// <summary>Whether the trial has ended and the popup that follows it is still to come.</summary>
    public bool IsPopupOwed => Data.IsPopupOwed;

    /// <summary>The chosen time scale; 1 while it is switched off.</summary>
    public float CurrentSpeed()
    {
        if (!IsSwitchedOn)
            return 1;
        if (Data.CurrentBoostStep < Config.OfferSpeeds.Length)
            return Config.OfferSpeeds[Data.CurrentBoostStep];
        Log.Gameplay.Error($"[CurrentSpeed] Argument out of range. Current step: {Data.CurrentBoostStep} | All steps: {Config.OfferSpeeds.Length}");
        return 1;
    }

    /// <summary>From off through all speeds and back to off.</summary>
    public void NextStep() => SetStep(Data.CurrentBoostStep + 1 < Config.OfferSpeeds.Length ? Data.CurrentBoostStep + 1 : Off);

    public ShopData? GetShopData() => configService.ShopProductsConfig.Products.Find(static product => product.Type == ShopType.GameBoostOffer);

    /// <summary>Whether the player has come far enough for the button, the card and the popup.</summary>
    public bool CanShowOffer() => Level > Config.OfferAfterLevel || CanTeachOffer();

    /// <summary>Whether he has also lost often enough at this level to be shown the button.</summary>
    public bool CanTeachOffer() =>
        Level >= Config.OfferAfterLevel
        && generalProgress.PlayerDeathCount >= Config.OfferAfterDeath
        && Math.Abs(generalProgress.MaxReachedLogicalStage - StagesPerLevel * Level) >= Config.OfferAfterStage;

    /// <summary>Whether the home screen is to remind him of it.</summary>
    public bool CanShowOfferRepeated() =>
        configService.ShopParam.GameBoostAfterLevel is { Length: > 1 } levels && levels.Contains(Level)
        && !Data.IsBought && generalProgress.PlayerDeathCount == Config.OfferAfterDeath;

    /// <summary>
    /// Uses up trial time by the device's clock, until none is left or the timer is cancelled. One that is set back returns none.
    /// </summary>
    public void RunUpdateTimer(CancellationTokenSource timer)
    {
        var lastTick = world.Clock.UtcNow;
        world.Waits.Every(TickSeconds, () =>
        {
            var now = world.Clock.UtcNow;
            Data.PassedTime += now > lastTick ? now - lastTick : TimeSpan.Zero;
            lastTick = now;
            var remaining = Trial - Data.PassedTime;
            var isOver = remaining <= TimeSpan.Zero;
            OnTimerUpdated?.Invoke(isOver, remaining);
            if (isOver)
                timer.Cancel();
        }, timer.Token);
    }

    /// <summary>Begins the trial, at the first speed.</summary>
    public void ActivateOffer()
    {
        Hold();
        cloud.SaveProgress().Forget();
        OnOfferBought?.Invoke();
    }

    /// <summary>Takes the boost away.</summary>
    public void EndTrial()
    {
        (Data.IsBought, Data.IsPopupOwed) = (false, true);
        SetStep(Off);
    }

    public void MarkPopupShown()
    {
        if (!IsPopupOwed)
            return;
        Data.IsPopupOwed = false;
        shopProgress.SaveData(true);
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

/// <summary>Whoever holds the boost in a save from before there was a trial has paid for it.</summary>
public sealed class GameBoostMigrationRule(IShopProgress shopProgress) : IInitializable
{
    public void Initialize()
    {
        var data = shopProgress.Model.GameBoostOfferData;
        if (data.IsMigration)
            return;
        data.IsMigration = true;
        if (data.IsBought)
            data.PassedTime = TimeSpan.MaxValue;
        shopProgress.SaveData(true);
    }
}

/// <summary>Binds the boost of the game's speed, which only classic battles have.</summary>
public sealed class GameBoostInstaller : IInstaller
{
    public void InstallBindings(Container container)
    {
        container.Bind<GameBoostService>();
        container.Bind<GameBoostRule>();
        container.Bind<GameBoostMigrationRule>();
        container.Bind<GameBoostPanelController>();
        container.Bind<GameBoostButtonController>();
    }
}
