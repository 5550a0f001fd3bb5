using System.Numerics;
using Zorvel.Config;
using Zorvel.Config.Overrides;
using Zorvel.Content.Tests.Modes;
using Zorvel.Data;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Towers;
using Zorvel.Modes.Classic;
using Zorvel.Services.Energy;
using Zorvel.Ui.PreLevel;
using Zorvel.Ui.Tutorials;

namespace Zorvel.Content.Tests.Lessons;

public sealed class FirstLevelLessonTests
{
    private const string Welcome = "Welcome, Welcome2, Welcome3";

    private static readonly string[] Purchases = ["isBuyBlockClicked", "isUpgradeEnergyClicked", "isBuyWeaponClicked"];

    [Theory]
    [InlineData(true, 18, $"{Welcome}, BuyBlock, [Add block], UpgradeEnergy, [Upgrade energy], WeaponBuy, [Buy Saw]", 0)]
    [InlineData(true, 32, $"{Welcome}, BuyBlock, [Add block], UpgradeEnergy, [Upgrade energy], WeaponBuy, [Buy Saw]", 0)]
    [InlineData(true, 9, $"{Welcome}, BuyBlock, [Add block]", 3)]
    [InlineData(true, 3, Welcome, 3)]
    [InlineData(false, 18, "[Add block], [Upgrade energy], [Buy Saw]", 0)]
    public void After_his_first_attempt_he_is_led_to_what_he_can_afford(bool narrator, int coins, string heard, int coinsLeft)
    {
        using var pupil = new Pupil(["isWelcomeTutorialPassed", .. Purchases]);
        pupil.Game.PlayUntil("enters ZorvelGameLoopState");
        pupil.Game.World.Storage.Set(PrefsKey.NARRATIVE_TUTORIAL_ENABLED, narrator ? PrefsList.True : PrefsList.False);
        pupil.Game.Get<IConfigService>().EnergyConfig.Levels = [new() { Level = 1, Cost = 4 }, new() { Level = 2, Cost = 14 }, new() { Level = 3, Cost = 18 }];
        pupil.Lose(coins);

        pupil.FollowAll();

        Assert.Equal((heard, coinsLeft), (pupil.Heard, pupil.Coins.Amount));
        Assert.True(pupil.Tutorials.IsWelcomeTutorialPassed);
        pupil.AssertFree();
    }

    [Theory]
    [InlineData(47)]
    [InlineData(57)]
    [InlineData(75)]
    public void The_energy_lesson_leaves_enough_for_the_first_weapon(int coins)
    {
        using var pupil = new Pupil(Purchases);
        pupil.Game.PlayUntil("enters ZorvelGameLoopState");
        pupil.Lose(coins);

        pupil.FollowAll();

        Assert.EndsWith("[Buy Saw]", pupil.Heard);
    }

    [Fact]
    public void A_tap_beside_the_target_hurries_the_narrator_then_sends_her_away_and_never_reaches_a_button()
    {
        using var pupil = new Pupil(Purchases);
        pupil.Game.PlayUntil("enters ZorvelGameLoopState");
        pupil.Level.Player.ForceKill();
        pupil.Game.PlayUntil("says BuyBlock");
        pupil.Game.Play(0.3f);
        var speech = pupil.Game.Panel<NarrativeTutorialItem>();
        var start = pupil.Game.Panel<TutorialUIPanel>().Rect.FromWorld(pupil.Hand.Find("Start").Position);

        Assert.True(speech.IsTyping);
        TapStart();
        Assert.Equal((false, true, "BuyBlock"), (speech.IsTyping, speech.TapToContinue.IsActive, pupil.Heard));
        TapStart();
        Assert.Equal("BuyBlock, [Add block]", pupil.Heard);
        TapStart();
        Assert.True(pupil.IsTaught);
        Assert.IsType<ZorvelPreLevelState>(pupil.Game.Get<ZorvelStateMachine>().ActiveState);

        void TapStart()
        {
            pupil.Hand.Tap(540 + start.X, 960 - start.Y);
            pupil.Game.Play(0.3f);
        }
    }

