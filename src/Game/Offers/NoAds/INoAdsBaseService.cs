namespace Zorvel.Offers.NoAds;

/// <summary>The bought time without ads between levels.</summary>
public interface INoAdsBaseService : INoAdsState;
