using Zorvel.Services;

namespace Zorvel.Shop;

/// <summary>What opening a portal costs.</summary>
public readonly record struct LootBoxPriceData(CurrencyType CurrencyType, int Price);
