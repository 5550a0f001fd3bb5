/*
 * Gives each failure reason the English text that PurchaseResult.Failed stores as its message and
 * ShopServiceHandler logs.
 */
namespace Zorvel.Shop.Store;

public static class StoreExtensions
{
    /// <summary>
    /// The text decides nothing, since the status is chosen from the reason itself. A reason
    /// without its own arm ends in the last one instead of throwing, so a new enum member reads
    /// "Unknown error" until it gets an arm.
    /// </summary>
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
