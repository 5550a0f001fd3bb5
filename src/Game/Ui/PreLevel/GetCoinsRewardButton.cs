using Zorvel.Config;
using Zorvel.Framework.Extensions;
using Zorvel.Offers.NoAds;
using Zorvel.Offers.Tickets;
using Zorvel.Services;
using Zorvel.Services.Analytics;
using Zorvel.Services.Coins;
using Zorvel.Services.Currencies;
using Zorvel.Ui.Buttons;
using Zorvel.Ui.Widgets;

namespace Zorvel.Ui.PreLevel;

/// <summary>Gives coins for a watched video, then rests for a while.</summary>
public sealed class GetCoinsRewardButton : RewardButton
{
    private const string CooldownKey = "GetCoinsRewardTimer";

    [Inject] private readonly IConfigService _configService = null!;
    [Inject] private readonly AnalyticsService _analyticsService = null!;
    [Inject] private readonly InLevelCoinsService _inLevelCoinsService = null!;
    [Inject] private readonly GeneralCoinsService _generalCoinsService = null!;
    [Inject] private readonly INoAdsPremiumService _noAdsPremiumService = null!;
    [Inject] private readonly GeneralProgressService _generalProgressService = null!;

    private string _adsKey = "";

    /// <summary>What lost attempts must have earned at the first level before the button shows there.</summary>
    public int ShowAfterCoins { get; init; } = 1000;

    /// <summary>The least that it gives after the first level.</summary>
    public int DefaultAmount { get; init; } = 500;

    public required Label CoinsText { get; init; }

    public required CooldownTimer CooldownTimer { get; init; }

    /// <summary>Seen while the button rests.</summary>
    public List<Node> TimerOnObjects { get; init; } = [];

    /// <summary>Seen while it can be used.</summary>
    public List<Node> TimerOffObjects { get; init; } = [];

    public bool CanShow =>
        _generalProgressService.LevelShowNumber > 1 || _inLevelCoinsService.TotalCoinsEarnedInLevel > ShowAfterCoins;

    public int Amount => _generalProgressService.LevelShowNumber > 1
        ? Math.Max(_inLevelCoinsService.MaxAmountEarnedInLevel, DefaultAmount)
        : _inLevelCoinsService.MaxAmountEarnedInLevel;

    protected override string AdsPlacement => _adsKey;

    protected override bool TicketsGroupEnabled => !CooldownTimer.IsTimerRunning && AdsTicketsService.HasEnoughTickets;

    protected override bool RewardLoaderEnabled => !CooldownTimer.IsTimerRunning && !AdsTicketsService.HasEnoughTickets;

    private float CooldownMinutes
    {
        get
        {
            var timers = _configService.AdsConfig.RewardTimers;
            return _noAdsPremiumService.IsActive() ? timers.GetCoinsTimerAfterNoAds : timers.GetCoinsTimer;
        }
    }

    /// <summary>For the home screen of a mode, each time it comes.</summary>
    public void Refresh(string adsKey)
    {
        _adsKey = adsKey;
        CheckToShow();
        UpdateCoinsView();
    }

    public override void TrackRewardOffer()
    {
        if (CanShow && !CooldownTimer.IsTimerRunning && IsVisibleAndInteractable)
            base.TrackRewardOffer();
    }

    protected override void OnStart()
    {
        CheckToShow();
        UpdateCoinsView();
        CooldownTimer.OnCooldownStateChanged += UpdateCooldownView;
        CooldownTimer.ContinueTimerIfExist(CooldownKey);
    }

    protected override void OnDestroy()
    {
        CooldownTimer.OnCooldownStateChanged -= UpdateCooldownView;
        base.OnDestroy();
    }

    protected override void OnRewardReceived()
    {
        var amount = Amount;
        _analyticsService.SoftIncome(amount, _generalCoinsService.Amount, SoftCurrencyIncomePlaces.AdsReward);
        _generalCoinsService.InvokeOnCoinsAdded(amount);
        _generalCoinsService.Add(amount);
        InvokeAdsShowed();
        CooldownTimer.StartTimer(CooldownKey, World.Clock.Now.AddMinutes(CooldownMinutes));
    }

    private void CheckToShow() => Node.SetActive(CanShow);

    private void UpdateCoinsView() => CoinsText.Text = "+" + NumbersConverter.Convert(Amount);

    private void UpdateCooldownView(bool isCooldown)
    {
        Button.Interactable = !isCooldown;
        TimerOnObjects.ForEach(node => node.SetActive(isCooldown));
        TimerOffObjects.ForEach(node => node.SetActive(!isCooldown));
        if (isCooldown)
        {
            CooldownTimer.Show();
            return;
        }
        CooldownTimer.Hide();
        Refresh();
    }
}
