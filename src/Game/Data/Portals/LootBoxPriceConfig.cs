namespace Zorvel.Data;

/// <summary>Price and rolls of every portal kind and size.</summary>
public sealed record LootBoxPriceConfig(
    IReadOnlyDictionary<(PortalType Portal, LootBoxSizeType Size), LootBoxShopData> PortalDataList);
