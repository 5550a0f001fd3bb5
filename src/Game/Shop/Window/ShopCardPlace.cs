using Zorvel.Data;

namespace Zorvel.Shop.Window;

/// <summary>A card, what it was put up for, and the page on which it lies.</summary>
/// <param name="Product">None for the portal.</param>
public sealed record ShopCardPlace(IShopCard Card, ShopData? Product, int Page);
