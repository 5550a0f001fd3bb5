namespace Zorvel.Data;

/// <summary>How likely a portal gives one rarity.</summary>
public sealed class RarityChanceData
{
    public ItemRarity Rarity;
    public float DropChance;
}
