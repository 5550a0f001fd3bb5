using Zorvel.Data;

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
