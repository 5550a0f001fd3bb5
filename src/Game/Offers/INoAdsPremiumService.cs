namespace Zorvel.Offers;

/// <summary>The time for which the player bought himself free of ads.</summary>
public interface INoAdsPremiumService
{
    event Action? OnNoAdsExpired;
    event Action? OnNoAdsWasBought;

    /// <summary>Also notices that the time is over.</summary>
    bool IsActive();

    /// <summary>How long a purchase lasts; 0 if none is sold.</summary>
    int GetDurationFromShopConfigInHours();
}
