using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Gameplay.Rewards;
using Zorvel.Progress;
using Zorvel.Services;

namespace Zorvel.Meta.Migration;

/// <summary>
/// The workshop lives on what bosses drop. A player who came far without fighting them is credited as many as belong to his level,
/// with their rewards and some gems.
/// </summary>
public sealed class WeaponMigrationRule(
    IConfigService configService, IBossConfigService bossConfigService, IWeaponProgress weaponProgress,
    GeneralProgressService generalProgressService, RewardsCreator rewardsCreator) : IMigrationRule
{
    public Compensation? TryMigrate() => TryMigrate(configService.WeaponMigrationConfig.Data[0].Coef);

    /// <param name="coefficient">The bosses that belong to each level.</param>
    public Compensation? TryMigrate(float coefficient)
    {
        if (weaponProgress.Model.IgGlobalLevelingMigrated)
            return null;
        weaponProgress.Model.IgGlobalLevelingMigrated = true;
        weaponProgress.SaveData(true);

        var (levels, bosses) = (generalProgressService.LevelGlobalIndex, generalProgressService.BossLevelGlobalIndex);
        var rows = configService.WeaponMigrationConfig.Data;
        if (levels == 0 || (float)bosses / levels > coefficient)
            return null;
        var gap = levels - bosses;
        var gems = rows.FindLast(row => row.Scope[0] <= gap && gap <= row.Scope[1])?.Gems ?? 0;
        List<RewardBase> credited = [];
        while ((float)bosses / levels < coefficient)
            credited.AddRange(bossConfigService.GetBossRewardsConfig(++bosses) ?? []);
        var rewards = rewardsCreator.CreateRewards([.. credited, new CurrencyReward { CurrencyType = CurrencyType.HardCurrency, Count = gems }])!;
        generalProgressService.BossLevelIndex = bosses;
        return new Compensation(rewards, Localization.Mail.NEW_WEAPON_MIGRATION);
    }
}
