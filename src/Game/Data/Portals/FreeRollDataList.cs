namespace Zorvel.Data;

/// <summary>The ad-paid rolls of all portals.</summary>
public sealed class FreeRollDataList
{
    public List<FreeRollData> FreeRollsData = [];
}
