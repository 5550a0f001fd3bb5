/*
 * Reads the equipment tables through three independent entry points: the pieces with their
 * rarities, the cost of raising slots, and the yield of selling. Within Read the rarities come
 * first, because each piece keeps a reference to that one shared list.
 */
using Zorvel.Config.Tables;
using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>Reads the hero's equipment, what raising its slots costs and what it sells for.</summary>
internal static class EquipmentTables
{
    public static AllPlayerStuffConfigLists Read(ITableFiles files)
    {
        var rarities = new RarityConfigsList
        {
            configs = files.Open("equipment/rarities.csv").Read(row => new RarityConfig
            {
                RarityType = row.Member<RarityType>("RARITY"),
                name = row.Text("NAME"),
                color = row.Text("COLOR"),
                back = row.Text("BACK"),
            }),
        };
        // Rows of one kind need not stand together: GroupBy collects them, with the kinds in order
        // of first appearance and the pieces in table order.
        return new AllPlayerStuffConfigLists(
        [
            .. files.Open("equipment/pieces.csv").Rows
                .GroupBy(row => row.Member<PlayerStuffType>("KIND"))
                .Select(kind => new PlayerStuffConfigList(kind.Key, [.. kind.Select(row => ReadPiece(row, kind.Key, rarities))])),
        ]);
    }

    public static SlotUpgradeConfig ReadSlotUpgrades(ITableFiles files) =>
        files.Open("equipment/slot-upgrades.csv").Parameters(new SlotUpgradeConfig(), "PARAM_VALUE");

    /// <summary>
    /// No name or rarity is read from these rows, so an entry is known only by its place; changing
    /// the order of the rows changes what they apply to.
    /// </summary>
    public static SellStuffConfig ReadSelling(ITableFiles files) =>
        new(files.Open("equipment/selling.csv").Read(row => new SellStuffParameters(
            row.Int("DUST_MIN"),
            row.Int("DUST_MAX"),
            row.Int("DESIGNS_MIN"),
            row.Int("DESIGNS_MAX"))));

    private static PlayerStuffConfig ReadPiece(SheetRow row, PlayerStuffType kind, RarityConfigsList rarities) => new()
    {
        buffType = row.Member<BuffType>("IMPROVES"),
        rarityParameters = new RarityPlayerStuffUpgradeParameters
        {
            description = row.Text("DESCRIPTION"),
            StuffType = kind,
            configsList = rarities,
        },
        iconPreview = row.Text("ICON"),
        onBigPlayerPreview = row.Text("PREVIEW"),
        gameplaySprites = [.. row.Texts("SPRITES")],
    };
}
