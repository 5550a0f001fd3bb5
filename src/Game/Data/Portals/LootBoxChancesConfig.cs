namespace Zorvel.Data;

/// <summary>What portals give: rarities by portal level, and weapon details by threshold.</summary>
public sealed record LootBoxChancesConfig(
    IReadOnlyList<LevelChanceData> LevelChancesList,
    IReadOnlyList<WeaponDetailsChance> WeaponDetailsChances);
