/*
 * Pairs a status with a text for the log, built through one factory per outcome; only the
 * successful one carries a purchase, and ShopServiceHandler delivers on that purchase being there.
 */
namespace Zorvel.Shop.Store;

/// <summary>The store's answer to one attempt to buy.</summary>
/// <param name="Purchase">What was paid, if anything was.</param>
public sealed record PurchaseResult(PurchaseStatus Status, string Message, PaidPurchase? Purchase = null)
{
    /// <summary>
    /// A cancelled purchase counts as an error too.
    /// </summary>
    public bool Error => Status != PurchaseStatus.Successful;

    public static PurchaseResult Successful(PaidPurchase purchase) => new(PurchaseStatus.Successful, "Purchasing successful", purchase);

    public static PurchaseResult Unavailable() => new(PurchaseStatus.Unavailable, "Purchasing unavailable");

    public static PurchaseResult NotInitialized() => new(PurchaseStatus.NotInitialized, "Shop not initialized");

    public static PurchaseResult NoConnection() => new(PurchaseStatus.NoConnection, "No internet connection");

    /// <summary>
    /// Cancelling gets its own status so that callers can tell it from a real failure;
    /// PaymentDeclined, for example, becomes Failed.
    /// </summary>
    public static PurchaseResult Failed(PurchaseFailureReason reason) =>
        new(reason == PurchaseFailureReason.UserCancelled ? PurchaseStatus.Cancelled : PurchaseStatus.Failed, reason.GerPurchaseFailureReason());
}
