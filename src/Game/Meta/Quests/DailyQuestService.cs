using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Progress;
using Zorvel.Services;
using static Zorvel.Data.DailyQuestGoalType;

namespace Zorvel.Meta.Quests;

/// <summary>The chain of quests that each day brings, to be done one after another.</summary>
public sealed class DailyQuestService(
    IConfigService config, IDailyQuestProgress progress, IWeaponProgress weaponProgress, GeneralProgressService generalProgress)
{
    private const int QuestsGoalCount = 5;
    private const int LastGrowingLevel = 40;

    /// <summary>Of one day.</summary>
    public int QuestsCount => QuestsGoalCount;

    public bool CanClaim => GetCurrentQuest() is { } quest && progress.ScoreOf(quest.DailyQuestGoalType) >= (int)GetQuestGoal();

    /// <summary>Whether quests are shown and counted.</summary>
    public bool IsQuestsAvailable => progress.IsQuestsAvailable();

    /// <summary>From the save, since this service outlives the classic mode and the service of its kits.</summary>
    private List<WeaponType> WeaponsOnSale => weaponProgress.Model.CurrentKit(GameMode.Classic).currentKit;

    /// <summary>Deals the quests of the day, unless the player has them already.</summary>
    public void SetupQuests()
    {
        if (progress.ActiveQuests.Count == 0)
            progress.ActiveQuests = [.. config.DailyQuestsConfig.Data.Where(row => row.DayNumber == progress.CurrentQuestDay).Select(row => row.Copy())];
    }

    /// <summary>Of the current quest. It grows with the coins that the level has brought; only its whole part counts.</summary>
    public float GetQuestGoal()
    {
        if (GetCurrentQuest() is not { } quest)
            return 0;
        if (quest.DailyQuestGoalType is AdsReward or SpawnPoint or Level)
            return quest.GoalCount;
        var (divider, cap) = GrowthOf(quest.DailyQuestGoalType, config.DailyQuestsParam);
        var power = MathF.Pow(config.DailyQuestsParam.FormulaAdditionalValue, Math.Min(generalProgress.LevelShowNumber, LastGrowingLevel));
        var goal = (progress.CoinsForMultiplier / (power * divider) + 1) * quest.GoalCount;
        // Not Min: a divider of 0 may give no number at all.
        return goal < cap ? goal : cap;
    }

    /// <summary>The last one once all are done; none on a day without quests.</summary>
    public DailyQuestData? GetCurrentQuest()
    {
        if (progress.ActiveQuests is not [_, ..] quests)
            return null;
        var quest = quests[Math.Clamp(progress.CurrentQuestNumber, 0, quests.Count - 1)];
        if (quest.DailyQuestGoalType.IsWeaponBooster() && FitToKit(quest.DailyQuestGoalType) is var kind && kind != quest.DailyQuestGoalType)
        {
            quest.DailyQuestGoalType = kind;
            progress.SaveData(true);
        }
        return quest;
    }

    /// <summary>Nobody is asked for the booster of a weapon that he cannot buy.</summary>
    private DailyQuestGoalType FitToKit(DailyQuestGoalType kind)
    {
        if (WeaponsOnSale.Count == 0 || IsOnSale(kind))
            return kind;
        if (IsOnSale(MediumWeaponBooster))
            return MediumWeaponBooster;
        return IsOnSale(FarWeaponBooster) ? FarWeaponBooster : CloseWeaponBooster;
    }

    private bool IsOnSale(DailyQuestGoalType kind) => kind.FirstWeaponOf(WeaponsOnSale) != null;

    private static (int Divider, int Cap) GrowthOf(DailyQuestGoalType kind, DailyQuestsParam param) => kind switch
    {
        Enemy => (param.DailyQuestGoalDivider, param.EnemyMax),
        Gold => (param.DailyQuestGoalGoldDivider, param.GoldMax),
        Energy => (param.DailyQuestGoalEnergyDivider, param.EnergyMax),
        Grenade => (param.DailyQuestGoalGrenadeDivider, param.GrenadeMax),
        CloseWeaponBooster => (param.DailyQuestGoalWeaponDivider, param.CloseBoosterMax),
        MediumWeaponBooster => (param.DailyQuestGoalWeaponDivider, param.MediumBoosterMax),
        FarWeaponBooster => (param.DailyQuestGoalWeaponDivider, param.FarBoosterMax),
        _ => (param.DailyQuestGoalDivider, param.CloseBoosterMax),
    };
}

/// <summary>Binds what drives the daily quests in the classic mode, if the game has them.</summary>
public sealed class DailyQuestsInstallers(IConfigService config) : IInstaller
{
    /// <summary>What outlives the modes.</summary>
    public static void BindApplication(Container container)
    {
        container.Bind<DailyQuestService>();
        container.Bind<DailyQuestGlobalScoreService>().Eager();
    }

    public void InstallBindings(Container container)
    {
        container.Bind<DailyQuestTutorial>();
        if (!config.DailyQuestEnabled)
            return;
        container.Bind<DailyQuestScoreService>();
        container.Bind<DailyQuestController>();
        container.Bind<DailyQuestRewardController>();
    }
}
