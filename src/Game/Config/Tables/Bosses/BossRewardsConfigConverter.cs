using Zorvel.Data;

namespace Zorvel.Config.Tables;

/// <summary>Reads the bosses of the boss mode with all their rewards.</summary>
public sealed class BossRewardsConfigConverter(ISheetSource sheets) : TableConverter<BossRewardsConfig>(sheets, "Core Boss Config")
{
    private const string FIRST_DEVELOPMENT_SHEET = "1274606728";
    private const string SECOND_DEVELOPMENT_SHEET = "753081703";
    private const string THIRD_DEVELOPMENT_SHEET = "1388992547";
    private const string TUTORIAL_SHEET = "97011333";

    protected override async Task<BossRewardsConfig> Convert(int version) => new()
    {
        CoreConfig = await GetCoreConfig(version),
        TutorialConfig = await GetTutorialConfig(),
    };

    private async Task<List<BossRewardEntry>> GetCoreConfig(int version)
    {
        var sheet = await Read(SheetConst.BOSS_ID, version switch
        {
            2 => SECOND_DEVELOPMENT_SHEET,
            3 => THIRD_DEVELOPMENT_SHEET,
            _ => FIRST_DEVELOPMENT_SHEET,
        });
        var bosses = sheet.Read(row => new BossRewardEntry { BossIndex = row.Int("BOSS_INDEX"), IsCycle = row.Bool("IS_CYCLE") });

        var items = await Part(new BossItemRewardsConverter(Sheets), version);
        var currencies = await Part(new BossCurrencyRewardsConverter(Sheets), version);
        var details = await Part(new BossWeaponDetailsRewardConverter(Sheets), version);
        Join(sheet, bosses, items.Rewards.ConvertAll(row => (row.BossIndex, row.Reward)));
        Join(sheet, bosses, currencies.Rewards.ConvertAll(row => (row.BossIndex, row.Reward)));
        Join(sheet, bosses, details.Rewards.ConvertAll(row => (row.BossIndex, row.Reward)));
        return bosses;
    }

    /// <summary>The nth row belongs to the nth boss, and counts only if it says so itself.</summary>
    private static void Join(Sheet sheet, List<BossRewardEntry> bosses, List<(int BossIndex, List<RewardBase> Rewards)> rows)
    {
        for (var i = 0; i < bosses.Count; i++)
        {
            if (i >= rows.Count)
                sheet.Rows[i].Fatal("BOSS_INDEX", $"boss {i + 1} has no row in one of the reward sheets");
            else if (rows[i].BossIndex == i + 1)
                bosses[i].Reward.AddRange(rows[i].Rewards);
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
        return rows.LastOrDefault() ?? new BossTutorialWeaponDetailConfig();
    }
}
