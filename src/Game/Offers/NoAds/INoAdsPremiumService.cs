namespace Zorvel.Offers.NoAds;

/// <summary>The bought time in which rewards need no video.</summary>
public interface INoAdsPremiumService : INoAdsState
{
    /// <summary>What the shop sells; 0 if it sells none.</summary>
    int GetDurationFromShopConfigInHours();

    /// <summary>Who bought a time without ads before there was premium gets premium for the rest of it. It needs the loaded save.</summary>
    void Migrate();
}
