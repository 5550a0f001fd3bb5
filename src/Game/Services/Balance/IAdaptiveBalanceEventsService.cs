namespace Zorvel.Services.Balance;

/// <summary>Tells the adaptive balance what the player did.</summary>
public interface IAdaptiveBalanceEventsService
{
    event Action? OnAdsShowed;

    /// <summary>A rewarded video was watched.</summary>
    void InvokeAdsShowedEvent();
}
