/*
 * Connects the boss card to the services behind it. OnShown and a change of boss level redraw the
 * whole card through ShowBoss, while changes in keys, tickets or the no-ads premium only refresh
 * the buttons through SetupBossButton. Timer ticks move the countdown, and their last one
 * refreshes the buttons too. Both the play button and a rewarded video end in GoBoss, which
 * switches the game mode.
 */
using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Logging;
using Zorvel.Gameplay.Enemies;
using Zorvel.Services;
using Zorvel.Services.Ads;
using Zorvel.Services.Analytics;
using Zorvel.Services.Currencies;
using Zorvel.Ui.Panels;
using Zorvel.Ui.Toolbar;
using Zorvel.Ui.Tutorials;

namespace Zorvel.Meta.Events;

/// <summary>Shows the next boss and lets the player go to him: with a key, or after the video that brings one.</summary>
public sealed class EventPageController : UiComponent
{
    private const string AdsPlacement = "ad_rewarded_boss_getKeys";

    [Inject] private readonly AdsService _adsService = null!;
    [Inject] private readonly ILocalization _localization = null!;
    [Inject] private readonly IBossModeService _bossModeService = null!;
    [Inject] private readonly IBossConfigService _bossConfigService = null!;
    [Inject] private readonly AnalyticsService _analyticsService = null!;
    [Inject] private readonly NoAdsPremiumService _noAdsPremiumService = null!;
    [Inject] private readonly GeneralProgressService _generalProgressService = null!;
    [Inject] private readonly BossKeysCurrencyService _keys = null!;
    [Inject] private readonly AdsTicketsCurrencyService _tickets = null!;
    [Inject] private readonly TutorialService _tutorialService = null!;
    [Inject] private readonly IPreLevelPages _pages = null!;
    [Inject] private readonly ModeChange _modeChange = null!;
    [Inject] private readonly NextBoss _boss = null!;

    public required CanvasGroup CanvasGroup { get; init; }

    public required BossModeView BossModeView { get; init; }

    /// <summary>Seen while a video is being fetched.</summary>
    public List<Node> LoadingObjects { get; init; } = [];

    /// <summary>Seen at all other times.</summary>
    public List<Node> DefaultObjects { get; init; } = [];

    /// <summary>Ends when the boss's pictures are there, or cannot be had.</summary>
    public Task BossShown { get; private set; } = Task.CompletedTask;

    /// <summary>
    /// The page counts as open while its canvas group takes input; handlers check this because the
    /// services go on raising events while another page is shown.
    /// </summary>
    private bool IsOpen => CanvasGroup.Interactable;

    public void OnShown()
    {
        ShowBoss();
        // Only the plain video button is reported as an offer; the variants with tickets or the
        // no-ads premium are not.
        if (_bossModeService.GetButtonType() == BossButtonType.Ads)
            _analyticsService.TrackRewardOffer(AdsPlacement);
    }

    protected override void OnCreate()
    {
        BossModeView.AdsButton.OnClicked += OnAdsClicked;
        BossModeView.PlayButton.OnClicked += OnPlayClicked;
        _bossModeService.OnTimerUpdated += OnTimerUpdated;
        _noAdsPremiumService.OnNoAdsExpired += SetupBossButton;
        _noAdsPremiumService.OnNoAdsWasBought += SetupBossButton;
        _keys.OnAmountUpdated += SetupBossButton;
        _tickets.OnAmountUpdated += SetupBossButton;
        _generalProgressService.OnBossLevelUpdate += OnBossLevelUpdate;
    }

    /// <summary>
    /// The services do not belong to this page, so each subscription made to them in OnCreate has
    /// to be undone here, or they would go on calling a destroyed page.
    /// </summary>
    protected override void OnDestroy()
    {
        _bossModeService.OnTimerUpdated -= OnTimerUpdated;
        _noAdsPremiumService.OnNoAdsExpired -= SetupBossButton;
        _noAdsPremiumService.OnNoAdsWasBought -= SetupBossButton;
        _keys.OnAmountUpdated -= SetupBossButton;
        _tickets.OnAmountUpdated -= SetupBossButton;
        _generalProgressService.OnBossLevelUpdate -= OnBossLevelUpdate;
    }

    private void OnBossLevelUpdate()
    {
        // A closed page can skip the update, since OnShown draws the boss afresh.
        if (IsOpen)
            ShowBoss();
    }

    private void ShowBoss()
    {
        var title = $"{_localization.Localize(Localization.Menu.BOSS)} {_localization.Localize(Localization.Menu.LEVEL)} {_boss.Number}";
        // Not awaited, so that rewards and buttons appear while the pictures are still loading.
        // The task is kept for whoever wants to wait for them.
        BossShown = BossModeView.Initialize(title, _boss);
        BossShown.Forget();
        // A boss without a rewards table yields an empty list, and so a preview of zeros.
        BossModeView.UpdateRewardPreview(BossRewardPreview.Of(_bossConfigService.GetBossRewardsConfig(_boss.Number) ?? []));
        SetupBossButton();
    }

    /// <summary>The tables allow as many videos a day as they give keys.</summary>
    private void SetupBossButton()
    {
        var allowed = _bossModeService.GetAdsCount().Allowed;
        BossModeView.SetupButton(_bossModeService.GetButtonType(), _bossModeService.GetKeysCount(), adsMax: allowed, maxKeys: allowed);
    }

    private void OnTimerUpdated(bool isOver, TimeSpan timeRemaining)
    {
        // The end of the countdown can change which button applies, so it is handled even while
        // the page is closed. Otherwise the bar shows the part of the day gone by: with 6 hours
        // left, 1 - 0.25 = 0.75.
        if (isOver)
            SetupBossButton();
        else if (IsOpen)
            BossModeView.UpdateTimer(LocalizationUtility.GetNormalizedTimer(timeRemaining, _localization, needSeconds: false), 1 - (float)timeRemaining.TotalDays);
    }

    /// <summary>
    /// Without a key the play button leads to the keys page instead of the boss.
    /// </summary>
    private void OnPlayClicked() => (_bossModeService.HasAnyKeys() ? GoBoss() : _pages.OpenKeys()).Forget();

    private void OnAdsClicked() =>
        _adsService.TryShowReward(AdsPlacement, () => SetLoadingState(true), RewardedResult, BossModeView.TicketsGroup).Forget();

    private void RewardedResult(bool result)
    {
        // The video ends some time after the click, and the page may be gone by then; its nodes
        // must not be touched after that.
        if (IsGone)
            return;
        Log.Ads.Info("{0} rewards result: => {1}", nameof(EventPageController), result);
        SetLoadingState(false);
        if (!result)
            return;
        // The keys are credited before the mode changes, and only for a successful result.
        _bossModeService.ClaimKeysForAd();
        GoBoss().Forget();
    }

    private Task GoBoss()
    {
        _tutorialService.IsBossModeButtonEnterClicked = true;
        return _modeChange.To(GameMode.Boss);
    }

    private void SetLoadingState(bool state)
    {
        DefaultObjects.ForEach(node => node.SetActive(!state));
        LoadingObjects.ForEach(node => node.SetActive(state));
    }
}
