namespace Zorvel.Shop.Store;

/// <summary>Hands out what was paid for but never arrived.</summary>
public sealed class StoreRestoreService
{
    public void RestoreUnfinishedPurchases()
    {
    }
}
