/*
 * Turns the levels won so far into experience, walks that up the profile thresholds to a level,
 * and returns rewards sized by that level. It raises the profile level itself, but leaves paying
 * the rewards to its caller.
 */
using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Meta.Profile;
using Zorvel.Progress;
using Zorvel.Services;

namespace Zorvel.Meta.Migration;

/// <summary>A player who won levels before the profile had any gets the profile level that belongs to them, and a gift for it.</summary>
public sealed class ExpMigrationRule(
    IConfigService configService, ProfileConfigService config, ICommonProgress commonProgress, GeneralProgressService generalProgressService)
    : IMigrationRule
{
    public Compensation? TryMigrate()
    {
        var profile = commonProgress.Model.ProfileData;
        if (!configService.ExpEnabled || profile.IsProfileMigrated)
            return null;
        // Marked before the check for progress, so a new player is marked too and gets no gift
        // later for levels won with the profile in place.
        profile.IsProfileMigrated = true;
        commonProgress.SaveData(true);
        if (generalProgressService.LevelGlobalIndex == 0)
            return null;

        // The extra 1 is needed because LevelFor steps up only when the threshold is exceeded: 10
        // levels at 10 each give 101, which passes a threshold of 100.
        var level = LevelFor((long)generalProgressService.LevelGlobalIndex * config.GetSource(PlaceType.MigrationExp).ExpCount + 1);
        // A level already reached is never lowered.
        commonProgress.SetProfileLevel(Math.Max(level, profile.ProfileLevel));
        return new Compensation(CreateRewards(level), Localization.Mail.PROFILE_MIGRATION);
    }

    private int LevelFor(long exp)
    {
        var level = 1;
        while (exp > config.GetThreshold(level))
            exp -= config.GetThreshold(level++);
        return level;
    }

    private RewardData CreateRewards(int level)
    {
        // Integer division: level 12 with 5 levels per step gives 12 / 5 + 1 = 3 steps.
        var steps = level / Math.Max(config.GetSource(PlaceType.MigrationReward).ExpCount, 1) + 1;
        return new RewardData
        {
            CurrencyRewards = [Currency(CurrencyType.BossKey, 1), Currency(CurrencyType.HardCurrency, steps), Currency(CurrencyType.Dust, steps)],
            ItemDesignRewards = [new() { StuffType = ProfileRewards.DrawDesignKind(), Count = Count(CurrencyType.GunDetails, steps) }],
        };

        CurrencyReward Currency(CurrencyType kind, int times) => new() { CurrencyType = kind, Count = Count(kind, times) };
        int Count(CurrencyType kind, int times) => int.CreateSaturating(times * config.GetRewardAmount(kind, level));
    }
}
