namespace Zorvel.Config;

/// <summary>When fuel is offered and what the offers give.</summary>
public sealed class FuelOfferConfig
{
    public List<FuelOfferRewardsConfig> Rewards = [];
    public FuelOfferParamsConfig Params = new();
}
