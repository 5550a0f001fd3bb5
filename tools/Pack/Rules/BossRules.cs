using Zorvel.Config;

namespace Zorvel.Pack.Rules;

internal static class BossRules
{
    private const string Bosses = "boss/bosses.csv";

    private static readonly string[] Sheets =
        [Bosses, "boss/boss-currencies.csv", "boss/boss-items.csv", "boss/boss-weapon-details.csv"];

    public static void Check(Configs configs, Complaints complaints)
    {
        var bosses = configs.Get<BossRewardsConfig>().CoreConfig;
        foreach (var sheet in Sheets)
            complaints.CountUp(sheet, "BOSS_INDEX", complaints.Numbers(sheet, "BOSS_INDEX"), 1);
        if (bosses.Count(boss => boss.IsCycle) != 1)
            complaints.Table(Bosses, "exactly one boss must have IS_CYCLE, after which bosses start over");
        foreach (var (index, _) in bosses.Index().Where(boss => boss.Item.Reward.Count == 0))
            complaints.Cell(Bosses, index, "BOSS_INDEX", "the boss gives no reward");
    }
}