    [Theory]
    [InlineData(0, true, "BuyBlock, UpgradeEnergy, [Upgrade energy]")]
    [InlineData(0, false, "BuyBlock, UpgradeEnergy, [Upgrade energy]")]
    [InlineData(2, true, "BuyBlock, [Add block], UpgradeEnergy, WeaponBuy, [Buy Saw]")]
    [InlineData(2, false, "BuyBlock, [Add block], UpgradeEnergy, WeaponBuy, [Buy Saw]")]
    [InlineData(4, true, "BuyBlock, [Add block], UpgradeEnergy, [Upgrade energy], WeaponBuy")]
    [InlineData(4, false, "BuyBlock, [Add block], UpgradeEnergy, [Upgrade energy], WeaponBuy")]
    public void A_lesson_that_is_closed_or_loses_its_coins_lets_him_go_and_the_next_visit_goes_on_after_it(int taps, bool byCross, string heard)
    {
        using var pupil = new Pupil(Purchases);
        pupil.LoseFirstAttempt(18);
        for (var i = 0; i < taps; i++)
            pupil.Follow();
        pupil.Game.Play(2);

        if (byCross)
            pupil.Hand.Tap("Leave lesson");
        else
            pupil.Coins.Spend(pupil.Coins.Amount);

        pupil.AssertFree();
        pupil.Lose(10);
        pupil.FollowAll();
        Assert.Equal(heard, pupil.Heard);
    }

    [Fact]
    public void A_lesson_waits_until_he_has_closed_the_map_that_he_opened_before_it()
    {
        using var pupil = new Pupil(["isBuyBlockClicked"]);
        pupil.Game.PlayUntil("enters ZorvelGameLoopState");
        pupil.Level.Player.ForceKill();
        pupil.Game.PlayUntil("ZorvelPreLevelPanel shown");
        pupil.Coins.Add(18);
        pupil.Game.Play(0.2f);
        pupil.Hand.Tap("Map");
        pupil.Game.Play(5);
        Assert.False(pupil.IsTaught);

        pupil.Hand.Tap("Close");
        pupil.FollowAll();

        Assert.Equal("BuyBlock, [Add block]", pupil.Heard);
    }

