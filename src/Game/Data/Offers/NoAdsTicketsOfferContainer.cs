namespace Zorvel.Data;

/// <summary>What one step of the no-ads tickets offer gives and the product that sells it.</summary>
public sealed class NoAdsTicketsOfferContainer
{
    public string LinkedProduct = "";
    public int TicketsReward;
}
