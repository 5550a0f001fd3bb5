namespace Zorvel.Offers.NoAds;

/// <summary>The bought time in which rewards need no video.</summary>
public interface INoAdsPremiumService : INoAdsState
{
    /// <summary>What the shop sells; 0 if it sells none.</summary>
    int GetDurationFromShopConfigInHours();
}
