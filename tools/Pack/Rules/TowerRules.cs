/*
 * Checks the hero, the block and energy tables, and that the pictures named in the tower tables
 * exist. Check takes the data from the configs and gives it to the helpers. Those for prices,
 * levels and energy share CountUp and NeverFall, so levels run without gaps, and prices, health
 * and energy may stay level but not drop.
 */
using Zorvel.Config;

namespace Zorvel.Pack.Rules;

internal static class TowerRules
{
    private const int BlocksInTower = 6;
    private const string Prices = "balance/block-prices.csv";
    private const string Levels = "balance/block-levels.csv";
    private const string Energy = "balance/energy-levels.csv";

    public static void Check(Configs configs, Complaints complaints)
    {
        var assets = configs.Get<ConfigAssets>();
        // Also fails when there is no hero at all, as the inner pattern does not match null.
        if (assets.Hero is not { startHealth: > 0, startAttackPower: > 0 })
            complaints.Table("tower/hero.csv", "the hero needs health and attack");

        CheckPrices(configs.Get<PriceBlocksConfig>().Data, complaints);
        CheckLevels(configs.Get<UpgradeBlocksConfig>().Data, assets.Tower.Blocks.Count, complaints);
        CheckEnergy(configs.Get<EnergyConfig>().Levels, complaints);
        CheckDrawings("tower/blocks.csv", "PICTURE", "tower", complaints);
        CheckDrawings("tower/weapon-looks.csv", "TEMPLATES", "weapons", complaints);
        // A weapon template needs a drawing in both folders, so the same column is checked twice.
        CheckDrawings("tower/weapon-looks.csv", "TEMPLATES", "weapons/large", complaints);
    }

    private static void CheckDrawings(string file, string column, string folder, Complaints complaints)
    {
        // Texts serves only to number the rows; the names come from the row, as one cell can list
        // several.
        foreach (var (index, _) in complaints.Texts(file, column).Index())
        {
            foreach (var drawing in complaints.Row(file, index).Texts(column).Select(name => $"{folder}/{name}").Where(name => !complaints.Content.HasDrawing(name)))
                complaints.Cell(file, index, column, $"there is no drawing {drawing}");
        }
    }

    private static void CheckPrices(List<PriceBlockData> rows, Complaints complaints)
    {
        complaints.CountUp(Prices, "LEVEL", rows.Select(row => row.Level), 0);
        complaints.NeverFall(Prices, "PRICE_1", rows.Select(row => (float)row.Price));
        // Prices start at LEVEL 0: with 4 rows, LEVEL 4 and 5 are missing for a tower of 6.
        if (rows.Count < BlocksInTower)
            complaints.Table(Prices, $"a tower of {BlocksInTower} blocks needs LEVEL 0 to {BlocksInTower - 1}");
    }

    private static void CheckLevels(List<UpgradeBlockData> rows, int pictures, Complaints complaints)
    {
        complaints.CountUp(Levels, "LEVEL", rows.Select(row => row.Level), 0);
        complaints.NeverFall(Levels, "HP_1", rows.Select(row => row.HP));
        // Too many levels fail as well as too few: 10 rows for 9 pictures are refused.
        if (rows.Count != pictures)
            complaints.Table(Levels, $"{rows.Count} levels for {pictures} pictures in tower/blocks.csv");
    }

    private static void CheckEnergy(List<EnergyData> rows, Complaints complaints)
    {
        complaints.CountUp(Energy, "LEVEL", rows.Select(row => row.Level), 1);
        complaints.NeverFall(Energy, "COST_1", rows.Select(row => (float)row.Cost));
        complaints.NeverFall(Energy, "ENERGY_PER_SEC_1", rows.Select(row => row.EnergyPerSec));
    }
}
