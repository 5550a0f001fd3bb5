namespace Zorvel.Config;

/// <summary>What one fuel offer gives.</summary>
public sealed class FuelOfferRewardsConfig
{
    public string ProductId = "";
    public int FuelCount;
    public int HardCount;
}
