using Zorvel.Config;
using Zorvel.Framework.Extensions;
using Zorvel.Framework.Ui;
using Zorvel.Progress;
using Zorvel.Services;
using Zorvel.Services.Ads;
using Zorvel.Services.Analytics;
using Zorvel.Services.Audio;
using Zorvel.Services.Currencies;
using Zorvel.Ui.Buttons;

namespace Zorvel.Ui.PreLevel;

/// <summary>Gives coins for a watched video, then rests for a while.</summary>
public sealed class GetCoinsRewardButton() : RestingRewardButton(PlayerKeys.GetCoinsRewardTimeout)
{
    [Inject] private readonly IAudioService _audioService = null!;
    [Inject] private readonly IConfigService _configService = null!;
    [Inject] private readonly AnalyticsService _analyticsService = null!;
    [Inject] private readonly InLevelCoinsService _inLevelCoinsService = null!;
    [Inject] private readonly GeneralCoinsService _generalCoinsService = null!;
    [Inject] private readonly NoAdsPremiumService _noAdsPremiumService = null!;
    [Inject] private readonly GeneralProgressService _generalProgressService = null!;

    /// <summary>What lost attempts must have earned at the first level before the button shows there.</summary>
    public int ShowAfterCoins { get; init; } = 1000;

    /// <summary>The least that it gives after the first level.</summary>
    public int DefaultAmount { get; init; } = 500;

    public required Label CoinsText { get; init; }

    private float CooldownMinutes
    {
        get
        {
            var timers = _configService.AdsConfig.RewardTimers;
            return _noAdsPremiumService.IsActive() ? timers.GetCoinsTimerAfterNoAds : timers.GetCoinsTimer;
        }
    }

    private bool CanShow =>
        _generalProgressService.LevelShowNumber > 1 || _inLevelCoinsService.TotalCoinsEarnedInLevel > ShowAfterCoins;

    private int Amount => _generalProgressService.LevelShowNumber > 1
        ? Math.Max(_inLevelCoinsService.MaxAmountEarnedInLevel, DefaultAmount)
        : _inLevelCoinsService.MaxAmountEarnedInLevel;

    /// <summary>For the home screen of a mode, each time it comes.</summary>
    public void Refresh(string adsKey)
    {
        SetKey(adsKey);
        CheckToShow();
        UpdateCoinsView();
    }

    protected override void OnStart()
    {
        CheckToShow();
        UpdateCoinsView();
        base.OnStart();
    }

    protected override void OnRewardReceived()
    {
        var amount = Amount;
        _analyticsService.SoftIncome(amount, _generalCoinsService.Amount, SoftCurrencyIncomePlaces.AdsReward);
        _generalCoinsService.InvokeOnCoinsAdded(amount);
        _generalCoinsService.Add(amount);
        _generalCoinsService.SpawnCoinAfterVideo(Node.Position);
        _audioService.PlaySound(UISoundType.CollectCoinsStuck);
        InvokeAdsShowed();
        Rest(CooldownMinutes);
    }

    private void CheckToShow() => Node.SetActive(CanShow);

    private void UpdateCoinsView() => CoinsText.Text = "+" + NumbersConverter.Convert(Amount);
}
