using Zorvel.Framework.Logging;
using Zorvel.Progress;

namespace Zorvel.Shop.Store;

/// <summary>
/// Makes a payment count exactly once, whenever the program dies. Its id enters the save in the same frame as its goods, and the
/// save is written whole. Only when that is on the disk is the store told; until then it delivers the payment at every start.
/// </summary>
public sealed class PurchaseReceipts(World world, StoreService store, IShopProgress shopProgress)
{
    /// <summary>The goods, if they were given now. A payment whose grant fails stays open for another try.</summary>
    public Goods? Redeem(PaidPurchase paid, Func<Goods> give)
    {
        try
        {
            var goods = shopProgress.Model.GrantedTransactions.Contains(paid.TransactionId) ? null : GiveAndRecord(paid, give);
            CloseWhenSaved(paid).Forget();
            return goods;
        }
        catch (Exception error)
        {
            Log.Shop.Error($"{paid.ProductId} is paid and could not be granted", error);
            return null;
        }
    }

    private Goods GiveAndRecord(PaidPurchase paid, Func<Goods> give)
    {
        var goods = give();
        shopProgress.Model.GrantedTransactions.Add(paid.TransactionId);
        shopProgress.Model.PurchasesTotalAmount += store.GetProduct(paid.ProductId)?.Price ?? 0;
        shopProgress.SaveData(true);
        world.Events.Add("Purchase", "granted", paid.ProductId);
        return goods;
    }

    private async Task CloseWhenSaved(PaidPurchase paid)
    {
        await world.Storage.WaitUntilSaved();
        store.Complete(paid);
    }
}
