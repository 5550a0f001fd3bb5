using Zorvel.Data;
using Zorvel.Services.Analytics;
using Zorvel.Shop.Store;

namespace Zorvel.Offers.EvolutionPack;

/// <summary>The popup of the evolution pack. It goes with the offer.</summary>
public sealed class EvoPackOfferPanel : OfferPanel
{
    [Inject] private readonly IEvoPackService _pack = null!;
    [Inject] private readonly ShopServiceHandler _shop = null!;
    [Inject] private readonly AnalyticsService _analytics = null!;

    public required EvoPackContents Contents { get; init; }

    private ShopData Product => _pack.GetCurrentData().currentTargetShopData!;

    protected override void OnOpened()
    {
        _pack.OnExpired += Close;
        _analytics.TrackIapOffer(Product.ProductId, IsOpenedByPlayer);
        Contents.Show(Product);
    }

    protected override async Task<bool> Buy() =>
        await _shop.BuyProduct(Product.ProductId, PurchaseConst.EVOLUTION_PACK_POPUP, IsOpenedByPlayer) == PurchaseStatus.Successful;

    protected override void OnDestroy()
    {
        _pack.OnExpired -= Close;
        base.OnDestroy();
    }
}
