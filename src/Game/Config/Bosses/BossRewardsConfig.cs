using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>The rewards of the boss mode.</summary>
public sealed class BossRewardsConfig
{
    public List<BossRewardEntry> CoreConfig = [];
    public BossTutorialWeaponDetailConfig TutorialConfig = new();

    /// <summary>The rewards of a boss, or those of the first one that comes again; none if there are neither.</summary>
    /// <param name="index">Counted from 0.</param>
    public List<RewardBase>? GetReward(int index) =>
        (CoreConfig.Find(boss => boss.BossIndex == index + 1) ?? CoreConfig.Find(boss => boss.IsCycle))?.Reward;
}
