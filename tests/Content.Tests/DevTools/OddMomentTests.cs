/*
 * Checks that the developers' shortcuts do no harm when used at an awkward time: during the intro,
 * while a level is being paid out, during a change of mode, at home, or again after a failed pass.
 * Each test starts a game of its own, presses the key or calls the tool at that moment, plays on
 * until things have settled, and then looks at the state, the level number and the collected
 * errors. Tester starts at level 5, so an expected 6 means one level passed and an expected 5
 * means none.
 */
using Zorvel.Config.Overrides;
using Zorvel.Content.Tests.Modes;
using Zorvel.Data;
using Zorvel.DevTools;
using Zorvel.Framework.Builds;
using Zorvel.Gameplay.Level;
using Zorvel.Modes.Boss;
using Zorvel.Modes.Classic;
using Zorvel.Services;
using Zorvel.Ui.Panels;

namespace Zorvel.Content.Tests.DevTools;

/// <summary>Testers press things at any time.</summary>
public sealed class OddMomentTests
{
    [Fact]
    public void The_intro_is_not_left_for_the_boss()
    {
        // PlayedGame is used directly because Tester's constructor plays on into the game loop,
        // which would be past the intro that this test needs.
        using var game = new PlayedGame(launch: static usual => usual with { Build = BuildEnvironment.Development }, lessons: ["intro"]);
        game.PlayUntil("StoryPanel shown");

        game.Get<RunningLevel>().GoToBoss();

        game.PlayUntil($"enters {nameof(ZorvelGameLoopState)}", 40);
    }

    [Theory]
    [InlineData('f')]
    [InlineData('k')]
    public void Nor_is_a_level_that_is_being_paid_out(char end)
    {
        using var tester = new Tester();
        tester.Game.StartBattle();
        tester.Game.Play(1);
        // The menu is opened straight after the key, with no play in between, so the level's end
        // is still under way when the boss is asked for.
        tester.Hand.Key(end);

        tester.Work(DebugPageType.Level, "", "Go to boss");
        tester.Game.GoHome();

        Assert.IsType<ZorvelPreLevelState>(tester.State);
        Assert.Empty(tester.Errors);
    }

    [Fact]
    public void While_the_curtain_closes_on_a_mode_its_level_is_neither_passed_nor_changed()
    {
        using var tester = new Tester();
        tester.Get<ModeChange>().To(GameMode.Boss).Forget();

        // Both the pass and the jump to 8 come before any time is played, while the change of mode
        // is still running. The 5 expected below shows that neither took hold.
        tester.Hand.Key('f');
        tester.Get<LevelJump>().To(8);
        tester.Game.Play(8);

        Assert.IsType<ZorvelBossPreLevelState>(tester.State);
        Assert.Equal(5, tester.Get<GeneralProgressService>().LevelShowNumber);
        Assert.Empty(tester.Errors);
    }

    [Fact]
    public void The_hero_is_not_killed_at_home()
    {
        using var tester = new Tester();

        tester.Hand.Key('k');

        Assert.True(tester.Get<IZorvelRuntimeService>().Level.Player.HealthComponent.IsAlive.Value);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_forced_pass_beats_the_boss_who_ends_a_level(bool afterLastNest)
    {
        using var tester = new Tester(static world => world.Storage.Set(PrefsKey.BOSS_MODE_TYPE, (int)BossModeType.InLevel));
        // Makes sure that the stored mode gave this level a boss; without one, the rest would
        // prove nothing about him.
        Assert.NotNull(tester.Get<IZorvelRuntimeService>().Level.LevelTimeline.BossStage);
        if (afterLastNest)
        {
            tester.Game.StartBattle();
            tester.Game.Play(1);
            tester.Game.WinLevel();
            tester.Game.Play(3);
        }

        tester.Hand.Key('f');
        tester.Game.GoHome();

        Assert.Equal(6, tester.Get<GeneralProgressService>().LevelShowNumber);
        Assert.Empty(tester.Errors);
    }

    [Fact]
    public void A_forced_pass_works_again_after_one_that_failed()
    {
        using var tester = new Tester();
        var progress = tester.Get<LevelProgressService>();
        // The handler throws inside the pass, which makes the first one fail partway. It has to be
        // removed before the second key, or that pass would fail in the same way.
        progress.OnStageDistancePassed += Fail;
        tester.Hand.Key('f');
        tester.Game.Play(1);
        Assert.Contains("No road", Assert.Single(tester.Errors));
        progress.OnStageDistancePassed -= Fail;

        tester.Hand.Key('f');
        tester.Game.GoHome();

        Assert.Equal(6, tester.Get<GeneralProgressService>().LevelShowNumber);

        static void Fail() => throw new InvalidOperationException("No road");
    }
}
