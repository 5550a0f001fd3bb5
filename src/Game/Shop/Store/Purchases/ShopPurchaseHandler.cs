using Zorvel.Config;
using Zorvel.Framework.Logging;

namespace Zorvel.Shop.Store;

/// <summary>What the button of a product's card does.</summary>
public sealed class ShopPurchaseHandler(IConfigService config, ShopServiceHandler shop, PurchaseDelivery delivery)
{
    /// <summary>Whether the player got the product.</summary>
    /// <param name="forReward">A free take or a video has paid for it.</param>
    public async Task<bool> ProcessPurchase(string productId, string placement, bool forReward)
    {
        if (config.ShopProductsConfig.GetData(productId) is not { } product)
        {
            Log.Shop.Error($"Product <{productId}> not found");
            return false;
        }
        if (!forReward)
            return await shop.BuyProduct(productId, placement, isForcedOpened: false) == PurchaseStatus.Successful;
        await delivery.Deliver(new Purchase(product, placement));
        return true;
    }
}
