using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Logging;
using Zorvel.Progress;
using Zorvel.Progress.Server;
using Zorvel.Services.Audio;
using Zorvel.Services.Rewards;
using Zorvel.Ui.Rewards;

namespace Zorvel.Shop.Store;

/// <summary>The road of everything that is bought, restored or taken for free in a mode: granted, saved, then shown.</summary>
public sealed class PurchaseDelivery(
    Container container, IConfigService config, StoreService store, PurchaseReceipts receipts, IShopProgress shopProgress,
    GlobalRewardsService rewards, IRewardsScreen rewardsScreen, IAudioService audio, ICloudSaveService cloud) : IDisposable
{
    /// <summary>All other kinds come before these.</summary>
    private static readonly List<ShopType> RestoreOrder =
    [
        ShopType.EvoPackOffer, ShopType.StarterPackOffer, ShopType.GameBoostOffer, ShopType.DailyOffer, ShopType.FuelOffer,
        ShopType.NoAdsTicketsOffer, ShopType.TicketsOffer,
    ];

    private bool _isOver;

    public bool CanDeliver(ShopData product) => GrantOf(product) != null;

    /// <summary>The player has the goods at once; it ends when he has seen them. What this mode cannot give waits for a restore.</summary>
    public Task Deliver(PaidPurchase paid, string? placement) =>
        ProductOf(paid) is { } product && GrantOf(product) is { } grant
        && receipts.Redeem(paid, () => Give(grant, new(product, placement))) is { } goods
            ? Announce(goods)
            : Task.CompletedTask;

    /// <summary>For what needs no payment.</summary>
    public Task Deliver(Purchase purchase) => Announce(GrantOf(purchase.Product) is { } grant ? Give(grant, purchase) : new());

    /// <summary>Gives all that was paid while nobody waited for it, and shows one after the other.</summary>
    public async Task RestorePurchases()
    {
        var unfinished = store.RestorePurchases.OrderBy(paid => RestoreOrder.IndexOf(ProductOf(paid)?.Type ?? ShopType.None)).ToList();
        try
        {
            await Task.WhenAll(unfinished.ConvertAll(paid => Deliver(paid, placement: null)));
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            Log.Shop.Error("A restored purchase could not be shown", error);
        }
    }

    public void Dispose() => _isOver = true;

    private ShopData? ProductOf(PaidPurchase paid) => config.ShopProductsConfig.GetData(paid.ProductId);

    /// <summary>Asked for late, since the offers themselves buy through here.</summary>
    private IPurchaseGrant? GrantOf(ShopData product) =>
        _isOver ? null : container.ResolveAll<IPurchaseGrant>().FirstOrDefault(grant => grant.Grants(product.Type));

    private Goods Give(IPurchaseGrant grant, Purchase purchase)
    {
        var goods = grant.Grant(purchase);
        if (goods.Rewards != null)
            rewards.ApplyReward(goods.Rewards, goods.Place);
        shopProgress.SaveData(true);
        return goods;
    }

    private async Task Announce(Goods goods)
    {
        cloud.SaveProgress().Forget();
        goods.Given?.Invoke();
        if (goods.Sound is { } sound)
            audio.PlaySound(sound);
        if (goods.Rewards != null)
            await rewardsScreen.Show(goods.Rewards, chestType: null);
        goods.Claimed?.Invoke();
    }
}
