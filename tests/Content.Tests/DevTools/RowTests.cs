/*
 * Works the debug menu row by row through Tester and checks the effect in the services, the
 * storage or the scene rather than in the menu itself. xUnit makes a new instance for each test,
 * so each has its own game at level 5. Within a test the steps share that game and often build on
 * one another, so their order matters. Dispose adds a last check to each test: the game must have
 * collected no errors.
 */
using System.Numerics;
using System.Text.RegularExpressions;
using Zorvel.Config.Overrides;
using Zorvel.Data;
using Zorvel.DevTools;
using Zorvel.Framework.Vexo;
using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Towers;
using Zorvel.Gameplay.Weapons;
using Zorvel.Meta.Quests;
using Zorvel.Modes.Boss;
using Zorvel.Progress;
using Zorvel.Progress.Server;
using Zorvel.Services;
using Zorvel.Services.Currencies;
using Zorvel.Services.Energy;
using Zorvel.Services.Levels;
using Zorvel.Ui.Panels;
using static Zorvel.DevTools.DebugPageType;

namespace Zorvel.Content.Tests.DevTools;

/// <summary>The small rows, page by page: each reaches what its caption says.</summary>
public sealed class RowTests : IDisposable
{
    private readonly Tester _tester = new();

    private World World => _tester.World;

    /// <summary>
    /// Runs after each test, so a test that never mentions errors still fails when one was
    /// collected. The check comes before the game is disposed of, while its list can still be read.
    /// </summary>
    public void Dispose()
    {
        Assert.Empty(_tester.Errors);
        _tester.Dispose();
    }

    [Fact]
    public void Build_copies_ids_changes_the_language_and_opens_the_other_screens()
    {
        _tester.Work(Build, "Copy", "Device ID");
        Assert.Equal(World.Storage.GetText(DeviceIdService.Key), World.Device.Clipboard);
        _tester.Work(Build, "Copy", "Player ID");
        Assert.Equal(_tester.Get<ISessionService>().Session!.UserId, World.Device.Clipboard);
        _tester.Work(Build, "Send", "IDs to chat");
        Assert.StartsWith("Nothing is sent", _tester.Read(Build, "Chat"));

        World.Storage.Set(PrefsKey.FUEL_ENABLED, PrefsList.False);
        _tester.Work(Build, "Overrides", "Copy all");
        // The override is deleted between copying and pasting, so the value found afterwards has
        // come back by way of the paste.
        World.Storage.Delete(PrefsKey.FUEL_ENABLED);
        _tester.Work(Build, "Overrides", "Paste");
        Assert.Equal(PrefsList.False, World.Storage.GetText(PrefsKey.FUEL_ENABLED));

        // Three presses show, hide and show the display again; the third proves that it can return
        // after being removed.
        foreach (var isShown in new[] { true, false, true })
        {
            _tester.Work(Build, "FPS", "Switch");
            Assert.Equal(isShown, World.Scenes.Find<FpsStats>() != null);
        }

        _tester.Work(Build, "Language", "Choice");
        _tester.Game.Play(0.5f);
        // Hand.Tap needs the entry in view, so the list is moved to a quarter of its height from
        // the bottom. The play before and after lets the list open and then settle.
        _tester.Hand.Find("30. Russian").GetInParents<ScrollView>()!.NormalizedPosition = new(0, 0.25f);
        _tester.Game.Play(0.5f);
        _tester.Hand.Tap("30. Russian");
        Assert.Equal(VexoKitLanguage.Russian, VexoKit.getCurrentLanguage());

        _tester.Work(Build, "", "Configuration");
        _tester.Game.Play(1);
        _tester.Hand.Tap("START");
        _tester.Game.Play(1);
        _tester.Work(Build, "", "Publisher's kit");
        Assert.Contains("InfoCard shows Publisher", _tester.Game.Events);
    }

