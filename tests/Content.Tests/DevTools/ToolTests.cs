/*
 * Tests the larger debug tools: balances, slots and weapons, towers, forced passes, level jumps,
 * offers, enemy sliders and the battle summary. Most tests press the menu through Tester, some
 * call the tool's service directly, and the results are read from progress, storage or the game's
 * events. Each test gets a fresh game at level 5, and Dispose fails it if that game collected
 * errors. Expected sums are worked out before the action, because they start from the balance at
 * that moment.
 */
using Newtonsoft.Json.Linq;
using Zorvel.Data;
using Zorvel.DevTools;
using Zorvel.Framework.Builds;
using Zorvel.Framework.Extensions;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Equipment;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Rewards;
using Zorvel.Gameplay.Towers;
using Zorvel.Gameplay.Weapons;
using Zorvel.Modes.Boss;
using Zorvel.Modes.Classic;
using Zorvel.Offers.EvolutionPack;
using Zorvel.Progress;
using Zorvel.Services;
using Zorvel.Services.Currencies;
using Zorvel.Services.Levels;
using Zorvel.Shop.Portals;
using Zorvel.Ui.PreLevel;
using static Zorvel.DevTools.DebugPageType;

namespace Zorvel.Content.Tests.DevTools;

public sealed class ToolTests : IDisposable
{
    /// <summary>
    /// The setting is stored by the prepare callback, so it belongs to the world from which each
    /// test's game is started.
    /// </summary>
    private readonly Tester _tester = new(static world => world.Storage.Set(DebugConst.BATTLE_SUMMARY_KEY, "true"));

    private GeneralProgressService Progress => _tester.Get<GeneralProgressService>();

    /// <summary>
    /// Asks for the service on each read instead of keeping the list, so a read after a change of
    /// mode does not use a list fetched before it.
    /// </summary>
    private List<BlockData> SavedBlocks => _tester.Get<IBlocksInteractionSystem>().BlocksProgressHandler.List;

    public void Dispose()
    {
        Assert.Empty(_tester.Errors);
        _tester.Dispose();
    }

    [Fact]
    public void Each_balance_is_set_stepped_and_cleared_and_a_step_below_zero_changes_nothing()
    {
        (string Row, CurrencyType Type, int Step)[] rows =
        [
            ("Coins", CurrencyType.Coins, 1000), ("Dust", CurrencyType.Dust, 1000),
            ("Gems", CurrencyType.HardCurrency, 100), ("Gears", CurrencyType.Gears, 100), ("Energy", CurrencyType.Energy, 10),
            ("Designs", CurrencyType.PlayerStuff, 100), ("Details", CurrencyType.GunDetails, 100), ("Boss keys", CurrencyType.BossKey, 1),
            ("Evolution", CurrencyType.Evolution, 10), ("Fuel", CurrencyType.Fuel, 1), ("Tickets", CurrencyType.AdsTickets, 1),
        ];
        foreach (var (row, type, step) in rows)
        {
            // Half a step is typed first, so that taking off a whole step would go below zero and
            // must leave the balance alone. For coins that gives 500, still 500, then 1500, then
            // 0. For a step of 1 the half is 0 by integer division, giving 0, 0, 1, 0.
            _tester.Type(Giveout, row, $"{step / 2}");
            // The caption is built with NumbersConverter because the button is found by its exact
            // name, and large steps may be written in short form.
            _tester.Work(Giveout, row, $"-{NumbersConverter.Convert(step)}");
            var blocked = Value(type);
            _tester.Work(Giveout, row, $"+{NumbersConverter.Convert(step)}");
            var added = Value(type);
            _tester.Work(Giveout, row, "to 0");

            Assert.Equal((row, step / 2, step / 2 + step, 0), (row, blocked, added, Value(type)));
        }

        _tester.Type(Giveout, "Experience", "7");
        Assert.Equal(7, Value(CurrencyType.Exp));
        _tester.Work(Giveout, "Experience", "to 0");
        Assert.Equal(0, Value(CurrencyType.Exp));

        int Value(CurrencyType type) => (int)_tester.Get<AddResourcesAction>().GetCurrentValue(type);
    }

