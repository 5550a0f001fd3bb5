namespace Zorvel.Services.Balance;

public sealed class AdaptiveBalanceEventsService : IAdaptiveBalanceEventsService
{
    public event Action? OnAdsShowed;

    public void InvokeAdsShowedEvent() => OnAdsShowed?.Invoke();
}
