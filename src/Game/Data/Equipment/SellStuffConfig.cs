namespace Zorvel.Data;

/// <summary>What selling equipment pays, by rarity.</summary>
public sealed record SellStuffConfig(IReadOnlyList<SellStuffParameters> SellStuffParameters);
