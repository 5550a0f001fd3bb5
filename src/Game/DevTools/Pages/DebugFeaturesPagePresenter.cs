using Zorvel.Framework.Network;
using Zorvel.Framework.Startup;
using Zorvel.Meta.Migration;
using Zorvel.Meta.Quests;
using Zorvel.Modes.Classic;
using Zorvel.Offers.Bubbles;
using Zorvel.Progress;
using Zorvel.Progress.Server;
using Zorvel.Services;

namespace Zorvel.DevTools;

/// <summary>Brings about what is hard to reach in play.</summary>
public sealed class DebugFeaturesPagePresenter(
    World world, IGameModesService modes, LocalLetterService localLetterService, AppService appService, IHeroProgress heroProgress,
    IWeaponProgress weaponProgress, GeneralProgressService progress, DailyQuestGlobalScoreService dailyQuests,
    NakamaLeaderboardService leaderboards, IConnectionChecker connectionChecker) : DebugPagePresenterBase
{
    private const string Leaderboard = "leaderboard-1";

    private ZorvelStateMachine? Classic => modes.RunningMachine() as ZorvelStateMachine;

    public override IEnumerable<DebugRow> Rows() =>
    [
        new("Bubbles", new DebugButton("Raise a bomb", () => Classic?.Resolve<IBubbleBoosterService>().Force())),
        new(
            "Letters",
            new DebugButton("Clear", localLetterService.ClearLetters),
            new DebugButton("New version", appService.CreateNewVersionLetter),
            new DebugButton("Migration", MigrateWeapons)),
        new(
            "Leaderboard",
            new DebugButton("List", () => leaderboards.ListLeaderboardRecords(Leaderboard).Forget()),
            new DebugButton("Around me", () => leaderboards.ListLeaderboardRecordsAroundOwner(Leaderboard, 10).Forget()),
            new DebugButton("Write", () => leaderboards.WriteLeaderboard(Leaderboard, world.Random.Range(1, 10)).Forget())),
        new("Daily quest", new DebugButton("Fulfil", dailyQuests.PretendDone)),
        new("Backpack", new DebugButton("Back to level 1", ClearBackpack)),
        new("Fonts", new DebugButton("Follow the language", static () => FontsComponent.Instance?.Initialize())),
        new("Connection", new DebugButton("Show as bad", connectionChecker.ShowBadConnection)),
    ];

    /// <summary>Credits one more boss for each won level.</summary>
    private void MigrateWeapons()
    {
        if (Classic is not { } mode)
            return;
        weaponProgress.Model.IgGlobalLevelingMigrated = false;
        var letters = mode.Resolve<MigrationLetters>();
        if (mode.Resolve<WeaponMigrationRule>().TryMigrate((float)progress.BossLevelGlobalIndex / progress.LevelGlobalIndex + 1) is { } compensation)
            letters.Show([letters.Write(compensation)]).Forget();
    }

    private void ClearBackpack() => (heroProgress.BackpackLevel, heroProgress.BackpackGoldCount) = (1, 0);
}
