using Zorvel.Services.Analytics;
using Zorvel.Shop.Store;

namespace Zorvel.Offers.Boost;

/// <summary>The popup that sells the boost.</summary>
public sealed class GameBoostOfferPanel : OfferPanel
{
    [Inject] private readonly IGameBoostService _boost = null!;
    [Inject] private readonly AnalyticsService _analytics = null!;

    protected override bool StopsTheGame => true;

    protected override bool HoldsCloseButtonBack => false;

    protected override void OnOpened()
    {
        var product = _boost.GetShopData()!;
        Controls.Price.Show(product);
        _analytics.TrackIapOffer(product.ProductId, isForceOpened: !IsOpenedByPlayer);
    }

    protected override async Task<bool> Buy() => await _boost.BuyOffer(isForceOpened: !IsOpenedByPlayer) == PurchaseStatus.Successful;
}
