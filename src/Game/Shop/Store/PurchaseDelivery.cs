using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Logging;
using Zorvel.Gameplay.Rewards;
using Zorvel.Meta.Profile;
using Zorvel.Progress;
using Zorvel.Progress.Server;
using Zorvel.Services.Audio;
using Zorvel.Ui.Rewards;

namespace Zorvel.Shop.Store;

/// <summary>The road of everything that is bought, restored or taken for free in a mode: granted, saved, then shown.</summary>
public sealed class PurchaseDelivery(
    Container container, IConfigService config, PurchaseReceipts receipts, IShopProgress shopProgress,
    GlobalRewardsService rewards, ProfileService profile, IRewardsScreen rewardsScreen, IAudioService audio, ICloudSaveService cloud) : IDisposable
{
    private readonly IReadOnlyList<IPurchaseGrant> _grants = container.ResolveAll<IPurchaseGrant>();

    private bool _isOver;

    public bool CanDeliver(ShopData product) => GrantOf(product) != null;

    /// <summary>The player has the goods at once; it ends when he has seen them. What this mode cannot give waits for a restore.</summary>
    /// <param name="isShown">Else he gets them without a word.</param>
    public Task Deliver(PaidPurchase paid, string? placement, PlaceType experience = PlaceType.None, bool isShown = true) =>
        config.ShopProductsConfig.GetData(paid.ProductId) is { } product && GrantOf(product) is { } grant
        && receipts.Redeem(paid, () => Give(grant, new(product, placement))) is { } goods && isShown
            ? Announce(goods, experience)
            : Task.CompletedTask;

    /// <summary>For what needs no payment.</summary>
    public Task Deliver(Purchase purchase, PlaceType experience) =>
        Announce(GrantOf(purchase.Product) is { } grant ? Give(grant, purchase) : new(), experience);

    public void Dispose() => _isOver = true;

    private IPurchaseGrant? GrantOf(ShopData product) => _isOver ? null : _grants.FirstOrDefault(grant => grant.Grants(product.Type));

    private Goods Give(IPurchaseGrant grant, Purchase purchase)
    {
        var goods = grant.Grant(purchase);
        if (goods.Rewards != null)
            rewards.ApplyReward(goods.Rewards, goods.Place);
        shopProgress.SaveData(true);
        return goods;
    }

    private async Task Announce(Goods goods, PlaceType experience)
    {
        cloud.SaveProgress().Forget();
        goods.Given?.Invoke();
        if (goods.Sound is { } sound)
            audio.PlaySound(sound);
        var seen = goods.Rewards == null ? Task.CompletedTask : rewardsScreen.Show(goods.Rewards, chestType: null);
        // It is saved with them, and seen after them.
        profile.AddExpWithVisual(experience).Forget();
        await seen;
        goods.Claimed?.Invoke();
    }
}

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
