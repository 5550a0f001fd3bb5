namespace Zorvel.Data;

/// <summary>How an attempt to buy something for money ended.</summary>
public enum PurchaseStatus
{
    Successful = 0,
    Failed = 1,
    Cancelled = 2,
    NoConnection = 3,
    NotInitialized = 4,
    Unavailable = 5,
}
