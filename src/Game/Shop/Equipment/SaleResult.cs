using Zorvel.Data;

namespace Zorvel.Shop.Equipment;

/// <summary>What sold equipment brings. The designs name every kind, also those of which there are none.</summary>
public sealed record SaleResult(OrderedDictionary<PlayerStuffType, int> Designs, int Dust);
