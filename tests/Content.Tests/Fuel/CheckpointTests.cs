using Zorvel.Config;
using Zorvel.Config.Overrides;
using Zorvel.Content.Tests.Modes;
using Zorvel.Data;
using Zorvel.Framework.Builds;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Meta.Checkpoint;
using Zorvel.Meta.Fuel;
using Zorvel.Offers.Bubbles;
using Zorvel.Progress;
using Zorvel.Services;
using Zorvel.Services.Currencies;
using Zorvel.Services.Energy;
using Zorvel.Ui.Battle;

namespace Zorvel.Content.Tests.Fuel;

public sealed class CheckpointTests : IDisposable
{
    private readonly PlayedGame _game = new(
        static world => world.Storage.Set(PrefsKey.ADAPTIVE_BALANCE_ENABLED, "True"), launch: static usual => usual with { Build = BuildEnvironment.Development });

    private FuelCurrencyService Fuel => _game.Get<FuelCurrencyService>();

    private LevelProgressService Progress => _game.Get<LevelProgressService>();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_jump_takes_fuel_clears_the_road_pays_for_the_skipped_stages_and_the_battle_goes_on()
    {
        StartLevel(4);
        _game.LoseInStage(3);
        _game.Play(2);
        var (enemies, coins, energy) = (_game.Get<EnemiesController>(), _game.Get<InLevelCoinsService>(), _game.Get<ResourceSpawnService>());
        var fuel = Fuel.Amount;
        Assert.NotEmpty(enemies.EnemiesList);

        _game.Tap("Jump");
        _game.Offer().DefaultButton.Click();
        Assert.Equal((fuel - 1, 2, 0), (Fuel.Amount, Progress.CurrentStageIndex, enemies.EnemiesList.Count));
        Assert.True(coins.CoinsInCurrentAttempt >= 120);
        _game.PlayUntil("Stage started 3", 1);
        Assert.True(energy.ResourceCount >= 20);
        Assert.Equal(1, _game.Get<ICommonProgress>().Model.AdaptiveBalanceData.CheckpointUseCount);

        _game.PlayUntil("spawned");
        _game.Play(0.5f);
        Assert.True(Progress.StageProgress > 0);
        Assert.False(_game.Panel<CheckpointCurtainUI>().IsShown);
    }

    [Fact]
    public void The_farthest_stage_is_offered_for_a_while_until_the_level_is_won()
    {
        StartLevel(4);
        var flag = _game.Panel<LevelProgressBaseUI>().Checkpoint;
        Assert.False(_game.Offer().IsShown || flag.ActiveSelf);

        _game.LoseInStage(3);
        _game.LoseInStage(2);
        Assert.Equal(("Jump to stage 3", true, 2f / 3), (_game.Offer().GoToText.Text, flag.ActiveSelf, flag.AnchorMin.X));
        _game.Play(7.5f);
        Assert.True(_game.Offer().IsShown);
        _game.Play(0.5f);
        Assert.False(_game.Offer().IsShown);

        _game.WinLevel();
        _game.GoHome();
        _game.Play(4);
        _game.StartBattle();
        _game.Play(0.5f);
        Assert.False(_game.Offer().IsShown || flag.ActiveSelf);
    }

    [Fact]
    public void No_jump_is_offered_before_the_fourth_level()
    {
        StartLevel(3);
        _game.LoseInStage(3);
        Assert.False(_game.Offer().IsShown);
    }

    [Fact]
    public void An_attempt_that_ends_behind_the_curtain_keeps_its_coins_and_holds_nothing_up_in_the_next()
    {
        StartLevel(4);
        _game.LoseInStage(2);
        var purse = _game.Get<ICurrencyProgress>().Model;
        var coins = purse.CoinsLevel;
        _game.Tap("Jump");

        _game.TryAgain();
        Assert.True(purse.CoinsLevel >= coins + 40, $"{coins} became {purse.CoinsLevel}");
        _game.PlayUntil("spawned");

        Assert.True(Progress is { CurrentStageIndex: 0, StageProgress: > 0 });
        Assert.False(_game.Panel<CheckpointCurtainUI>().IsShown);
        Assert.True(_game.Get<ResourceSpawnService>().ResourceCount < 20);
    }

