using Zorvel.Data;
using Zorvel.Framework.Ui;

namespace Zorvel.Shop.Store;

/// <summary>Knows what the products of a kind give. Binding one is all it takes to put that kind on sale.</summary>
public interface IPurchaseGrant
{
    bool Grants(ShopType type);

    /// <summary>
    /// Marks the product as bought and names its goods, which the caller gives, saves and shows. It is called exactly once for
    /// each payment, perhaps in a later run when the offer is long over, so it never refuses.
    /// </summary>
    Goods Grant(Purchase purchase);
}

/// <summary>A product that the player has a right to.</summary>
/// <param name="Placement">Where he asked for it; none if it is restored.</param>
public sealed record Purchase(ShopData Product, string? Placement = null)
{
    /// <summary>The page whose counters its goods fly to.</summary>
    public PageId Page => Placement == PurchaseConst.SHOP_WINDOW ? PageId.Shop : PageId.None;
}

/// <summary>What a purchase gives, and what the player sees and hears of it.</summary>
/// <param name="Rewards">Without any there is no rewards screen.</param>
/// <param name="Place">Where the currencies come from, as analytics names it.</param>
public sealed record Goods(RewardData? Rewards = null, string? Place = null)
{
    public UISoundType? Sound { get; init; }

    /// <summary>Called as soon as the player owns them.</summary>
    public Action? Given { get; init; }

    /// <summary>Called when he has seen them.</summary>
    public Action? Claimed { get; init; }
}
