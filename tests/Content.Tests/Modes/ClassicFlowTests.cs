/*
 * Follows the classic mode from loading through battle, rewards and home screen into the next
 * level, and checks that nothing gets stuck, lost, paid twice or left behind. Each test builds its
 * own PlayedGame, and some change its world first: remote assets without a network, or a popup of
 * their own at the fuel step. Most then wait for state or panel events and look at wallet,
 * progress or the event list. The two popups at the end stand for an offer that throws and for one
 * that stays open until the test closes it.
 */
using Zorvel.Data;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Towers;
using Zorvel.Meta.Backpack;
using Zorvel.Modes;
using Zorvel.Modes.Classic;
using Zorvel.Offers;
using Zorvel.Progress;
using Zorvel.Services;
using Zorvel.Services.Currencies;
using Zorvel.Services.Energy;
using Zorvel.Services.Levels;
using Zorvel.Ui.Panels;
using Zorvel.Ui.PreLevel;
using Zorvel.Ui.Rewards;

namespace Zorvel.Content.Tests.Modes;

public sealed class ClassicFlowTests
{
    [Fact]
    public void A_level_that_does_not_load_can_be_tried_again()
    {
        using var game = new PlayedGame(static world =>
        {
            // Makes the assets of the lands remote, so that with the network off the level cannot
            // load while the rest of the game still can.
            world.Assets.Remote = new RemoteAssets { IsRemote = static address => address.StartsWith("Lands/"), Seconds = 0.1f };
            world.Network.IsOn = false;
        });
        game.PlayUntil("BadConnectionPanel shown");
        Retry();
        // The panel has to be shown a second time: the retry really tried again and failed again.
        // The curtain must still be opaque then, so that no half-loaded level is seen.
        game.PlayUntil("BadConnectionPanel shown");
        Assert.DoesNotContain("ZorvelStateMachine enters ZorvelLoadLevelState", game.Events);
        Assert.Equal(1, game.Panels.FinalCurtain.CanvasGroup.Alpha);

        game.World.Network.IsOn = true;
        Retry();

        game.PlayUntil("enters ZorvelLoadLevelState");

        void Retry() => game.Panel<BadConnectionPanel>().HideButton.Click();
    }

    [Fact]
    public void A_popup_that_fails_keeps_nobody_from_playing()
    {
        using var game = new PlayedGame(static world => world.Container.Bind<BrokenPopup>(), popups: [PopupStep.Fuel]);

        game.PlayUntil("enters ZorvelGameLoopState");
    }

    [Fact]
    public void A_home_screen_that_was_left_starts_nothing()
    {
        using var game = new PlayedGame(static world => world.Container.Bind<PatientPopup>(), popups: [PopupStep.Fuel]);
        game.PlayUntil("enters ZorvelPreLevelState");
        game.Play(2);
        var popup = game.Get<PatientPopup>();
        // Kept because the restart shows the popup again, and that replaces Closing with a new
        // source. This one belongs to the home screen that was left.
        var left = popup.Closing;
        game.Get<RestartService>().Restart(game.Get<ZorvelStateMachine>());
        game.PlayUntil("enters ZorvelPreLevelState");
        game.Play(2);

        // Closing the old popup lets the old home screen's flow go on, which must not start a
        // level. Closing the new one further down must.
        left.SetResult();
        game.Play(5);
        Assert.DoesNotContain("ZorvelStateMachine enters ZorvelStartLevelState", game.Events);

        popup.Closing.SetResult();
        game.PlayUntil("enters ZorvelStartLevelState");
    }

    /// <summary>So closing the game while the rewards are still being shown loses none.</summary>
    [Fact]
    public void A_won_level_is_paid_at_once()
    {
        using var game = new PlayedGame();
        game.PlayUntil("enters ZorvelGameLoopState");
        var gems = game.Get<HardCurrencyService>().Amount;

        game.WinLevel();

        // Nothing is played after the win, so both the level number and the gems have to be
        // settled by the win itself.
        Assert.Equal(2, game.Get<GeneralProgressService>().LevelShowNumber);
        Assert.True(game.Get<HardCurrencyService>().Amount > gems);
    }

    /// <summary>Closing the game, or leaving for a boss, before the chest has come must not cost it.</summary>
    [Fact]
    public void The_chest_of_a_lost_attempt_is_paid_as_soon_as_it_counts_as_claimed()
    {
        using var game = new PlayedGame();
        game.PlayUntil("enters ZorvelGameLoopState");
        var gems = game.Get<HardCurrencyService>().Amount;
        // A completed stage is what earns the lost attempt its chest.
        game.Get<LevelProgressService>().CompleteStage();
        game.LoseAttempt();

        // Stops at the first frame in which a stage counts as claimed and looks at the gems there.
        // Playing on would hide a payment that comes later than the claim.
        for (var frames = 0; frames < 600 && !game.Get<IBattleProgress>().Model.StageRewardData.Exists(static stage => stage.IsClaimed); frames++)
            game.World.Frame();

        Assert.True(game.Get<HardCurrencyService>().Amount > gems);
    }

