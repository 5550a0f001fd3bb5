using Zorvel.Data;

namespace Zorvel.Config.Tables;

/// <summary>Reads one sort of the rewards of every boss. Each has a sheet for each version.</summary>
public abstract class BossRewardsConverter(ISheetSource sheets, string name, BossSheets versions)
    : TableConverter<List<BossRewardEntry>>(sheets, name)
{
    protected sealed override async Task<List<BossRewardEntry>> Convert(int version) =>
        (await Read(SheetConst.BOSS_ID, versions.Of(version))).Read(row => new BossRewardEntry
        {
            BossIndex = row.Int("BOSS_INDEX"),
            Reward = [.. ReadRewards(row)],
        });

    protected abstract IEnumerable<RewardBase> ReadRewards(SheetRow row);
}
