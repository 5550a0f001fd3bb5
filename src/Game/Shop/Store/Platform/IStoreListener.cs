namespace Zorvel.Shop.Store;

/// <summary>Hears the answers of the platform's store.</summary>
public interface IStoreListener
{
    void OnInitialized();

    void OnInitializeFailed(string message);

    void OnPurchaseFailed(string productId, PurchaseFailureReason reason);

    /// <summary>Comes when a purchase is paid, whether anybody waits for it or not.</summary>
    void ProcessPurchase(PaidPurchase purchase);
}
