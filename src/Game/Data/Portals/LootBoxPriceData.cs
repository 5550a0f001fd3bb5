namespace Zorvel.Data;

/// <summary>What opening a portal costs.</summary>
public readonly record struct LootBoxPriceData(CurrencyType CurrencyType, int Price);
