using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Modes;
using Zorvel.Services;
using Zorvel.Services.Currencies;

namespace Zorvel.Content.Tests.Modes;

public sealed class ClassicBattleTests : IDisposable
{
    private readonly PlayedGame _game = new();

    private IZorvelRuntimeService Runtime => _game.Get<IZorvelRuntimeService>();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_first_attempt_starts_by_itself_and_leaves_its_coins_in_the_wallet()
    {
        _game.PlayUntil("enters ZorvelGameLoopState");
        var start = _game.World.Clock.Time;
        _game.PlayUntil("Hero died", 60);

        Assert.InRange(_game.World.Clock.Time - start, 20, 60);
        Assert.DoesNotContain("Stage completed 1", _game.Events);
        _game.PlayUntil("enters ZorvelPreLevelState");
        Assert.True(_game.Get<GeneralCoinsService>().Amount >= 10);
        _game.Play(5);
        Assert.DoesNotContain("ZorvelStateMachine enters ZorvelStartLevelState", _game.Events.SkipWhile(text => text != "Hero died"));
    }

    [Theory]
    [InlineData(true, "ZorvelDefeatState")]
    [InlineData(false, "ZorvelTotalWinState")]
    public void When_hero_and_last_nest_fall_in_one_frame_the_first_decides(bool heroFirst, string result)
    {
        ReachNest(stage: 2);
        var nest = Runtime.EnemyTowers[2];
        var (hero, level) = (Runtime.Player, _game.Get<GeneralProgressService>().LevelShowNumber);

        if (heroFirst)
            hero.ForceKill();
        nest.ForceKill();
        if (!heroFirst)
            hero.ForceKill();
        _game.GoHome();

        Assert.Equal([$"ZorvelStateMachine enters {result}"],
            _game.Events.Where(text => text.EndsWith("DefeatState") || text.EndsWith("TotalWinState")));
        Assert.Equal(heroFirst ? level : level + 1, _game.Get<GeneralProgressService>().LevelShowNumber);
    }

    [Fact]
    public void Who_gives_up_gets_no_consolation_and_waits_for_nothing()
    {
        _game.PlayUntil("enters ZorvelGameLoopState");

        _game.Get<IEndAttemptService>().EndAttempt();

        _game.PlayUntil("enters ZorvelCleanupAndReloadState", 1);
        Assert.Equal(0, _game.Get<GeneralCoinsService>().Amount);
        _game.PlayUntil("enters ZorvelPreLevelState");
    }

    [Fact]
    public void The_tower_rests_before_a_nest_and_rolls_on_when_it_has_fallen()
    {
        ReachNest(stage: 0);
        Runtime.Player.InitHealth(1_000_000);
        _game.Play(12);
        var (nest, mover) = (Runtime.EnemyTowers[0], Runtime.Tower.Mover);
        Assert.Equal(4.5f, nest.Node.Position.X - mover.Pos.X, 0.01f);

        nest.ForceKill();
        _game.Play(6);

        Assert.True(mover.Pos.X > nest.Node.Position.X - 1);
    }

    [Fact]
    public void Equal_seeds_give_equal_battles()
    {
        using var other = new PlayedGame();
        foreach (var game in new[] { _game, other })
            game.PlayUntil("Hero died", 60);

        Assert.Equal(_game.Events, other.Events);
    }

    private void ReachNest(int stage)
    {
        _game.PlayUntil("enters ZorvelGameLoopState");
        var progress = _game.Get<LevelProgressService>();
        progress.CurrentStageIndex = stage;
        progress.ForceInvokePassesDistance();
        Assert.True(_game.Get<EnemiesController>().CurrentTower.IsActivated);
    }
}