    [Fact]
    public void Who_taps_while_the_chest_opens_still_sees_what_was_in_it()
    {
        using var game = new PlayedGame();
        game.PlayUntil("enters ZorvelGameLoopState");
        game.WinLevel();
        game.PlayUntil("GameRewardsPanel shown");

        game.Hand.Tap(270, 700);
        game.Play(6);
        // The first tap may hurry the opening but not close the panel, even six seconds later. The
        // second tap closes it.
        Assert.DoesNotContain("GameRewardsPanel hidden", game.Events.SkipWhile(static text => text != "GameRewardsPanel shown"));

        game.Hand.Tap(270, 700);
        game.PlayUntil("GameRewardsPanel hidden", 1);
    }

    /// <summary>What the next level begins with is the backpack's alone.</summary>
    [Fact]
    public void A_won_level_counts_all_its_coins_and_pays_none_of_them()
    {
        using var game = new PlayedGame();
        game.PlayUntil("enters ZorvelGameLoopState");
        game.Get<TowerBlocksService>().AddBlockClicked(0, BlockAttachPos.top, isDebug: false);
        var tower = game.Level.Tower;
        // The expected total contains 40 for the tower, so the block itself must have been added
        // at no cost.
        tower.Blocks.List[0].BlockData.cost += 40;
        game.Get<GeneralCoinsService>().Add(120);
        game.Get<ResourceSpawnService>().AddCost(15);
        game.Get<InLevelCoinsService>().AddCoinsInCurrentAttempt(500, isConversion: false);
        game.WinLevel();
        game.Play(2);
        // Read after the win and two more seconds, because the win may add coins to the 500. With
        // exactly 500 the total would be 500 + 120 + 40 + 15 = 675.
        var attempt = game.Get<InLevelCoinsService>().CoinsInCurrentAttempt;

        TakeRewards(game);
        game.PlayUntil("enters ZorvelPreLevelState", 20);
        game.Play(3);

        Assert.Contains($"Conversion coins {attempt + 120 + 40 + 15}", game.Events);
        // The wallet holds what the backpack grants and nothing else: neither the 120 from before
        // nor the converted coins.
        Assert.Equal(game.Get<BackpackService>().GetCapacity(next: false), game.Get<GeneralCoinsService>().Amount);
        Assert.Empty(game.Level.Tower.Blocks.List);
    }

    [Fact]
    public void Level_after_level_through_all_worlds_leaves_nothing_behind_and_no_warning()
    {
        using var game = new PlayedGame();
        game.PlayUntil("enters ZorvelGameLoopState");
        var sequence = game.Get<LevelSequenceService>().Current();
        var levels = sequence.LevelClassicCount;
        var counts = new List<(int Nodes, int Assets, int Waits, int Tweens)>();
        // Six rounds more than there are levels, so that the start of the sequence is played
        // twice. With 10 levels there are 16 counts, and those at 2 to 5 must equal those at 12 to
        // 15.
        for (var level = 1; level <= levels + 6; level++)
        {
            game.Play(2);
            game.WinLevel();
            game.GoHome();
            game.Play(3);
            var (world, nodes) = (game.World, game.World.Scenes.AllNodes(includeInactive: true).ToList());
            counts.Add((nodes.Count(static node => !PlayedGame.IsPooled(node)), world.Assets.Count, world.Waits.Count, world.Tweens.Count));
            // Objects resting in a pool must be switched off. Children of a pooled node may stay
            // active, so the check is made at the topmost pooled node.
            Assert.DoesNotContain(nodes, static node => node.ActiveSelf && PlayedGame.IsPooled(node) && !PlayedGame.IsPooled(node.Parent!));
            // The level just won and the one after it: these two may keep their lands in memory,
            // and any other land found there was not released.
            var needed = Enumerable.Range(level, 2).SelectMany(index => sequence.GetClassicLevel(index).LevelConfig.CollectAssetReferences()).ToList();
            Assert.All(game.LandsInMemory, land => Assert.Contains(needed, asset => asset.Address.Contains($"/{land}/")));
            game.Arm(WeaponType.Saw, WeaponType.FlameThrower, WeaponType.MachineGun);
            game.StartBattle();
        }

        // The levels begin anew after the last; by the third home screen all that stays has come.
        Assert.Equal(counts[2..6], counts[(levels + 2)..]);
        Assert.Empty(game.Complaints);
    }

    private static void TakeRewards(PlayedGame game)
    {
        game.PlayUntil("GameRewardsPanel shown");
        game.Play(4);
        game.Panel<GameRewardsPanel>().ClaimButton.Click();
        game.PlayUntil("ConversionPanel shown");
        game.Panel<ConversionPanel>().ClaimButton.Click();
    }

    private sealed class BrokenPopup : IPreLevelPopup
    {
        public PopupStep Step => PopupStep.Fuel;

        /// <summary>
        /// Throws at the call itself instead of returning a failed task, so the caller must guard
        /// the call as well as the waiting.
        /// </summary>
        public Task TryShow() => throw new InvalidOperationException("This offer is broken.");
    }

    private sealed class PatientPopup : IPreLevelPopup
    {
        public PopupStep Step => PopupStep.Fuel;

        public TaskCompletionSource Closing { get; private set; } = new();

        /// <summary>
        /// Each showing gets a fresh source, so closing an earlier popup cannot close a later one.
        /// </summary>
        public Task TryShow() => (Closing = new()).Task;
    }
}