    [Fact]
    public void Slots_and_weapons_are_raised_without_paying()
    {
        var (slots, leveling) = (_tester.Get<SlotService>(), _tester.Get<WeaponLevelingService>());

        _tester.Work(Hero, "Weapon slot", "-1");
        _tester.Type(Hero, "Booster slot", "7");
        _tester.Work(Hero, "TopClothes slot", "Max");
        _tester.Work(DebugPageType.Weapon, "Saw", "+1");
        _tester.Work(DebugPageType.Weapon, "Laser", "Max");

        Assert.Equal((1, 7), (slots.GetLevel(PlayerStuffType.Weapon), slots.GetLevel(PlayerStuffType.Booster)));
        Assert.True(slots.IsAtMaxLevel(PlayerStuffType.TopClothes));
        Assert.Equal((2, true), (leveling.GetGlobalWeaponLevel(WeaponType.Saw), leveling.IsMaxLevel(WeaponType.Laser)));
    }

    [Fact]
    public void Towers_are_built_in_the_mode_that_runs_and_never_above_six_blocks()
    {
        // This saw belongs to the classic mode. It must not turn up among the boss mode's blocks,
        // which are checked below.
        _tester.Work(DebugPageType.Tower, "Saw", "On a new block");
        _tester.GoToBoss();

        _tester.Work(DebugPageType.Tower, "Rocket", "Six at their best");
        // With six blocks standing, a seventh must be refused: the check below still finds six
        // rockets at level 4 and stage 6, and no saw.
        _tester.Work(DebugPageType.Tower, "Saw", "On a new block");
        Assert.Equal(Enumerable.Repeat((WeaponType.Rocket, 4, 6), 6), SavedBlocks.Select(static block => block.weaponData!).Select(static weapon => (weapon.weaponType, weapon.level, weapon.stage)));

        _tester.Work(DebugPageType.Tower, "Tower", "Reroll");
        // After a reroll a single block without a weapon is left, both in the saved list and in
        // the tower that stands in the level.
        Assert.Null(Assert.Single(SavedBlocks).weaponData);
        Assert.Single(_tester.Get<IZorvelRuntimeService>().Level.Tower.Blocks.List);
    }

    [Fact]
    public void Blocks_that_were_armed_during_the_roulette_offer_no_weapons_after_it()
    {
        _tester.Work(DebugPageType.Tower, "Rocket", "Six at their best");
        _tester.Close();
        // The blocks were armed while the roulette was still running, so the test waits for its
        // end, the moment at which weapon offers could appear.
        _tester.Game.PlayUntil("WeaponRoulettePanel hidden");

        Assert.All(_tester.Get<IZorvelRuntimeService>().Level.Tower.Blocks.List, static block => Assert.False(BlockCustomizationPanel.Of(block)!.BuyWeaponPanel.IsShown));
    }

    [Fact]
    public void A_far_jump_saves_what_it_pays_a_few_times_for_each_level()
    {
        const int Levels = 100;
        // Clears what was recorded while the game started, so that only the saves made by the jump
        // are counted.
        _tester.Game.Events.Clear();

        _tester.Get<LevelJump>().To(Progress.LevelShowNumber + Levels);

        // For 100 levels at most 2500 saves are allowed. The lower bound of 1 makes sure that the
        // jump saves at all, and that the event is still recorded in the form looked for here.
        Assert.InRange(_tester.Game.Events.Count(static line => line.EndsWith("saved")), 1, 25 * Levels);
    }

    [Fact]
    public void A_block_is_added_in_a_battle_after_another_has_died()
    {
        _tester.Game.Arm(WeaponType.Saw, WeaponType.Saw);
        _tester.Game.StartBattle();
        _tester.Game.Play(2);
        // This is the tower's own list, not a snapshot: the same variable is read again at the end
        // and must then show the saw that is left and the new laser.
        var standing = _tester.Get<IZorvelRuntimeService>().Level.Tower.Blocks.List;
        standing[0].ForceKill();
        _tester.Game.Play(2);

        _tester.Work(DebugPageType.Tower, "Laser", "On a new block");
        _tester.Game.Play(3);

        Assert.Equal([WeaponType.Saw, WeaponType.Laser], standing.Select(static block => block.CurrentWeapon!.WeaponType));
        // The saved list still holds the block that died in battle, so two saws and one laser make
        // three, while only two are standing.
        Assert.Equal(3, SavedBlocks.Count);
    }

