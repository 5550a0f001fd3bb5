namespace Zorvel.Services.Ads;

/// <summary>Tells everybody how a request for a reward ended.</summary>
public interface IAdsHandler
{
    /// <summary>Raised with whether the reward was earned.</summary>
    event Action<bool>? OnAdsReceived;

    void InvokeOnAdsReceived(bool isReceived);
}
