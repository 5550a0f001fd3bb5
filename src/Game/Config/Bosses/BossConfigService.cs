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