    [Fact]
    public void A_forced_pass_fells_every_nest_once_and_pays_like_a_played_win()
    {
        // A second game at the same level is won by real play, with a strong tower, and serves as
        // the measure of what a win pays.
        using var player = new Tester();
        player.Get<TowerTools>().AddMaxTower(WeaponType.MachineGun);
        player.Game.StartBattle();
        player.Game.PlayUntil($"enters {nameof(ZorvelTotalWinState)}", 300);
        player.Game.GoHome();
        // Counted before the pass, while all the nests are still there.
        var stages = _tester.Get<IZorvelRuntimeService>().Level.EnemyTowers.Count;

        // The pass is started twice, once through the handler without waiting for it and once by
        // key, to show that two overlapping passes still count as one.
        _tester.Get<ForcePassLevelHandler>().InvokePass().Forget();
        _tester.Hand.Key('f');
        _tester.Game.GoHome();

        // Compares the whole sequence, so a stage that is missing, repeated or out of order fails.
        // With three nests it has to be exactly 1, 2, 3.
        Assert.Equal(Enumerable.Range(1, stages).Select(static stage => $"Stage completed {stage}"), _tester.Game.Events.Where(static line => line.StartsWith("Stage completed")));
        Assert.Equal(6, Progress.LevelShowNumber);
        // Both games began alike, so equal totals afterwards mean that the forced pass paid the
        // same as the played one.
        Assert.Equal(Lasting(player), Lasting(_tester));

        // Dust is left out: it comes of the tower that is given up.
        static (long Gems, long Gears, int Experience, int Pieces) Lasting(Tester tester) => (
            tester.Get<HardCurrencyService>().Amount, tester.Get<GearsCurrencyService>().Amount, tester.Get<ICommonProgress>().GetExpCount(),
            tester.Get<PlayerStuffService>().GetAllStuffInStock().Count);
    }

    [Fact]
    public void A_forced_pass_waits_for_the_boss_and_works_again_after_one_that_came_to_nothing()
    {
        _tester.GoToBoss();
        var level = Progress.BossLevelShowNumber;
        _tester.Hand.Key('f');
        // The hero is killed right after the pass was asked for, so that pass comes to nothing and
        // the boss level must stay the same.
        _tester.Hand.Key('k');
        _tester.Close();
        _tester.Game.GoHome(nameof(ZorvelBossPreLevelState));
        // Leaves time for anything that remains of the first pass, so that a late win would show
        // up in the next check.
        _tester.Game.Play(3);
        Assert.Equal(level, Progress.BossLevelShowNumber);

        // Nothing of the first attempt may block this one: the win has to be reached within the
        // limit of 20.
        _tester.Hand.Key('f');
        _tester.Game.PlayUntil($"enters {nameof(ZorvelBossTotalWinState)}", 20);
    }

