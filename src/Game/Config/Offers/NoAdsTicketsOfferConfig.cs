using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>What the steps of the no-ads tickets offer give.</summary>
public sealed class NoAdsTicketsOfferConfig
{
    public List<NoAdsTicketsOfferContainer> Rewards = [];
}
