using Zorvel.Data;

namespace Zorvel.Services.Levels;

/// <summary>The rewards for the stages of the level being played. Each is paid once, in whatever attempt its stage was completed.</summary>
public interface IStageRewardsService
{
    /// <summary>Claims what a won level pays; none if it pays nothing.</summary>
    RewardData? GetTotalRewards(int levelNumber);

    /// <summary>Claims what lost attempts have opened; none if they opened nothing.</summary>
    RewardData? GetProcessRewards(int levelNumber);

    /// <summary>All that the levels from one index up to another would pay; nothing is claimed.</summary>
    RewardData? GetRewards(int startIndex, int endIndex);

    /// <summary>The same for bosses.</summary>
    RewardData? GetBossRewards(int startIndex, int endIndex);

    /// <summary>A level was built.</summary>
    void Initialize();

    void StartObserve();

    void StopObserve();

    /// <summary>Another level begins.</summary>
    void Reset();

    /// <summary>Whether a reward still waits at a stage.</summary>
    bool ContainsReward(int stageIndex);

    /// <summary>Whether the reward of a stage is not yet paid; true where there is none.</summary>
    bool GetRewardState(int index);
}
