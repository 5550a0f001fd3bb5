namespace Zorvel.Data;

/// <summary>What selling a piece of equipment of one rarity pays; both ends are possible.</summary>
public readonly record struct SellStuffParameters(int DustMin, int DustMax, int DesignsMin, int DesignsMax);
