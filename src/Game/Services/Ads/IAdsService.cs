using Zorvel.Offers.Tickets;

namespace Zorvel.Services.Ads;

/// <summary>Shows rewarded videos, or takes a ticket in their place, and ads between levels.</summary>
public interface IAdsService
{
    event Action? OnRewardStarted;

    event Action? OnRewardEnded;

    /// <summary>Asks for a reward at a place of the game. While another request runs, nothing happens.</summary>
    /// <param name="loadingStartCallback">Called when the request is accepted.</param>
    /// <param name="resultCallback">
    /// Called when it ends: whether the reward is earned. A video that was still running when the request was given up
    /// calls it once more.
    /// </param>
    /// <param name="uiTicketsGroup">Where a spent ticket flies off.</param>
    Task TryShowReward(string placement, Action? loadingStartCallback, Action<bool> resultCallback, UITicketsGroup? uiTicketsGroup = null);

    /// <summary>Gives the running request up; its result is false.</summary>
    void StopRewardShowing();

    /// <summary>Tells whether an ad was started.</summary>
    /// <param name="callback">Called when it is closed, or at once if none is shown.</param>
    bool ShowInterstitial(string placement, Action? callback = null);
}
