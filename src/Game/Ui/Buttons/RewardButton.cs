using Zorvel.Framework.Ui;
using Zorvel.Services.Ads;
using Zorvel.Services.Analytics;
using Zorvel.Services.Balance;
using Zorvel.Services.Currencies;

namespace Zorvel.Ui.Buttons;

/// <summary>Grants something for a watched video, or for a ticket in its place.</summary>
public abstract class RewardButton : BaseButton
{
    [Inject] private readonly AdsService _adsService = null!;
    [Inject] private readonly AnalyticsService _analyticsService = null!;
    [Inject] private readonly NoAdsPremiumService _noAdsPremiumService = null!;
    [Inject] private readonly AdsTicketsService _adsTicketsService = null!;
    [Inject] private readonly AdsTicketsCurrencyService _adsTicketsCurrencyService = null!;
    [Inject] private readonly AdaptiveBalanceEventsService _adaptiveBalanceEventsService = null!;

    /// <summary>The badge of a reward that costs a video.</summary>
    public required Node RewardLoaderStatesRoot { get; init; }

    /// <summary>The badge of a reward that costs a ticket.</summary>
    public required UITicketsGroup TicketsGroup { get; init; }

    /// <summary>Seen while a request runs.</summary>
    public List<Node> LoadingObjects { get; init; } = [];

    /// <summary>Seen while no request runs.</summary>
    public List<Node> DefaultObjects { get; init; } = [];

    /// <summary>The place of the game for which the video is asked.</summary>
    protected abstract string AdsPlacement { get; }

    protected AdsTicketsService AdsTicketsService => _adsTicketsService;

    /// <summary>Whether the ticket's badge shows while tickets are in use.</summary>
    protected virtual bool TicketsGroupEnabled => _adsTicketsService.HasEnoughTickets;

    /// <summary>Whether the video's badge shows while tickets are in use.</summary>
    protected virtual bool RewardLoaderEnabled => !_adsTicketsService.HasEnoughTickets;

    /// <summary>To be called when the button is offered to the player.</summary>
    public virtual void TrackRewardOffer() => _analyticsService.TrackRewardOffer(AdsPlacement);

    /// <summary>To be called when the screen closes or goes on.</summary>
    public void StopRewardLoading() => _adsService.StopRewardShowing();

    protected abstract void OnRewardReceived();

    protected override void OnAwake()
    {
        base.OnAwake();
        OnClicked += OnButtonClicked;
        _noAdsPremiumService.OnNoAdsExpired += Refresh;
        _noAdsPremiumService.OnNoAdsWasBought += Refresh;
        _adsTicketsCurrencyService.OnAmountUpdated += Refresh;
        Refresh();
    }

    protected override void OnDestroy()
    {
        _noAdsPremiumService.OnNoAdsExpired -= Refresh;
        _noAdsPremiumService.OnNoAdsWasBought -= Refresh;
        _adsTicketsCurrencyService.OnAmountUpdated -= Refresh;
    }

    /// <summary>A second click while a request runs is ignored by the service.</summary>
    protected virtual void OnButtonClicked() =>
        _adsService.TryShowReward(AdsPlacement, () => SetLoadingState(true), RewardedResult, TicketsGroup).Forget();

    /// <summary>Tells that a video was watched.</summary>
    protected void InvokeAdsShowed() => _adaptiveBalanceEventsService.InvokeAdsShowedEvent();

    protected void Refresh()
    {
        var usesTickets = _adsTicketsService.AdsTicketsEnabled;
        TicketsGroup.Node.SetActive(usesTickets && TicketsGroupEnabled);
        RewardLoaderStatesRoot.SetActive(usesTickets ? RewardLoaderEnabled : !_noAdsPremiumService.IsActive());
    }

    private void RewardedResult(bool result)
    {
        if (IsGone)
            return;
        if (result)
            OnRewardReceived();
        SetLoadingState(false);
    }

    private void SetLoadingState(bool state)
    {
        DefaultObjects.ForEach(node => node.SetActive(!state));
        LoadingObjects.ForEach(node => node.SetActive(state));
    }
}

/// <summary>Doubles what was collected; its window says at which place of the game.</summary>
public sealed class CollectX2RewardButton : RewardButton
{
    private string _adsKey = "";

    public event Action? OnRewardReceivedEvent;

    protected override string AdsPlacement => _adsKey;

    public void SetKey(string adsKey) => _adsKey = adsKey;

    protected override void OnRewardReceived()
    {
        InvokeAdsShowed();
        OnRewardReceivedEvent?.Invoke();
    }
}

/// <summary>Only tells that its reward was earned.</summary>
public sealed class DefaultRewardButton(string adsPlacement) : RewardButton
{
    public event Action? OnRewardReceivedEvent;

    protected override string AdsPlacement => adsPlacement;

    protected override void OnRewardReceived() => OnRewardReceivedEvent?.Invoke();
}
