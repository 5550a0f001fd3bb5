using Zorvel.Data;
using Zorvel.Framework.Logging;
using Zorvel.Framework.Panels;
using Zorvel.Gameplay.Rewards;
using Zorvel.Progress.Server;
using Zorvel.Services;
using Zorvel.Ui.Mail;
using Zorvel.Ui.Rewards;

namespace Zorvel.Meta.Migration;

/// <summary>
/// Runs the migration rules and hands out their compensations as letters. A letter pays once: when it is claimed or put away, or
/// from the mail box if the program ends before that.
/// </summary>
public sealed class MigrationLetters(
    Container container, IPanelService panelService, ILocalization localization, LocalLetterService localLetterService,
    GlobalRewardsService globalRewardsService)
{
    /// <summary>All in one frame, so that no save holds a rule's mark without its letter.</summary>
    public List<LetterData> Migrate() => [.. container.ResolveAll<IMigrationRule>().Select(TryRun).OfType<Compensation>().Select(Write)];

    /// <summary>One after the other.</summary>
    public async Task Show(List<LetterData> letters)
    {
        foreach (var letter in letters)
        {
            var mail = await panelService.GetPanel<MailPanel>(PanelName.MailPanel, container);
            if (await mail.ShowCustomLetter(letter))
                continue;
            localLetterService.RemoveLetter(letter.Id);
            globalRewardsService.ApplyReward(Enclosed(letter.LetterCustom!.Rewards!));
        }
    }

    private static Compensation? TryRun(IMigrationRule rule)
    {
        try
        {
            return rule.TryMigrate();
        }
        catch (Exception error)
        {
            Log.Migration.Error($"{rule.GetType().Name} failed", error);
            return null;
        }
    }

    /// <summary>Equipment fits into no letter: it is given at once, and only shown with the rest.</summary>
    public LetterData Write(Compensation compensation)
    {
        var rewards = Merged(compensation.Rewards);
        globalRewardsService.ApplyReward(new RewardData { PlayerStuffDatas = rewards.PlayerStuffDatas });
        return localLetterService.AddLetterReward(
            rewards, localization.Localize(Localization.Mail.GIFT), localization.Localize(compensation.DescriptionKey));
    }

    private static RewardData Merged(RewardData rewards)
    {
        var groups = new RewardGroups(rewards, mostViews: 0);
        return new RewardData
        {
            CurrencyRewards = [.. groups.Currencies.Select(static sum => new CurrencyReward { CurrencyType = sum.Kind, Count = sum.Count })],
            ItemDesignRewards = [.. groups.Designs.Select(static sum => new ItemDesignReward { StuffType = sum.Kind, Count = sum.Count })],
            WeaponLevelingDetailsRewards =
                [.. groups.WeaponDetails.Select(static sum => new WeaponLevelingDetailsReward { weaponType = sum.Kind, count = sum.Count })],
            PlayerStuffDatas = [.. rewards.PlayerStuffDatas],
        };
    }

    private static RewardData Enclosed(RewardData rewards) => new()
    {
        CurrencyRewards = rewards.CurrencyRewards,
        ItemDesignRewards = rewards.ItemDesignRewards,
        WeaponLevelingDetailsRewards = rewards.WeaponLevelingDetailsRewards,
    };
}

/// <summary>Brings a save of an older version up to a feature that it has not known, once. Rules run in the order in which they are bound.</summary>
public interface IMigrationRule
{
    /// <summary>Marks the save as migrated and changes it, but pays nothing. Asked before every level, the very first one too.</summary>
    /// <returns>None if the save is new or migrated, or nothing is owed.</returns>
    Compensation? TryMigrate();
}

/// <summary>What a player gets for the progress that he made before a feature existed.</summary>
/// <param name="DescriptionKey">Of the text of its letter.</param>
public sealed record Compensation(RewardData Rewards, string DescriptionKey);
