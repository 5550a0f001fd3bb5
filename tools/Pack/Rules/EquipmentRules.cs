/*
 * Checks the equipment tables and the portals that hand equipment out. Check compares the effects
 * and slot limits with the four kinds of equipment, then CheckAssets goes through the pieces,
 * rarity looks, selling values, drawings and portals. Kinds and Rarities are the shared measure:
 * adding a rarity to the enum changes how many rows CheckRarities asks for. Problems are gathered
 * in Complaints.
 */
using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Shop.Portals;

namespace Zorvel.Pack.Rules;

internal static class EquipmentRules
{
    private const string Effects = "balance/equipment-effects.csv";
    private const string Pieces = "equipment/pieces.csv";
    private const string RarityLooks = "equipment/rarities.csv";
    private const string Chances = "portals/rarity-chances.csv";

    private static readonly PlayerStuffType[] Kinds =
        [PlayerStuffType.Weapon, PlayerStuffType.Booster, PlayerStuffType.TopClothes, PlayerStuffType.BodyClothes];

    /// <summary>
    /// Enum.GetValues sorts by numeric value, so the enum's numbers set the order in which the
    /// tables must name the rarities. None is left out because no row stands for it.
    /// </summary>
    private static readonly string[] Rarities =
        [.. Enum.GetValues<ItemRarity>().Where(rarity => rarity != ItemRarity.None).Select(rarity => $"{rarity}")];

    public static void Check(Configs configs, Complaints complaints)
    {
        var effects = configs.Get<WeaponRarityEffectParamConfig>().Data;
        complaints.OneEach(Effects, "PARAM_VALUE_1", effects.Select(effect => effect.StuffType), Kinds);
        foreach (var (index, effect) in effects.Index())
        {
            if (effect.ChangeCoefContainers.Count == 0)
                complaints.Cell(Effects, index, "PARAM_VALUE_1", "ChangeCoefContainers needs at least one segment");
        }

        complaints.OneEach(
            "balance/slot-limits.csv",
            "SLOT_TYPE",
            configs.Get<SlotLevelLimitationConfig>().Data.Select(limit => limit.PlayerStuffType),
            Kinds);
        CheckAssets(configs.Get<ConfigAssets>(), complaints);
    }

    private static void CheckAssets(ConfigAssets assets, Complaints complaints)
    {
        complaints.OneEach(Pieces, "KIND", assets.Equipment.Lists.Select(list => list.StuffType), Kinds);
        CheckRarities(Pieces, Kinds.Length, complaints);
        CheckRarities(RarityLooks, 1, complaints);
        CheckRarities("equipment/selling.csv", 1, complaints);
        CheckDrawings(assets.Equipment, complaints);
        CheckPortals(assets, complaints);
    }

    private static void CheckDrawings(AllPlayerStuffConfigLists equipment, Complaints complaints)
    {
        // The lists are joined into one run, and the place in it is used as the row. If the first
        // list has 11 pieces, the first piece of the second list is reported at row 11, so the
        // lists must follow the order of the table.
        foreach (var (row, piece) in equipment.Lists.SelectMany(list => list.Configs).Index())
        {
            Need(Pieces, row, "ICON", piece.iconPreview);
            // Each icon needs two drawings, the one named in the table and the large one whose
            // name LargeOf derives from it.
            Need(Pieces, row, "ICON", Loot.LargeOf(piece.iconPreview));
            piece.gameplaySprites.ForEach(drawing => Need(Pieces, row, "SPRITES", drawing));
            // An empty name means that the piece has no preview, which is allowed, so it must not
            // be looked up.
            if (piece.onBigPlayerPreview != "")
                Need(Pieces, row, "PREVIEW", piece.onBigPlayerPreview);
        }

        foreach (var (row, back) in complaints.Texts(RarityLooks, "BACK").Index())
        {
            Need(RarityLooks, row, "BACK", back);
            Need(RarityLooks, row, "BACK", Loot.LargeOf(back));
        }

        void Need(string file, int row, string column, string drawing)
        {
            if (!complaints.Content.HasDrawing(drawing))
                complaints.Cell(file, row, column, $"there is no drawing {drawing}");
        }
    }

    /// <summary>Rarities are found by their place, so each round of rows names them all in order.</summary>
    private static void CheckRarities(string file, int rounds, Complaints complaints)
    {
        var found = complaints.Texts(file, "RARITY").ToList();
        foreach (var (index, rarity) in found.Index())
        {
            // The remainder starts the order again for each round: with three rarities A, B and C,
            // row 4 must hold B, as 4 % 3 is 1.
            if (rarity != Rarities[index % Rarities.Length])
                complaints.Cell(file, index, "RARITY", $"{Rarities[index % Rarities.Length]} belongs here");
        }

        // The loop above cannot notice rows that are absent at the end or whole rounds too many,
        // so the count is checked apart. Pieces needs a round for each of the four kinds, the
        // other tables just one.
        if (found.Count != rounds * Rarities.Length)
            complaints.Table(file, $"{rounds * Rarities.Length} rows are needed: one of each rarity{(rounds > 1 ? " for each kind" : "")}");
    }

    private static void CheckPortals(ConfigAssets assets, Complaints complaints)
    {
        complaints.CountUp("portals/portal-levels.csv", "LEVEL", assets.LootBoxLevels.LootBoxProgressData.Select(row => row.Level), 1);
        complaints.CountUp(Chances, "LEVEL", assets.LootBoxChances.LevelChancesList.Select(row => row.Level), 1);
        foreach (var (index, level) in assets.LootBoxChances.LevelChancesList.Index())
        {
            // A level without any chances sums to 0 and is reported as well.
            if (level.Chances.Sum(chance => chance.DropChance) <= 0)
                complaints.Cell(Chances, index, "LEVEL", "the portal gives nothing");
        }

        if (assets.LootBoxChances.WeaponDetailsChances.Count != 3)
            complaints.Table("portals/weapon-detail-chances.csv", "three rows are needed");
        // The wanted keys are all pairs of portal type and size, so two portals with three sizes
        // would need six prices.
        complaints.OneEach(
            "portals/prices.csv",
            "SIZE",
            assets.LootBoxPrices.PortalDataList.Keys,
            Enum.GetValues<PortalType>().SelectMany(_ => Enum.GetValues<LootBoxSizeType>(), (portal, size) => (portal, size)));
    }
}
