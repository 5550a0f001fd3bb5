namespace Zorvel.Data;

/// <summary>What one step of the tickets offer gives and the product that sells it.</summary>
public sealed class TicketsOfferContainer
{
    public string LinkedProduct = "";
    public int TicketsReward;
    public int GemsReward;
    public int KeysReward;
    public int GearsReward;
    public int FuelReward;
}
