namespace Zorvel.Services.Balance;

/// <summary>Tells the adaptive balance what the player did.</summary>
public sealed class AdaptiveBalanceEventsService
{
    public event Action? OnAdsShowed;

    /// <summary>A rewarded video was watched.</summary>
    public void InvokeAdsShowedEvent() => OnAdsShowed?.Invoke();
}