    [Fact]
    public void Features_bring_about_what_is_hard_to_reach()
    {
        // The tuple fetches the services once; the steps below then read their current values
        // after each press.
        var (letters, hero, progress) = (_tester.Get<LocalLetterService>(), _tester.Get<IHeroProgress>(), _tester.Get<GeneralProgressService>());
        _tester.Work(Features, "Letters", "New version");
        Assert.True(letters.HasUnclaimedLetters);
        _tester.Work(Features, "Letters", "Clear");
        Assert.Empty(letters.Letters);

        _tester.Work(Features, "Leaderboard", "Write");
        _tester.Work(Features, "Leaderboard", "List");
        _tester.Work(Features, "Leaderboard", "Around me");
        _tester.Game.Play(1);
        // Counts log lines that end in the player's own ID, a colon and one digit from 1 to 9. A
        // line ending in "ID:7" counts, while "ID:0" and "ID:12" do not.
        Assert.Equal(2, _tester.Game.Log.Count(line => Regex.IsMatch(line.Text, $"{_tester.Get<AccountTools>().PlayerId}:[1-9]$")));

        (hero.BackpackLevel, hero.BackpackGoldCount) = (3, 40);
        // Level and gold were moved to 3 and 40 just before, so that the reset has something to
        // undo.
        _tester.Work(Features, "Backpack", "Back to level 1");
        Assert.Equal((1, 0), (hero.BackpackLevel, (int)hero.BackpackGoldCount));

        Assert.False(World.Scenes.Find<DailyQuestPanel>()!.CanClaim);
        _tester.Work(Features, "Daily quest", "Fulfil");
        Assert.True(World.Scenes.Find<DailyQuestPanel>()!.CanClaim);

        _tester.Game.StartBattle();
        _tester.Game.Play(1);
        _tester.Work(Features, "Bubbles", "Raise a bomb");
        _tester.Game.Play(2);
        Assert.Contains(_tester.Game.Events, static line => Regex.IsMatch(line, "Bomb.* appeared"));

        // The letters were emptied and checked near the start of this test, so an unclaimed one
        // here has come since then. The expected 4 equals the level index that Tester sets.
        _tester.Work(Features, "Letters", "Migration");
        Assert.Equal((4, true), (progress.BossLevelGlobalIndex, letters.HasUnclaimedLetters));

        _tester.Work(Features, "Connection", "Show as bad");
        _tester.Game.Play(1);
        Assert.True(_tester.Game.Panel<BadConnectionPanel>().IsShown);
    }

    [Fact]
    public void Gameplay_switches_the_gun_and_shakes_the_camera()
    {
        // IsChanged tells whether a switch has left its starting position. The three gun settings
        // start switched on, so they are negated, while multi-touch starts off. That lets one
        // check, from false to true, serve for all the rows.
        var (gun, shakes) = (_tester.Get<PlayerDebug>(), _tester.Get<ShakeCameraService>());
        (string Row, Func<bool> IsChanged)[] switches =
        [
            ("Auto attack", () => !gun.AutoAttackEnabled), ("Manual attack", () => !gun.ManualAttackEnabled), ("Shotgun", () => !gun.ShotgunEnabled),
            ("Multi-touch", () => World.Input.MultiTouch),
        ];
        foreach (var (row, isChanged) in switches)
        {
            var before = isChanged();
            _tester.Work(DebugPageType.Gameplay, row, "Switch");
            // The row's name is part of the compared tuple only so that a failure says which
            // switch it was.
            Assert.Equal((row, false, true), (row, before, isChanged()));
        }

        foreach (var shake in new[] { "Grenade", "Boss", "Death", "Nest", "Bomb" })
        {
            _tester.Work(DebugPageType.Gameplay, "Shake", shake);
            _tester.Game.Play(0.1f);
            Assert.NotEqual(Vector2.Zero, shakes.Camera!.LocalPosition);
            // Ends this shake before the next one starts, so that a camera still moving from the
            // last is not taken for the effect of the next.
            shakes.ResetTween();
        }
    }

    [Fact]
    public void Resets_empty_what_they_name()
    {
        var (resources, energy, common) = (_tester.Get<AddResourcesAction>(), _tester.Get<ResourceSpawnService>(), _tester.Get<ICommonProgress>());
        var shop = _tester.Get<IShopProgress>().Model;
        // The order matters: the expected list below follows it. Gears stand last because the
        // reset must leave them alone, so five balances fall from 9 to 0 and the sixth stays at 9.
        CurrencyType[] types = [CurrencyType.Coins, CurrencyType.HardCurrency, CurrencyType.Evolution, CurrencyType.Dust, CurrencyType.BossKey, CurrencyType.Gears];
        Array.ForEach(types, type => resources.Set(type, 9));
        // From here to the arming of the saw, each value is moved away from its reset state, as a
        // reset of something already empty would prove nothing.
        energy.UpgradeSpeed();
        common.SetProfileLevel(4);
        shop.FreeRewardedData.Data.Add(new());
        shop.FreeRollData.FreeRollsData.Add(new());
        _tester.Game.Arm(WeaponType.Saw);

        foreach (var reset in new[] { "Currencies", "Energy level", "Profile level" })
            _tester.Work(Giveout, "Reset", reset);
        _tester.Work(DebugPageType.Shop, "Free takes", "Reset wares");
        _tester.Work(DebugPageType.Shop, "Free takes", "Reset rolls");
        _tester.Work(DebugPageType.Shop, "Tickets offer", "Ends in 5 s");
        _tester.Hand.Key('q');

        Assert.Equal([0, 0, 0, 0, 0, 9], types.Select(resources.GetCurrentValue));
        Assert.Equal((1, 1), (energy.ResourceRefillLevel, common.GetProfileLevel()));
        Assert.Equal((0, 0), (shop.FreeRewardedData.Data.Count, shop.FreeRollData.FreeRollsData.Count));
        // The offer was set to end in 5 seconds, but the game's clock may run on between the click
        // and this check, hence the range from 4 to 5.
        Assert.InRange((shop.NoAdsTicketsOfferData.timeToRefresh - World.Clock.Now).TotalSeconds, 4, 5);
        Assert.Empty(_tester.Get<IBlocksInteractionSystem>().BlocksProgressHandler.List);
    }

