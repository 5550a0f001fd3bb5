/*
 * Turns the portal tables into three separate configs: prices keyed by portal and size, chances by
 * level and by weapon, and the rolls for each portal level. The three public methods do not depend
 * on each other and keep no state between calls. Each opens its own tables and maps them row by
 * row, with the private helpers building the nested parts.
 */
using Zorvel.Config.Tables;
using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>Reads prices, chances and levels of the portals.</summary>
internal static class PortalTables
{
    public static LootBoxPriceConfig ReadPrices(ITableFiles files)
    {
        var prices = new Dictionary<(PortalType, LootBoxSizeType), LootBoxShopData>();
        foreach (var row in files.Open("portals/prices.csv").Rows)
        {
            var portal = row.Member<PortalType>("PORTAL");
            // ReadPrice runs before TryAdd checks the key, so a repeated row is still read in
            // full; the first row keeps its place.
            if (!prices.TryAdd((portal, row.Member<LootBoxSizeType>("SIZE")), ReadPrice(row, portal)))
                row.Fatal("SIZE", "this portal stands here twice");
        }

        return new LootBoxPriceConfig(prices);
    }

    public static LootBoxChancesConfig ReadChances(ITableFiles files) => new(
        files.Open("portals/rarity-chances.csv").Read(row => new LevelChanceData
        {
            Level = row.Int("LEVEL"),
            Chances = [.. Rarities.Select(rarity => ReadChance(row, rarity))],
        }),
        files.Open("portals/weapon-detail-chances.csv").Read(row => new WeaponDetailsChance(
            row.Word("WEAPON", WeaponWords.All),
            row.Float("BELOW"),
            row.Range("COUNT") ?? default)));

    public static LootBoxLevelProgressConfig ReadLevels(ITableFiles files) =>
        new(files.Open("portals/portal-levels.csv").Read(row => new LootBoxData
        {
            Level = row.Int("LEVEL"),
            Progress = new LootBoxProgress { MaxValue = row.Int("ROLLS") },
        }));

    /// <summary>
    /// The order is that of the enum values, and it decides the order of Chances in each level.
    /// </summary>
    private static IEnumerable<ItemRarity> Rarities =>
        Enum.GetValues<ItemRarity>().Where(rarity => rarity != ItemRarity.None);

    /// <summary>
    /// The column is named after the enum member, so a new or renamed rarity needs a matching
    /// column in rarity-chances.csv.
    /// </summary>
    private static RarityChanceData ReadChance(SheetRow row, ItemRarity rarity) =>
        new() { Rarity = rarity, DropChance = row.Float($"{rarity}") };

    /// <summary>
    /// ROLLS becomes the Count of the reward; a portal other than Items gives weapon details.
    /// </summary>
    private static LootBoxShopData ReadPrice(SheetRow row, PortalType portal)
    {
        var rolls = row.Int("ROLLS");
        return new LootBoxShopData(
            new LootBoxPriceData(row.Member<CurrencyType>("CURRENCY"), row.Int("PRICE")),
            portal == PortalType.Items ? new ItemRewardShop { Count = rolls } : new WeaponDetailsRewardShop { Count = rolls },
            row.Int("ADS_PER_DAY"),
            row.Int("ROLLS_PER_AD"));
    }
}
