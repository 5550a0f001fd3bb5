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
