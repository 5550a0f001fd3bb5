using Zorvel.Data;
using Zorvel.Services.Analytics;
using Zorvel.Shop.Store;

namespace Zorvel.Offers.StarterPack;

/// <summary>The popup of the starter pack. Analytics calls it forced open when the player has opened it.</summary>
public sealed class StarterPackOfferPanel : OfferPanel
{
    [Inject] private readonly IStarterPackService _service = null!;
    [Inject] private readonly StarterPackConfig _pack = null!;
    [Inject] private readonly ShopServiceHandler _shop = null!;
    [Inject] private readonly AnalyticsService _analytics = null!;

    public required StarterPackGoods Goods { get; init; }

    private ShopData Product => _service.Product!;

    protected override void OnOpened()
    {
        Goods.Show(_pack);
        Controls.Price.Show(Product, StarterPackGoods.Worth);
        Controls.Countdown.Follow(_service.GetLeftTime);
        _analytics.TrackIapOffer(Product.ProductId, isForceOpened: IsOpenedByPlayer);
    }

    protected override async Task<bool> Buy() =>
        await _shop.BuyProduct(Product.ProductId, PurchaseConst.STARTER_PACK_POPUP, isForcedOpened: IsOpenedByPlayer) == PurchaseStatus.Successful;
}