    [Fact]
    public void The_hero_gets_a_piece_of_each_kind_and_rarity_and_enemies_the_health_of_the_slider()
    {
        var stuff = _tester.Get<IHeroProgress>().Model.Stuff;
        var owned = stuff.Count;

        // The count taken before this press lets Skip(owned) separate the new pieces from the old
        // ones, which relies on new pieces being added at the end of the list.
        _tester.Work(Hero, "Equipment", "One of each");
        // Tester clicks a control at its centre, so this sets the slider to its middle value. It
        // is done before the battle so that the enemies that come are made with it.
        _tester.Work(DebugPageType.Level, "Enemy health", "Slider");
        _tester.Game.StartBattle();
        _tester.Game.Play(4);

        var given = stuff.Skip(owned).Select(static piece => (piece.stuffType, piece.rarityIndex)).ToList();
        // Four pieces must have the lowest rarity index, and no pair of kind and rarity may occur
        // twice: the distinct count has to equal the full count.
        Assert.Equal((4, given.Count), (given.Count(static piece => piece.rarityIndex == 0), given.Distinct().Count()));
        var enemy = World.Scenes.Find<SimpleEnemy>(includeInactive: false)!;
        // Full health depends on the enemy's type, so it is divided by that type's coefficient to
        // get back to the slider's 5000. The tolerance of 50 allows for a click that misses the
        // exact middle.
        Assert.Equal(5000, enemy.HealthComponent.CurrentFullHealth.Value / _tester.Get<IEnemyConfigService>().GetEnemyCoef(enemy.EnemyConfig.EnemyType), 50f);
    }

    [Fact]
    public void Debug_levels_go_round_the_worlds()
    {
        var levels = _tester.Get<LevelSequenceService>();
        Assert.Equal(["city", "city", "city", "farm"], Worlds());

        _tester.Work(Build, "Debug levels", "Switch");

        Assert.Equal(["city", "farm", "forest", "beach"], Worlds());

        // Asks for the current sequence on each call, so the second call sees the list that the
        // switch has chosen.
        IEnumerable<string> Worlds() => levels.Current().LevelContainer.Take(4).Select(static level => level.LevelConfig.World.Name);
    }

    [Fact]
    public void The_next_boss_pays_for_this_one_and_for_himself()
    {
        var progress = _tester.Get<GeneralProgressService>();
        // Has to be set before going to the boss, so that the boss mode opens at this index. The
        // number shown is one higher, 5, and becomes 6 after "Next".
        progress.BossLevelIndex = 4;
        _tester.GoToBoss();
        // Taken before the press, because the pay is checked as the difference to this amount.
        var gears = _tester.Get<GearsCurrencyService>().Amount;
        var pay = _tester.Get<IZorvelBossRewardsService>().GetBossReward(4, 5)!.CurrencyRewards.Where(static reward => reward.CurrencyType == CurrencyType.Gears).Sum(static reward => reward.Count);

        _tester.Work(DebugPageType.Level, "Level", "Next");
        _tester.Game.Play(3);

        // Guards the next check: with a pay of 0 it would hold even if nothing had been paid.
        Assert.NotEqual(0, pay);
        Assert.Equal((6, gears + pay), (progress.BossLevelShowNumber, _tester.Get<GearsCurrencyService>().Amount));
        Assert.IsType<ZorvelBossPreLevelState>(_tester.State);
    }
}
