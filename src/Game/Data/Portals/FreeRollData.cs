namespace Zorvel.Data;

/// <summary>The ad-paid rolls of one portal kind and size.</summary>
public sealed class FreeRollData
{
    public PortalType PortalType;
    public LootBoxSizeType LootBoxSizeType;
    public int ViewedRewards;
    public DateTime LastWatchedDate;
}
