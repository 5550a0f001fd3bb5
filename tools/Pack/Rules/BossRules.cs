/*
 * Checks the order of the bosses, the sheets that refer to them by number, and the bosses as
 * fighters. Check handles the rewards and the cycle itself, then passes the fighters to
 * CheckWorlds, which looks for their drawings and names. Positions in the loaded lists serve as
 * row numbers in the complaints, so lists and sheets must keep the same order.
 */
using Zorvel.Config;
using Zorvel.Data;

namespace Zorvel.Pack.Rules;

internal static class BossRules
{
    private const string Bosses = "boss/boss-order.csv";
    private const string Fighters = "enemies/bosses.csv";

    private static readonly string[] Sheets =
        [Bosses, "boss/boss-currencies.csv", "boss/boss-items.csv", "boss/boss-weapon-details.csv"];

    public static void Check(Configs configs, Complaints complaints)
    {
        var bosses = configs.Get<BossRewardsConfig>().CoreConfig;
        foreach (var sheet in Sheets)
            complaints.CountUp(sheet, "BOSS_INDEX", complaints.Numbers(sheet, "BOSS_INDEX"), 1);
        // Both none and several are wrong, and neither belongs to a single row, so the complaint
        // goes to the whole table.
        if (bosses.Count(boss => boss.IsCycle) != 1)
            complaints.Table(Bosses, "exactly one boss must have IS_CYCLE, after which bosses start over");
        foreach (var (index, _) in bosses.Index().Where(boss => boss.Item.Reward.Count == 0))
            complaints.Cell(Bosses, index, "BOSS_INDEX", "the boss gives no reward");
        CheckWorlds(configs.Get<ConfigAssets>().Bosses, complaints);
    }

    /// <summary>A boss has the drawings and the name that belong to his world, so it can have only one.</summary>
    private static void CheckWorlds(IReadOnlyList<BossConfig> bosses, Complaints complaints)
    {
        complaints.NoneTwice(Fighters, "WORLD", bosses.Select(boss => boss.World));
        foreach (var (index, boss) in bosses.Index())
        {
            // Both drawings are looked up by world, for example worlds/X/boss and
            // worlds/X/boss-icon for a world X, and each absent one gets its own complaint.
            foreach (var drawing in new[] { "boss", "boss-icon" }.Select(name => $"worlds/{boss.World}/{name}").Where(name => !complaints.Content.HasDrawing(name)))
                complaints.Cell(Fighters, index, "WORLD", $"there is no drawing {drawing}");
            if (!complaints.Content.HasText(boss.BossName))
                complaints.Cell(Fighters, index, "WORLD", $"there is no text {boss.BossName}");
        }
    }
}
