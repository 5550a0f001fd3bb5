using Zorvel.Data;

namespace Zorvel.Shop.Store;

/// <summary>Remembers which products were bought before.</summary>
public interface IFirstPurchaseService
{
    bool IsPurchasedOnce(ShopData data);

    /// <summary>What its next purchase gives: twice its count, if that is the first of a pack that is doubled.</summary>
    int NextCount(ShopData data);

    void MarkAsPurchasedOnce(ShopData data);
}
