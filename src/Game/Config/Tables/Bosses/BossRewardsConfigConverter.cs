/*
 * Builds the boss mode's record from a core sheet, three reward sheets and a tutorial sheet.
 * GetCoreConfig reads the bosses first, then has each reward converter read its own sheet for the
 * same version, and Join appends the results to the bosses by position. The tutorial part is read
 * on its own and does not depend on the version.
 */
namespace Zorvel.Config.Tables;

/// <summary>Reads the bosses of the boss mode with all their rewards.</summary>
public sealed class BossRewardsConfigConverter(ISheetSource sheets) : TableConverter<BossRewardsConfig>(sheets, "Core Boss Config")
{
    private const string TUTORIAL_SHEET = "97011333";

    private static readonly BossSheets CoreSheets = new("1274606728", "753081703", "1388992547");

    protected override async Task<BossRewardsConfig> Convert(int version) => new()
    {
        CoreConfig = await GetCoreConfig(version),
        TutorialConfig = await GetTutorialConfig(),
    };

    private async Task<List<BossRewardEntry>> GetCoreConfig(int version)
    {
        // Version 2 reads the second sheet, version 3 the third, and any other number the first.
        var sheet = await Read(SheetConst.BOSS_ID, CoreSheets.Of(version));
        var bosses = sheet.Read(row => new BossRewardEntry { BossIndex = row.Int("BOSS_INDEX"), IsCycle = row.Bool("IS_CYCLE") });
        // The order of these three joins is the order of rewards within a boss: items, then
        // currencies, then weapon details.
        Join(sheet, bosses, await Part(new BossItemRewardsConverter(Sheets), version));
        Join(sheet, bosses, await Part(new BossCurrencyRewardsConverter(Sheets), version));
        Join(sheet, bosses, await Part(new BossWeaponDetailsRewardConverter(Sheets), version));
        return bosses;
    }

    /// <summary>The nth row belongs to the nth boss, and counts only if it says so itself.</summary>
    private static void Join(Sheet sheet, List<BossRewardEntry> bosses, List<BossRewardEntry> rows)
    {
        // Only positions that have a boss are visited, so surplus reward rows are ignored.
        for (var i = 0; i < bosses.Count; i++)
        {
            // With three bosses and two reward rows, the third pass reports boss 3 against the
            // third row of the core sheet. A row that is there but carries another BOSS_INDEX than
            // its position adds nothing.
            if (i >= rows.Count)
                sheet.Rows[i].Fatal("BOSS_INDEX", $"boss {i + 1} has no row in one of the reward sheets");
            else if (rows[i].BossIndex == i + 1)
                bosses[i].Reward.AddRange(rows[i].Reward);
        }
    }

    private async Task<BossTutorialWeaponDetailConfig> GetTutorialConfig()
    {
        var sheet = await Read(SheetConst.BOSS_ID, TUTORIAL_SHEET);
        var rows = sheet.Read(row => new BossTutorialWeaponDetailConfig
        {
            evoTypeCount = row.Int("EvoTypeCount"),
            randomTypeCount = row.Int("RandomTypeCount"),
        });
        // The last row wins when there are several, and a sheet without rows gives a config with
        // its default values.
        return rows.LastOrDefault() ?? new BossTutorialWeaponDetailConfig();
    }
}
