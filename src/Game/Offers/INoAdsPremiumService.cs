namespace Zorvel.Offers;

/// <summary>The bought time without ads in which videos need not be watched.</summary>
public interface INoAdsPremiumService
{
    event Action? OnNoAdsExpired;
    event Action? OnNoAdsWasBought;

    /// <summary>Also notices that the time is over.</summary>
    bool IsActive { get; }

    /// <summary>How long a purchase lasts; 0 if none is sold.</summary>
    int GetDurationFromShopConfigInHours();

    void Activate(TimeSpan period);
}
