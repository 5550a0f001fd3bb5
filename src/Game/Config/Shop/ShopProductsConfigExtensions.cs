/*
 * Looks up products by walking the whole list of a ShopProductsConfig on each call; no index is
 * kept.
 */
using Zorvel.Data;
using Zorvel.Framework.Vexo;

namespace Zorvel.Config;

/// <summary>Finds products of the shop.</summary>
public static class ShopProductsConfigExtensions
{
    /// <summary>Everything the store has to know.</summary>
    public static List<ProductData> ConsumableProducts(this ShopProductsConfig config) =>
    [
        .. config.Products
            .Where(product => !product.IsReward())
            .Select(product => new ProductData(product.ProductId, ProductType.Consumable)),
    ];

    /// <summary>
    /// If two products share an id, the earlier one is returned.
    /// </summary>
    public static ShopData? GetData(this ShopProductsConfig config, string productId) =>
        config.Products.Find(product => product.ProductId == productId);

    /// <summary>
    /// Builds a new list each time, empty if no product is of this type.
    /// </summary>
    public static List<ShopData> GetData(this ShopProductsConfig config, ShopType type) =>
        config.Products.FindAll(product => product.Type == type);
}
