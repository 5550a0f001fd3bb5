using Zorvel.Data;
using Zorvel.Ui;

namespace Zorvel.Shop.Store;

/// <summary>A product that the player has a right to.</summary>
/// <param name="Placement">Where he asked for it; none if it is restored.</param>
public sealed record Purchase(ShopData Product, string? Placement = null)
{
    /// <summary>The page whose counters its goods fly to.</summary>
    public PageId Page => Placement == PurchaseConst.SHOP_WINDOW ? PageId.Shop : PageId.None;
}
