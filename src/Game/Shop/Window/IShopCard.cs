using Zorvel.Data;

namespace Zorvel.Shop.Window;

/// <summary>What lies on a shelf of the shop: a pack, a gift, an offer or the portal.</summary>
public interface IShopCard
{
    /// <summary>Whenever the page opens, and after every change while it is open. A card with nothing to sell switches its node off.</summary>
    /// <param name="product">That of its row in the layout; the portal has none.</param>
    void Refresh(ShopWindow shop, ShopData? product);

    /// <summary>Reports the videos that it offers, when the page opens.</summary>
    void TrackRewardOffer()
    {
    }
}
