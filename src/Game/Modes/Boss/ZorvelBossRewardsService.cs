using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Gameplay.Rewards;

namespace Zorvel.Modes.Boss;

/// <inheritdoc/>
public sealed class ZorvelBossRewardsService(IBossConfigService bossConfigService, RewardsCreator rewardsCreator) : IZorvelBossRewardsService
{
    public RewardData? GetBossReward(int index) => rewardsCreator.CreateRewards(bossConfigService.GetBossRewardsConfig(index + 1));

    public RewardData? GetBossReward(int startIndex, int endIndex)
    {
        RewardData? sum = null;
        for (var index = startIndex; index <= endIndex; index++)
            sum += GetBossReward(index);
        return sum;
    }
}
