namespace Zorvel.Data;

/// <summary>The portal level and the rolls that lead to the next.</summary>
public sealed class LootBoxData
{
    public int Level;
    public LootBoxProgress Progress;
    public bool isGivenFirstGreenItem;
}

/// <summary>Rolls made and rolls needed for one portal level.</summary>
public struct LootBoxProgress
{
    public int MaxValue;
    public int CurrentValue;
}

/// <summary>How many rolls fill each portal level.</summary>
public sealed record LootBoxLevelProgressConfig(IReadOnlyList<LootBoxData> LootBoxProgressData);

/// <summary>The ad-paid rolls of all portals.</summary>
public sealed class FreeRollDataList
{
    public List<FreeRollData> FreeRollsData = [];
}

/// <summary>The ad-paid rolls of one portal kind and size.</summary>
public sealed class FreeRollData
{
    public PortalType PortalType;
    public LootBoxSizeType LootBoxSizeType;
    public int ViewedRewards;
    public DateTime LastWatchedDate;
}

/// <summary>Whether the two largest portal sizes are open.</summary>
public sealed class GreatPortalRollData
{
    public bool IsX100Unlocked;
    public bool IsX1000Unlocked;
}