    [Theory]
    [InlineData("follows", "EvoWeapon, [Upgrade weapon]", 1)]
    [InlineData("closes it", "EvoWeapon", 0)]
    [InlineData("loses his coins", "EvoWeapon", 0)]
    public void The_evolution_is_taught_once_when_the_last_stage_has_left_its_price(string player, string heard, int level)
    {
        using var pupil = new Pupil(["isWeaponEvoUpgradeClicked"]);
        pupil.LoseFirstAttempt(500);
        pupil.Game.Arm(WeaponType.Saw);
        BlockCustomizationPanel.Of(pupil.Level.Tower.Blocks.List[0])!.Refresh();
        pupil.Game.Play(1);

        pupil.Hand.Hold("Upgrade weapon", 2);
        var weapon = pupil.Level.Tower.Blocks.List[0].BlockData.weaponData!;
        Assert.Equal(0, weapon.level);
        if (player == "closes it")
            pupil.Hand.Tap("Leave lesson");
        else if (player == "loses his coins")
            pupil.Coins.Spend(pupil.Coins.Amount);
        pupil.FollowAll();

        Assert.Equal((heard, level, true), (pupil.Heard, weapon.level, pupil.Tutorials.IsWeaponEvoUpgradeClicked));
        if (level == 0)
            pupil.AssertFree();
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_fourth_block_brings_the_narrator_who_leaves_at_a_drag_or_a_tap_and_the_hand_stays_until_a_drag(bool drags)
    {
        using var pupil = new Pupil(["isBlockWasDragged"]);
        pupil.LoseFirstAttempt(500);
        for (var blocks = 0; blocks < 4; blocks++)
        {
            Assert.False(pupil.IsTaught);
            pupil.Hand.Tap("Add block");
            pupil.Game.Play(2.5f);
        }
        var tower = pupil.Level.Tower;
        var third = tower.Blocks.List[2];
        Assert.NotNull(pupil.Hand.WhyNot("Buy Saw"));

        if (drags)
            pupil.Hand.Drag(OnScreen(third), OnScreen(tower.Blocks.List[0]));
        else
            pupil.Follow();
        pupil.Game.Play(1);
        pupil.Hand.Tap("Add block");
        pupil.Game.Play(2);

        Assert.Equal(("BlocksDrag", drags ? 0 : 2, !drags), (pupil.Heard, tower.Blocks.List.IndexOf(third), pupil.Hand.Find("Carry").IsActive));
        Assert.Null(tower.Get<SortingGroup>());
        Assert.Null(pupil.Hand.WhyNot("Buy Saw"));
        pupil.AssertFree();

        Vector2 OnScreen(Block block) => pupil.Game.World.Cameras.Main!.WorldToScreen(block.Bounds.Center);
    }

    [Theory]
    [InlineData("follows", "EnemyTower, Shotgun")]
    [InlineData("falls", "EnemyTower, Shotgun")]
    [InlineData("fells the nest", "")]
    public void However_the_lesson_of_the_nest_ends_enemies_come_and_the_hero_shoots_again(string player, string heard)
    {
        using var pupil = new Pupil(["isEnemyTowerPassed"]);
        var game = pupil.Game;
        game.PlayUntil("enters ZorvelGameLoopState");
        ComeNearTheNest(game);
        if (player == "falls")
        {
            pupil.Lose(0);
            pupil.Hand.Tap("Start");
            game.Play(1);
            ComeNearTheNest(game);
        }

        if (player == "fells the nest")
            game.Get<EnemiesController>().CurrentTower.ForceKill();
        else
            game.PlayUntil("says EnemyTower", 20);
        game.Play(1);
        Assert.Equal(heard == "" ? 1 : 0, game.World.Clock.Scale);
        pupil.FollowAll();

        Assert.Equal((heard, 1), (pupil.Heard, game.World.Clock.Scale));
        var enemies = game.Get<EnemiesController>();
        enemies.KillAllEnemies();
        var hasCome = game.World.Waits.Until(() => enemies.EnemiesList.Count > 0);
        var isHit = game.World.Waits.Until(() => enemies.GetAllEnemiesList().Any(enemy => enemy.HealthComponent.Health.Value < enemy.HealthComponent.CurrentFullHealth.Value));
        game.Play(6);
        Assert.True(hasCome.IsCompleted && isHit.IsCompleted);
    }

    [Theory]
    [InlineData(700, 800, 1)]
    [InlineData(125, 1770, 2)]
    public void The_lesson_on_aiming_ends_with_a_press_that_aims_or_with_any_once_all_is_said_and_none_buys_a_booster(float x, float y, int presses)
    {
        using var pupil = new Pupil(["isEnemyTowerPassed"]);
        var game = pupil.Game;
        game.PlayUntil("enters ZorvelGameLoopState");
        ComeNearTheNest(game);
        game.PlayUntil("says EnemyTower", 20);
        game.Get<ResourceSpawnService>().AddResource(50);
        game.Play(2);
        pupil.Hand.Tap("Go on");
        game.Play(0.1f);

        pupil.Hand.Tap(700, 800);
        game.Play(0.5f);
        Assert.False(pupil.Hand.CanTap("pause"));
        pupil.Hand.Key(Keys.Escape);
        for (var i = 0; i < presses; i++)
        {
            Assert.True(pupil.IsTaught);
            Assert.EndsWith("Shotgun", pupil.Heard);
            pupil.Hand.Tap(x, y);
        }

        Assert.False(pupil.IsTaught);
        pupil.Hand.Tap(125, 1770);
        game.Play(0.5f);
        Assert.True(pupil.Hand.CanTap("pause"));
        Assert.DoesNotContain(game.Events, static line => line.StartsWith("Booster activated"));
    }

    private static void ComeNearTheNest(PlayedGame game)
    {
        var progress = game.Get<LevelProgressService>();
        progress.AddPassedDistance(progress.GetStageDistance() + 1);
        // The last one may come just before the road falls quiet.
        game.Play(0.2f);
        game.Get<EnemiesController>().KillAllEnemies();
    }
}
