using Zorvel.Data;

namespace Zorvel.Config;

/// <inheritdoc/>
public sealed class BossConfigService(IConfigService configService) : IBossConfigService
{
    public BossModeType BossModeType => configService.BossModeType == (int)BossModeType.InLevel ? BossModeType.InLevel : BossModeType.Classic;

    public int GetBossMaxHpLevel() => configService.SoftCurrencyBossConfig.LockHpProgressLevel;

    public int GetBossMaxAttack() => configService.SoftCurrencyBossConfig.LockAttackProgressLevel;

    public List<RewardBase>? GetBossRewardsConfig(int index) => configService.BossRewardsConfig.GetReward(index - 1);
}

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
