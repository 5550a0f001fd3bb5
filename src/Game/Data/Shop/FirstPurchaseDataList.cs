namespace Zorvel.Data;

/// <summary>Which products have been bought before.</summary>
public sealed class FirstPurchaseDataList
{
    public List<FirstPurchaseData> Data = [];
}
