namespace Zorvel.Services.Ads;

public sealed class AdsHandler : IAdsHandler
{
    public event Action<bool>? OnAdsReceived;

    public void InvokeOnAdsReceived(bool isReceived) => OnAdsReceived?.Invoke(isReceived);
}
