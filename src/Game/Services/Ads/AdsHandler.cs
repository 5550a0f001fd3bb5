namespace Zorvel.Services.Ads;

/// <summary>Tells everybody how a request for a reward ended.</summary>
public sealed class AdsHandler
{
    /// <summary>Raised with whether the reward was earned.</summary>
    public event Action<bool>? OnAdsReceived;

    public void InvokeOnAdsReceived(bool isReceived) => OnAdsReceived?.Invoke(isReceived);
}
