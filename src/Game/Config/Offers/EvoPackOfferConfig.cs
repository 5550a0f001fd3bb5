using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>When the evolution pack is offered and what it holds.</summary>
public sealed class EvoPackOfferConfig
{
    public EvoPackParam Param = new();
    public List<EvoPackOfferContainer> Rewards = [];
}
