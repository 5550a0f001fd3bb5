namespace Zorvel.Data;

/// <summary>Whether the two largest portal sizes are open.</summary>
public sealed class GreatPortalRollData
{
    public bool IsX100Unlocked;
    public bool IsX1000Unlocked;
}
