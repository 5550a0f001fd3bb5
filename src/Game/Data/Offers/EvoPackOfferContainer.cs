namespace Zorvel.Data;

/// <summary>What one evolution pack holds and the products that sell it.</summary>
public sealed class EvoPackOfferContainer
{
    public string[] LinkedProducts = [];
    public int GearsReward;
    public int DetailsReward;
    public int GemsReward;
}