    [Fact]
    public void A_jump_from_level_5_to_8_pays_three_levels_and_three_bosses_and_rolls_for_each()
    {
        var (gems, stageRewards) = (_tester.Get<HardCurrencyService>(), _tester.Get<StageRewardsService>());
        var price = _tester.Get<PortalService>().GetTargetLootBoxData(PortalType.Items, LootBoxSizeType.Small)!.PriceData.Price;
        // Each of the three levels adds 1000 gems and spends two boxes. The portal's share is
        // typed below as two and a half prices, which buys two boxes and leaves the rest in the
        // balance. With a price of 100 the share is 250, 200 is spent and 800 is kept for each
        // level, 2400 in all.
        var expected = gems.Amount + Gems(stageRewards.GetRewards(4, 7)) + Gems(stageRewards.GetBossRewards(4, 7)) + 3 * (1000 - 2 * price);
        var completed = 0;
        // Counts completed levels: 5, 6 and 7 make three. It is read again after the step back,
        // which must not add a fourth.
        _tester.Get<LevelCompleteService>().OnLevelCompleted += () => completed++;
        _tester.Type(DebugPageType.Level, "Gems a level", "1000");
        _tester.Type(DebugPageType.Level, "Of these to portal", $"{price * 5 / 2}");

        _tester.Type(DebugPageType.Level, "Level", "8");
        _tester.Work(DebugPageType.Level, "Level", "Go");

        Assert.Equal((8, 7, 7, 3, expected), (Progress.LevelShowNumber, Progress.LevelIndex, Progress.BossLevelIndex, completed, gems.Amount));
        _tester.Game.Play(5);
        _tester.Work(DebugPageType.Level, "Level", "Previous");
        Assert.Equal((7, 3), (Progress.LevelShowNumber, completed));
        // Waits until the earlier level is ready, so that errors from loading it are collected
        // before Dispose looks for them.
        _tester.Game.PlayUntil($"enters {nameof(ZorvelPreLevelState)}");

        static int Gems(RewardData? rewards) => rewards!.CurrencyRewards.Where(static reward => reward.CurrencyType == CurrencyType.HardCurrency).Sum(static reward => reward.Count);
    }

    [Fact]
    public void Offers_are_put_back_to_where_they_come_again()
    {
        var shop = _tester.Get<IShopProgress>().Model;
        // The offers are first marked as used, so that each reset has something to undo.
        shop.GameBoostOfferData.IsBought = shop.StarterPackData.IsBought = shop.NoAdsBaseData.IsBought = shop.DailyOfferData.isBoughtToday = true;
        shop.NoAdsTicketsOfferData.viewedAdsCounter = shop.TicketsOfferData.viewedAdsCounter = 9;
        shop.NoAdsTicketsOfferData.isActivated = true;

        foreach (var offer in new[] { "Game boost", "No ads", "Starter pack" })
            _tester.Work(DebugPageType.Shop, "Reset", offer);
        shop.DailyOfferData.RollbackDate = default;
        // The step must lie between 0 and 4. The 3 is accepted and the 5 that follows is refused,
        // so 3 is expected at the end.
        foreach (var step in new[] { "3", "5" })
        {
            _tester.Type(DebugPageType.Shop, "Daily offer, step 0-4", step);
            _tester.Click(_tester.Hand.Find("Set"));
        }
        _tester.Work(DebugPageType.Shop, "Tickets offer", "Popup now");
        _tester.Game.Play(0.5f);

        Assert.False(shop.GameBoostOfferData.IsBought || shop.StarterPackData.IsBought || shop.NoAdsBaseData.IsBought || shop.DailyOfferData.isBoughtToday);
        // The starter pack must run for 120 hours, or five days, from the present time on the
        // game's clock, give or take six minutes.
        Assert.Equal(120, (shop.StarterPackData.ExpireDate - _tester.World.Clock.Now).TotalHours, 0.1);
        // Only the first of the two ticket counters goes back to 0. The 9 in the other shows that
        // these steps leave that offer alone.
        Assert.Equal((3, 0, 9), (shop.DailyOfferData.CurrentStep, shop.NoAdsTicketsOfferData.viewedAdsCounter, shop.TicketsOfferData.viewedAdsCounter));
        Assert.True(_tester.Get<OfferTools>().IsTicketsPopupDue);
    }

    [Fact]
    public void The_evolution_pack_is_offered_and_ended_also_after_a_visit_to_the_boss()
    {
        _tester.GoToBoss();
        _tester.Work(DebugPageType.Shop, "Evolution pack", "Offer it");
        _tester.Get<IModeSwitch>().EnterMode(GameMode.Classic);
        _tester.Game.Play(5);
        var pack = _tester.Get<EvoPackService>();
        // The pack was asked for while the boss mode ran, and that must not have activated it in
        // the classic mode.
        Assert.False(pack.IsActivated);

        _tester.Work(DebugPageType.Shop, "Evolution pack", "Offer it");
        Assert.True(pack.IsActivated);
        _tester.Work(DebugPageType.Shop, "Evolution pack", "End it");
        // The end is checked only after some play, so the pack need not be gone at the very moment
        // of the press.
        _tester.Game.Play(21);
        Assert.False(pack.IsActivated);
    }

