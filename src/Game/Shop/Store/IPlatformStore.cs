using Zorvel.Framework.Vexo;

namespace Zorvel.Shop.Store;

/// <summary>The store of the machine that the game runs on. It answers through its listener, never at once.</summary>
public interface IPlatformStore
{
    /// <summary>The player has the store's own dialog before him, and may take his time.</summary>
    bool IsAskingPlayer { get; }

    void Initialize(IStoreListener listener, IReadOnlyList<ProductData> products);

    StoreProduct? Find(string productId);

    void InitiatePurchase(string productId);

    /// <summary>Until this is said, the store delivers the purchase again at every start.</summary>
    void Complete(string transactionId);

    /// <summary>Delivers a completed purchase once more. One that it does not know, or that is still open, stays as it is.</summary>
    void Reopen(string transactionId);
}

/// <summary>Hears the answers of the platform's store.</summary>
public interface IStoreListener
{
    void OnInitialized();

    void OnInitializeFailed(string message);

    void OnPurchaseFailed(string productId, PurchaseFailureReason reason);

    /// <summary>Comes when a purchase is paid, whether anybody waits for it or not.</summary>
    void ProcessPurchase(PaidPurchase purchase);
}

/// <summary>A product as the store sells it, in the player's currency.</summary>
public sealed record StoreProduct(ProductData Definition, string PriceText, decimal Price, bool IsAvailable = true);

/// <summary>One payment for one product.</summary>
public sealed record PaidPurchase(string TransactionId, string ProductId);

/// <summary>Why the store has not sold something.</summary>
public enum PurchaseFailureReason
{
    PurchasingUnavailable = 0,
    ExistingPurchasePending = 1,
    ProductUnavailable = 2,
    SignatureInvalid = 3,
    UserCancelled = 4,
    PaymentDeclined = 5,
    DuplicateTransaction = 6,
    Unknown = 7,
}
