using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>Everything the shop sells or gives for ads.</summary>
public sealed class ShopProductsConfig
{
    public List<ShopData> Products = [];
}
