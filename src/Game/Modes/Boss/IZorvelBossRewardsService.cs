using Zorvel.Data;

namespace Zorvel.Modes.Boss;

/// <summary>What bosses leave behind. Each call draws anew what is left to chance.</summary>
public interface IZorvelBossRewardsService
{
    /// <summary>Of a boss counted from 0; none if the settings give him nothing.</summary>
    RewardData? GetBossReward(int index);

    /// <summary>Of these two and all between them, for testers who skip bosses.</summary>
    RewardData? GetBossReward(int startIndex, int endIndex);
}
