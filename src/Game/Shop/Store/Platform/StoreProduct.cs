using Zorvel.Framework.Vexo;

namespace Zorvel.Shop.Store;

/// <summary>A product as the store sells it, in the player's currency.</summary>
public sealed record StoreProduct(ProductData Definition, string PriceText, decimal Price, bool IsAvailable = true);
