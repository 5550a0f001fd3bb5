using Zorvel.Framework.Vexo;

namespace Zorvel.Shop.Store;

/// <summary>The store in which players pay. It knows nothing of what its products give.</summary>
public interface IStoreService
{
    bool Initialized { get; }

    /// <summary>What is paid and not yet completed, oldest first.</summary>
    IReadOnlyList<PaidPurchase> RestorePurchases { get; }

    /// <summary>Whether the store could be asked; its answer comes later.</summary>
    Task<bool> Initialize(IReadOnlyList<ProductData> products);

    /// <summary>One at a time. It always ends, and never throws.</summary>
    Task<PurchaseResult> BuyProduct(string productId);

    /// <summary>The player has his goods for good: the store may forget the purchase.</summary>
    void Complete(PaidPurchase purchase);

    /// <summary>The goods of a completed purchase are gone. If it was made here, it comes back among <see cref="RestorePurchases"/>.</summary>
    void Reopen(string transactionId);

    StoreProduct? GetProduct(string productId);

    string GetPriceString(string productId);

    float GetPriceFloat(string productId);
}
