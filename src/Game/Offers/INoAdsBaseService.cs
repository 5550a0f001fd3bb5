namespace Zorvel.Offers;

/// <summary>The bought time without ads between levels.</summary>
public interface INoAdsBaseService : INoAdsState;
