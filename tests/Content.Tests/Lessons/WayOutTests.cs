using Zorvel.Config.Overrides;
using Zorvel.Data;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Weapons;
using Zorvel.Services;
using Zorvel.Services.Currencies;

namespace Zorvel.Content.Tests.Lessons;

/// <summary>The lessons of a visit are broken off at each of their steps in turn.</summary>
public sealed class WayOutTests : IDisposable
{
    private static readonly string[] Inventory = ["isFirstInventoryTutorialPassed"];
    private static readonly string[] FirstHome = ["isWelcomeTutorialPassed", "isBuyBlockClicked", "isUpgradeEnergyClicked", "isBuyWeaponClicked"];
    private static readonly string[] SecondLevel = ["isBackpackTutorialCompleted", "isPortalTutorialPassed", "isSecondInventoryTutorialPassed"];
    private static readonly string[] Boss = ["isBossPageClicked", "isBossModeButtonEnterClicked"];
    private static readonly string[] Workshop = ["isTutorAfterBossPassed"];
    private static readonly string[] Quests = ["isDailyQuestTutorialCompleted"];

    private readonly string _folders = Directory.CreateTempSubdirectory("lessons-").FullName;

    public void Dispose() => Directory.Delete(_folders, recursive: true);

    [Theory]
    [InlineData(nameof(FirstHome), 9)]
    [InlineData(nameof(Inventory), 6)]
    [InlineData(nameof(SecondLevel), 11)]
    [InlineData(nameof(Boss), 2)]
    [InlineData(nameof(Workshop), 4)]
    [InlineData(nameof(Quests), 1)]
    public void A_game_that_is_killed_in_a_lesson_can_be_played_on(string visit, int steps)
    {
        var folder = NewFolder();
        using var pupil = Begin(visit, folder);
        for (var step = 0; step < steps; step++)
        {
            pupil.AwaitLesson();
            var remains = NewFolder();
            foreach (var file in Directory.GetFiles(folder, "*.json"))
                File.Copy(file, Path.Combine(remains, Path.GetFileName(file)));
            using (var next = new Pupil(LessonsOf(visit), remains))
            {
                next.Game.PlayUntil("enters ZorvelPreLevelState");
                next.Game.Play(3);
                next.FollowAll();
                next.AssertFree();
            }
            pupil.Follow();
        }
    }

    [Theory]
    [InlineData(nameof(Boss), 2, true)]
    [InlineData(nameof(Boss), 2, false)]
    [InlineData(nameof(Workshop), 4, true)]
    [InlineData(nameof(Workshop), 4, false)]
    public void Neither_the_cross_nor_empty_pockets_leave_him_caught(string visit, int steps, bool byCross)
    {
        for (var last = 0; last < steps; last++)
        {
            using var pupil = Begin(visit, NewFolder());
            for (var step = 0; step < last; step++)
            {
                pupil.AwaitLesson();
                pupil.Follow();
            }
            pupil.AwaitLesson();

            if (!byCross)
                EmptyPockets(pupil);
            else if (pupil.Hand.CanTap("Leave lesson"))
                pupil.Hand.Tap("Leave lesson");
            pupil.Game.Play(1);
            pupil.FollowAll();

            pupil.AssertFree();
        }
    }

    [Fact]
    public void Where_bosses_end_the_levels_the_workshop_is_taught_at_the_second_one_and_their_page_never()
    {
        using var pupil = new Pupil([.. Boss, .. Workshop]);
        pupil.Game.PlayUntil("enters ZorvelGameLoopState");
        pupil.Game.World.Storage.Set(PrefsKey.BOSS_MODE_TYPE, (int)BossModeType.InLevel);
        Win(pupil);

        pupil.AwaitLesson();
        pupil.FollowAll();

        Assert.Equal("[Tab Evolution], GlobalWeaponClick, GlobalWeaponClick2, [Card Saw], [Upgrade]", pupil.Heard);
        Assert.Equal(2, pupil.Game.Get<WeaponLevelingService>().GetGlobalWeaponLevel(WeaponType.Saw));
        pupil.AssertFree();
    }

    private static string[] LessonsOf(string visit) => visit switch
    {
        nameof(FirstHome) => FirstHome,
        nameof(Inventory) => Inventory,
        nameof(SecondLevel) => SecondLevel,
        nameof(Boss) => Boss,
        nameof(Workshop) => Workshop,
        _ => Quests,
    };

    private static Pupil Begin(string visit, string folder)
    {
        var pupil = new Pupil(LessonsOf(visit), folder);
        var game = pupil.Game;
        game.PlayUntil("enters ZorvelGameLoopState");
        if (visit == nameof(Inventory))
        {
            game.Get<LevelProgressService>().ForceInvokePassesDistance();
            game.Get<EnemiesController>().CurrentTower.ForceKill();
        }
        if (visit == nameof(Workshop))
            game.Get<GeneralProgressService>().BossLevelIndex = 1;
        if (visit is nameof(FirstHome) or nameof(Inventory))
            pupil.Lose(18);
        else
            Win(pupil);
        if (visit == nameof(Quests))
        {
            game.StartBattle();
            game.Play(1);
            Win(pupil);
        }
        return pupil;
    }

    private static void Win(Pupil pupil)
    {
        pupil.Game.WinLevel();
        if (!pupil.Tutorials.IsBackpackTutorialCompleted)
        {
            pupil.AwaitLesson();
            pupil.Follow();
        }
        pupil.Game.GoHome();
    }

    private static void EmptyPockets(Pupil pupil)
    {
        var game = pupil.Game;
        BaseCurrencyService[] pockets =
            [pupil.Coins, game.Get<HardCurrencyService>(), game.Get<GearsCurrencyService>(), game.Get<DustCurrencyService>(), game.Get<BossKeysCurrencyService>()];
        foreach (var pocket in pockets)
            pocket.Spend(pocket.Amount);
    }

    private string NewFolder() => Directory.CreateDirectory(Path.Combine(_folders, Path.GetRandomFileName())).FullName;
}
