using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>What the steps of the tickets offer give.</summary>
public sealed class TicketsOfferConfig
{
    public List<TicketsOfferContainer> Rewards = [];
}
