namespace Zorvel.Shop.Store;

/// <summary>One payment for one product.</summary>
public sealed record PaidPurchase(string TransactionId, string ProductId);