    [Fact]
    public void The_sliders_reach_the_enemies_that_come()
    {
        // All three settings are made before the battle, so that they hold from the first enemy
        // on. The sliders are clicked at their centre, so the speed of 5 expected below is the
        // middle value.
        _tester.Work(DebugPageType.Level, "Fixed spawn delay", "Switch");
        _tester.Work(DebugPageType.Level, "Spawn delay", "Slider");
        _tester.Work(DebugPageType.Level, "Enemy speed", "Slider");
        _tester.Game.StartBattle();

        _tester.Game.Play(6);

        Assert.Equal(5, _tester.Get<EnemyStats>().DebugOverridenSpeedLimit, 0.1f);
        Assert.Equal(3, _tester.Get<LevelProgressService>().CurrentSpawnedEnemies);
    }

    [Fact]
    public void Two_lost_attempts_and_a_won_one_are_summed_up_and_deleted_history_stays_deleted()
    {
        // A strong tower makes sure that enemies die in each attempt, since the summary is checked
        // for kills and for gold. The menu is closed before the keys of the attempts are pressed.
        _tester.Work(DebugPageType.Tower, "Machine Gun", "Six at their best");
        _tester.Close();
        // Each letter is the key that ends one attempt: two are lost by killing the hero and the
        // third is won by a forced pass.
        foreach (var end in "kkf")
            Attempt(end);

        var level = JObject.Parse(_tester.World.Storage.GetText("ClassicSummary"))["LevelsSummary"]!.Last();
        // The summary's LevelIndex holds the shown number, 5, and not the index counted from zero
        // that GeneralProgressService keeps under the same name.
        Assert.Equal((5, true, 3), ((int)level["LevelIndex"]!, (bool)level["IsLevelPassed"]!, level["Attempts"]!.Count()));
        Assert.All(level["Attempts"]!, static attempt => Assert.True(attempt["KilledEnemies"]!.Any() && (float)attempt["GoldReceivedForEnemy"]! > 0));
        // Index 2 is the third attempt, the one that was won; gold for a tower is checked only
        // there.
        Assert.True((float)level["Attempts"]![2]!["GoldReceivedForTower"]! > 0);
        _tester.Type(DebugPageType.ClassicSummary, "Level", "5");
        // The (?s) lets the dot run across line ends, so the pattern reaches from the total, which
        // must not start with 0, to the heading of the third attempt.
        Assert.Matches("(?s)^Is Level Passed: True\nTotal gold for enemies: [1-9].*No: 3\n", _tester.Read(DebugPageType.ClassicSummary, "Summary"));
        _tester.Work(DebugPageType.ClassicSummary, "", "Copy as JSON");
        // Compares the parsed content, so spacing in the copied text makes no difference.
        Assert.True(JToken.DeepEquals(level, JObject.Parse(_tester.World.Device.Clipboard)));

        _tester.Work(DebugPageType.ClassicSummary, "", "Delete history");
        _tester.Close();
        // Another attempt makes the summary be written again. Old entries still held in memory
        // would come back with it, and Single would then fail. The win has moved the game on, so
        // the one entry is for level 6.
        Attempt('k');
        Assert.Equal(6, (int)JObject.Parse(_tester.World.Storage.GetText("ClassicSummary"))["LevelsSummary"]!.Single()["LevelIndex"]!);

        void Attempt(char end)
        {
            _tester.Hand.Key('e');
            // Enters the start state directly instead of tapping through the home screen. The play
            // that follows gives the tower time to kill enemies before the attempt is ended.
            _tester.Get<ZorvelStateMachine>().EnterState<ZorvelStartLevelState>();
            _tester.Game.Play(12);
            _tester.Hand.Key(end);
            _tester.Game.GoHome();
            _tester.Game.Play(3);
        }
    }
}
