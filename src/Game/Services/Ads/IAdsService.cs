using Zorvel.Ui.Widgets;

namespace Zorvel.Services.Ads;

/// <summary>Shows rewarded videos, or takes a ticket in their place.</summary>
public interface IAdsService
{
    /// <summary>Asks for a reward at a place of the game. While another request runs, nothing happens.</summary>
    /// <param name="loadingStartCallback">Called when the request is accepted.</param>
    /// <param name="resultCallback">Called once for an accepted request: whether the reward is earned.</param>
    /// <param name="uiTicketsGroup">Where a spent ticket flies off.</param>
    Task TryShowReward(string placement, Action loadingStartCallback, Action<bool> resultCallback, UITicketsGroup? uiTicketsGroup);

    /// <summary>Gives the running request up; its result is false.</summary>
    void StopRewardShowing();
}
