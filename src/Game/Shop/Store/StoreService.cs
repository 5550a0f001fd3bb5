using Zorvel.Data;
using Zorvel.Framework.Logging;
using Zorvel.Framework.Vexo;

namespace Zorvel.Shop.Store;

/// <summary>The store in which players pay. It knows nothing of what its products give.</summary>
public sealed class StoreService(World world, IPlatformStore platform) : IStoreListener
{
    public const string NoPrice = "N/A";

    private const float FallbackPrice = 0.99f;

    /// <summary>Seconds for which the store may stay silent. What it delivers later is restored.</summary>
    private const int Patience = 20;

    private readonly List<PaidPurchase> _unfinished = [];
    private Request? _request;
    private bool _isInitialized;

    /// <summary>What is paid and not yet completed, oldest first.</summary>
    public IReadOnlyList<PaidPurchase> RestorePurchases => _unfinished;

    /// <summary>Whether the player has tried to buy something in this run. What is paid before stems from an earlier one.</summary>
    public bool HasBeenAsked => _request != null;

    /// <summary>Whether the store could be asked; its answer comes later.</summary>
    public Task<bool> Initialize(IReadOnlyList<ProductData> products) =>
        Task.FromResult(Ask(() => platform.Initialize(this, products), "The store failed to initialize"));

    /// <summary>One at a time. It always ends, and never throws.</summary>
    public Task<PurchaseResult> BuyProduct(string productId)
    {
        if (Refusal(productId) is { } refusal)
            return Task.FromResult(refusal);
        var request = _request = new(productId, new());
        if (Ask(() => platform.InitiatePurchase(productId), $"The store failed to sell {productId}"))
            GiveUpOnSilence(request).Forget();
        else
            request.Response.TrySetResult(PurchaseResult.Failed(PurchaseFailureReason.Unknown));
        return request.Response.Task;
    }

    /// <summary>The player has his goods for good: the store may forget the purchase.</summary>
    public void Complete(PaidPurchase purchase)
    {
        if (_unfinished.Remove(purchase))
            Ask(() => platform.Complete(purchase.TransactionId), $"The store failed to close a purchase of {purchase.ProductId}");
    }

    /// <summary>The goods of completed purchases are gone. Those that were made here come back among <see cref="RestorePurchases"/>.</summary>
    public void Reopen(IEnumerable<string> transactionIds)
    {
        foreach (var id in _isInitialized ? transactionIds : [])
            Ask(() => platform.Reopen(id), "The store failed to reopen a purchase");
    }

    public StoreProduct? GetProduct(string productId) => _isInitialized ? platform.Find(productId) : null;

    public string GetPriceString(string productId) => GetProduct(productId)?.PriceText is { Length: > 0 } text ? text : NoPrice;

    public float GetPriceFloat(string productId) => (float?)GetProduct(productId)?.Price ?? FallbackPrice;

    void IStoreListener.OnInitialized()
    {
        _isInitialized = true;
        Log.Shop.Info("Initialized");
    }

    void IStoreListener.OnInitializeFailed(string message) => Log.Shop.Error("IAP module init failure, message: " + message);

    void IStoreListener.OnPurchaseFailed(string productId, PurchaseFailureReason reason) => Answer(productId, PurchaseResult.Failed(reason));

    void IStoreListener.ProcessPurchase(PaidPurchase purchase)
    {
        if (_unfinished.Contains(purchase))
            return;
        _unfinished.Add(purchase);
        Answer(purchase.ProductId, PurchaseResult.Successful(purchase));
    }

    private PurchaseResult? Refusal(string productId) =>
        !world.Network.IsReachable ? PurchaseResult.NoConnection()
        : !_isInitialized ? PurchaseResult.NotInitialized()
        : GetProduct(productId) is not { IsAvailable: true } ? PurchaseResult.Unavailable()
        : null;

    private void Answer(string productId, PurchaseResult result)
    {
        if (_request?.ProductId == productId)
            _request.Response.TrySetResult(result);
    }

    private async Task GiveUpOnSilence(Request request)
    {
        for (var silence = 0; silence < Patience && !request.Response.Task.IsCompleted; silence = platform.IsAskingPlayer ? 0 : silence + 1)
            await world.Waits.RealSeconds(1);
        request.Response.TrySetResult(PurchaseResult.Failed(PurchaseFailureReason.Unknown));
    }

    private static bool Ask(Action question, string failure)
    {
        try
        {
            question();
            return true;
        }
        catch (Exception error)
        {
            Log.Shop.Error(failure, error);
            return false;
        }
    }

    private sealed record Request(string ProductId, TaskCompletionSource<PurchaseResult> Response);
}

/// <summary>The store's answer to one attempt to buy.</summary>
/// <param name="Purchase">What was paid, if anything was.</param>
public sealed record PurchaseResult(PurchaseStatus Status, string Message, PaidPurchase? Purchase = null)
{
    public bool Error => Status != PurchaseStatus.Successful;

    public static PurchaseResult Successful(PaidPurchase purchase) => new(PurchaseStatus.Successful, "Purchasing successful", purchase);

    public static PurchaseResult Unavailable() => new(PurchaseStatus.Unavailable, "Purchasing unavailable");

    public static PurchaseResult NotInitialized() => new(PurchaseStatus.NotInitialized, "Shop not initialized");

    public static PurchaseResult NoConnection() => new(PurchaseStatus.NoConnection, "No internet connection");

    public static PurchaseResult Failed(PurchaseFailureReason reason) =>
        new(reason == PurchaseFailureReason.UserCancelled ? PurchaseStatus.Cancelled : PurchaseStatus.Failed, reason.GerPurchaseFailureReason());
}

public static class StoreExtensions
{
    public static string GerPurchaseFailureReason(this PurchaseFailureReason reason) => reason switch
    {
        PurchaseFailureReason.PurchasingUnavailable => "Purchasing may be disabled in security settings.",
        PurchaseFailureReason.ExistingPurchasePending => "Another purchase is already in progress.",
        PurchaseFailureReason.ProductUnavailable => "The product was reported unavailable by the purchasing system.",
        PurchaseFailureReason.SignatureInvalid => "Signature validation of the purchase's receipt failed.",
        PurchaseFailureReason.UserCancelled => "The user opted to cancel rather than proceed with the purchase.",
        PurchaseFailureReason.PaymentDeclined => "There was a problem with the payment.",
        PurchaseFailureReason.DuplicateTransaction => "The transaction has already been completed successfully.",
        PurchaseFailureReason.Unknown => "A catch all for remaining purchase problems.",
        _ => "Unknown error",
    };
}

/// <summary>What the store asks for a product of the catalogue.</summary>
public static class ShopExtensions
{
    public static string GetPriceString(this StoreService store, ShopData shopData) => store.GetPriceString(shopData.ProductId);

    public static float GetPriceFloat(this StoreService store, ShopData shopData) => store.GetPriceFloat(shopData.ProductId);
}
