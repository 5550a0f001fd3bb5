using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>What the publisher's settings say about bosses.</summary>
public interface IBossConfigService
{
    BossModeType BossModeType { get; }

    /// <summary>The step from which the health of bosses grows no more.</summary>
    int GetBossMaxHpLevel();

    /// <summary>The same for their attack.</summary>
    int GetBossMaxAttack();

    /// <summary>For a boss counted from 1: his own rewards, else those that repeat, else none.</summary>
    List<RewardBase>? GetBossRewardsConfig(int index);
}
