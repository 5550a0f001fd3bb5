using Zorvel.Data;
using Zorvel.Framework.Builds;
using Zorvel.Framework.Network;
using Zorvel.Framework.States;
using Zorvel.Framework.Vexo;
using Zorvel.Progress;

namespace Zorvel.Services.Ads;

/// <summary>Shows rewarded videos in one mode, or takes a ticket in their place, and ads between levels. A request ends when the mode goes on to another state or the player to another page.</summary>
public sealed class AdsService(
    GameMode gameMode,
    World world,
    IGameModesService modes,
    AdsHandler adsHandler,
    AdsTicketsService tickets,
    NoAdsBaseService noAdsBase,
    IShopProgress shopProgress,
    IConnectionChecker connectionChecker,
    IDebugSettings debugSettings,
    ToolbarService toolbar) : IInitializable, IDisposable
{
    private const float TIME_FOR_WAITING_ADS = 3;

    private StateMachine? _machine;
    private Request? _request;

    public event Action? OnRewardStarted;

    public event Action? OnRewardEnded;

    private bool IsSwitchedOff => debugSettings.Get(DebugConst.ADS_STATE_KEY, false);

    public void Initialize()
    {
        _machine = gameMode == GameMode.Classic ? modes.ZorvelStateMachine : modes.BossStateMachine;
        if (_machine != null)
            _machine.OnStateChanged += StopRewardShowing;
        if (gameMode == GameMode.Classic)
            toolbar.OnPageChanged += StopRewardShowing;
    }

    public void Dispose()
    {
        if (_machine != null)
            _machine.OnStateChanged -= StopRewardShowing;
        toolbar.OnPageChanged -= StopRewardShowing;
    }

    /// <summary>Asks for a reward at a place of the game. While another request runs, nothing happens.</summary>
    /// <param name="loadingStartCallback">Called when the request is accepted.</param>
    /// <param name="resultCallback">
    /// Called when it ends: whether the reward is earned. A video that was still running when the request was given up
    /// calls it once more.
    /// </param>
    /// <param name="uiTicketsGroup">Where a spent ticket flies off.</param>
    public async Task TryShowReward(
        string placement, Action? loadingStartCallback, Action<bool> resultCallback, UITicketsGroup? uiTicketsGroup = null)
    {
        if (_request != null)
            return;
        var request = _request = new(placement, resultCallback, new());
        try
        {
            loadingStartCallback?.Invoke();
            OnRewardStarted?.Invoke();
            if (!TryPayWithoutVideo(request, uiTicketsGroup))
                await ShowVideo(request).Quietly();
        }
        finally
        {
            if (_request == request)
                _request = null;
            OnRewardEnded?.Invoke();
        }
    }

    /// <summary>Gives the running request up; its result is false.</summary>
    public void StopRewardShowing()
    {
        if (_request is not { } request)
            return;
        _request = null;
        request.Result(false);
        request.Cancellation.Cancel();
    }

    /// <summary>Tells whether an ad was started.</summary>
    /// <param name="callback">Called when it is closed, or at once if none is shown.</param>
    public bool ShowInterstitial(string placement, Action? callback = null)
    {
        if (!VexoKit.isPremium
            && !IsSwitchedOff
            && !noAdsBase.IsActive()
            && !shopProgress.Model.NoAdsTicketsOfferData.isBought
            && VexoKit.isInterstitialAvailable(placement))
            return VexoKit.showInterstitial(placement, callback);
        callback?.Invoke();
        return false;
    }

    /// <summary>A ticket is spent even where the reward would be free.</summary>
    private bool TryPayWithoutVideo(Request request, UITicketsGroup? uiTicketsGroup)
    {
        var withTicket = tickets.HasEnoughTickets;
        if (!withTicket && !VexoKit.isPremium && !IsSwitchedOff)
            return false;
        End(request, true);
        if (withTicket)
            tickets.SpendTicketForReward(request.Placement, uiTicketsGroup);
        return true;
    }

    private async Task ShowVideo(Request request)
    {
        var token = request.Cancellation.Token;
        if (!await NetworkConnection.CheckNetworkAvailable(VexoKitApp.Instance.RuntimeEndpoint).WaitAsync(token)
            || !await WaitForVideo(request.Placement, token))
        {
            request.Result(false);
            connectionChecker.ShowNoConnection();
            return;
        }
        var closed = new TaskCompletionSource();
        VexoKit.showRewarded(request.Placement, isEarned =>
        {
            End(request, isEarned);
            closed.TrySetResult();
        });
        await closed.Task.WaitAsync(token);
    }

    private async Task<bool> WaitForVideo(string placement, CancellationToken token)
    {
        var end = world.Clock.RealTime + TIME_FOR_WAITING_ADS;
        await world.Waits.Until(() => VexoKit.isRewardedAvailable(placement) || world.Clock.RealTime >= end, token);
        return VexoKit.isRewardedAvailable(placement);
    }

    private void End(Request request, bool isEarned)
    {
        request.Result(isEarned);
        adsHandler.InvokeOnAdsReceived(isEarned);
    }

    private sealed record Request(string Placement, Action<bool> Result, CancellationTokenSource Cancellation);
}
