using Zorvel.Data;

namespace Zorvel.Shop.Store;

/// <summary>What the store asks for a product of the catalogue.</summary>
public static class ShopExtensions
{
    public static string GetPriceString(this StoreService store, ShopData shopData) => store.GetPriceString(shopData.ProductId);

    public static float GetPriceFloat(this StoreService store, ShopData shopData) => store.GetPriceFloat(shopData.ProductId);
}
