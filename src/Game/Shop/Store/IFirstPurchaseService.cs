using Zorvel.Data;

namespace Zorvel.Shop.Store;

/// <summary>Remembers which products were bought before.</summary>
public interface IFirstPurchaseService
{
    bool IsPurchasedOnce(ShopData data);

    /// <summary>Whether the next purchase gives twice its count.</summary>
    bool IsX2(ShopData data);

    void MarkAsPurchasedOnce(ShopData data);
}
