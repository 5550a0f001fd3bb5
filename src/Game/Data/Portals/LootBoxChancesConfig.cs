namespace Zorvel.Data;

/// <summary>What portals give: rarities by portal level, and weapon details by threshold.</summary>
public sealed record LootBoxChancesConfig(
    IReadOnlyList<LevelChanceData> LevelChancesList,
    IReadOnlyList<WeaponDetailsChance> WeaponDetailsChances);

/// <summary>The rarity chances of one portal level.</summary>
public sealed class LevelChanceData
{
    public int Level;
    public List<RarityChanceData> Chances = [];
}

/// <summary>How likely a portal gives one rarity.</summary>
public sealed class RarityChanceData
{
    public ItemRarity Rarity;
    public float DropChance;
}

/// <summary>The weapon details given when a draw between 0 and 100 lies below the threshold.</summary>
public sealed record WeaponDetailsChance(WeaponType WeaponType, float Chance, Vector2Int Range);