    [Fact]
    public void Where_the_table_asks_for_a_video_the_jump_costs_no_fuel()
    {
        _game.PlayUntil("enters LoadZorvelState");
        _game.Get<IConfigService>().CheckpointConfig.IsForAds = 1;
        StartLevel(4);
        _game.LoseInStage(2);
        Fuel.Amount = 500;

        _game.Tap("Jump for video");
        _game.PlayUntil("Stage started 2", 15);

        Assert.Equal(500, Fuel.Amount);
        Assert.Contains(_game.Events, static text => text.Contains("checkpoint_used") && text.Contains("RV"));
    }

    [Fact]
    public void Where_a_boss_ends_the_level_the_jump_leads_to_him_once_he_was_reached()
    {
        StartLevel(2, BossModeType.InLevel);
        _game.LoseInStage(2);
        Assert.False(_game.Offer().IsShown);
        _game.WinLevel();
        _game.TryAgain();
        Fuel.Amount = 500;
        var coins = _game.Get<InLevelCoinsService>().CoinsInCurrentAttempt;

        _game.Tap("Jump");
        Assert.True(_game.Get<InLevelCoinsService>().CoinsInCurrentAttempt >= coins + 45);
        _game.PlayUntil("MiniRewardsPanel shown", 2);

        Assert.Equal(498, Fuel.Amount);
        Assert.DoesNotContain(_game.Level.EnemyTowers, static nest => nest.Node.ActiveSelf);
        var fight = Assert.IsType<BossInLevelController>(_game.Enemies);
        for (var step = 0; fight.Boss == null && step < 200; step++)
        {
            fight.EnemiesList.ToList().ForEach(static enemy => enemy.ForceKill());
            _game.Play(0.1f);
        }
        _game.PlayUntil("is ready");
        fight.Boss!.ForceKill();
        _game.GoHome();
        Assert.Equal(3, _game.Get<GeneralProgressService>().LevelShowNumber);
    }

    [Fact]
    public void An_hour_of_short_attempts_with_the_dearest_jump_after_each_lost_one_never_meets_an_empty_tank()
    {
        _game.PlayUntil("enters ZorvelGameLoopState");
        var config = _game.Get<IConfigService>().CheckpointConfig;
        var dearest = new[] { config.FuelForStage2, config.FuelForStage3, config.FuelForStage4, config.FuelForStage5, config.FuelForBossStage }.Max();

        for (var minute = 0; minute < 60; minute++)
        {
            // Each fourth attempt is the first at a new level.
            var jump = minute % 4 == 0 ? 0 : dearest;
            Assert.True(_game.Get<FuelService>().ResolveFuelForStart() && Fuel.HasEnoughCurrency(jump), $"It is empty after {minute} minutes.");
            Fuel.Spend(jump);
            _game.World.Clock.Shift(TimeSpan.FromSeconds(59.5));
            _game.Play(0.5f);
        }
    }

    [Fact]
    public void A_bubble_that_is_due_waits_until_the_offer_has_gone()
    {
        StartLevel(4);
        _game.LoseInStage(3);
        var bubbles = _game.Get<IConfigService>().BubbleBoosterConfig;
        (bubbles.ZeroBoosterCountCheck, bubbles.BoosterBomb_CanBeBombsInARow) = (0, 1000);
        _game.Get<IBubbleBoosterService>().UnSubscribe();
        _game.Get<IBubbleBoosterService>().Subscribe();
        _game.Level.Tower.Blocks.DestroyedBlocksData.Add(new BlockData());
        _game.Level.Player.InitHealth(1e6f, 1e7f);

        _game.Play(7);
        Assert.True(_game.Offer().IsShown);
        Assert.Empty(_game.All<BubbleBoosterView>());
        _game.Play(1.5f);
        Assert.Single(_game.All<BubbleBoosterView>());
    }

    private void StartLevel(int level, BossModeType bosses = BossModeType.Classic)
    {
        _game.PlayUntil("enters ZorvelGameLoopState");
        _game.World.Storage.Set(PrefsKey.BOSS_MODE_TYPE, (int)bosses);
        _game.Reach(level);
        _game.StartBattle();
        _game.Play(0.5f);
    }
}
