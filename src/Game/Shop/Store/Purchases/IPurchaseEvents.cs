namespace Zorvel.Shop.Store;

/// <summary>Tells of what the player buys for money.</summary>
public interface IPurchaseEvents
{
    /// <summary>Raised with the price.</summary>
    event Action<float>? OnPurchaseCompleted;
}
