namespace Zorvel.Data;

/// <summary>Whether one product has been bought before.</summary>
public sealed class FirstPurchaseData
{
    public string? ProductID;
    public bool IsPurchasedOnce;
}
