using System.Runtime.CompilerServices;
using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Gameplay.Enemies;
using Zorvel.Meta.Events;
using Zorvel.Meta.Profile;
using Zorvel.Modes;
using Zorvel.Modes.Boss;
using Zorvel.Modes.Classic;
using Zorvel.Progress;
using Zorvel.Progress.Local;
using Zorvel.Services;
using Zorvel.Services.Currencies;
using Zorvel.Services.Energy;
using Zorvel.Ui;
using Zorvel.Ui.PreLevel;
using Zorvel.Ui.Roulette;

namespace Zorvel.Content.Tests.Modes;

public sealed class BossFlowTests
{
    private const string BossHome = nameof(ZorvelBossPreLevelState);

    [Fact]
    public void Each_boss_waits_in_his_world_and_the_page_stays_open_after_the_last()
    {
        using var game = BossVisit.Start();
        var worlds = new List<string>();
        game.Get<BossKeysCurrencyService>().Amount = 20;

        foreach (var config in game.Get<ConfigAssets>().Bosses)
        {
            game.EnterBossMode();
            worlds.Add(game.Level.LevelConfig.World.Name);
            Assert.Equal(worlds[^1], Assert.Single(game.LandsInMemory));
            var dress = game.World.Drawings.Find($"worlds/{worlds[^1]}/dress").Parts.SelectMany(static part => part.Sprites).Select(static layer => layer.Sprite).ToList();
            Assert.All(game.Level.Tower.Skin.SpriteRenderers, view => Assert.Contains(view.Sprite, dress));
            var boss = game.CallBoss();
            Assert.Empty(game.Get<BossModeController>().GetAllEnemiesList());
            game.PlayUntil($"{config.Name} attacks", 15);
            game.Play(3);

            Assert.True(game.Get<IBossProgress>().BossReceivedDamage > 0, $"The hero does not hit {config.Name}.");
            Assert.Equal(config.Minion != null, game.Get<BossModeController>().EnemiesList.Count > 0);
            Assert.Same(boss, Assert.Single(game.Get<BossModeController>().GetAllEnemiesList()));
            game.Get<ICommonProgress>().Model.IsEventsPageUnlocked = false;
            boss.ForceKill();
            game.GoHome();
            Assert.False(game.EventsTab().IsLocked);
            game.Play(1);
        }

        Assert.Equal(game.Get<ConfigAssets>().Worlds.Keys, worlds);
        Assert.Equal((12, "city"), (game.Get<NextBoss>().Number, game.Get<NextBoss>().Level.World.Name));
        Assert.Empty(game.Complaints);
    }

    [Fact]
    public void The_curtain_opens_on_a_boss_who_is_already_there()
    {
        using var game = BossVisit.Start();
        game.EnterBossMode();
        game.World.Assets.Remote = new RemoteAssets { IsRemote = static address => address.StartsWith("BossPosters/"), Seconds = 0.5f };

        game.LeaveBossMode();
        while (game.Panels.FinalCurtain.CanvasGroup.Alpha == 1)
            game.Play(1 / 60f);

        Assert.True(game.Panel<BossModeView>().Poster.Group.Alpha > 0);
    }

    [Fact]
    public void Coins_of_a_lost_fight_buy_a_block_before_they_have_landed()
    {
        using var game = BossVisit.Start();
        game.EnterBossMode();
        game.MeetBoss();
        game.Get<InLevelCoinsService>().AddCoinsInCurrentAttempt(500, isConversion: false);

        game.Level.Player.ForceKill();
        game.GoHome(BossHome);

        Assert.False(game.Panel<AddBlockButton>().IsLocked);
    }

    /// <summary>So the save holds all of it or nothing, whenever the game is closed.</summary>
    [Fact]
    public void A_win_changes_everything_at_once_and_nothing_of_the_classic_mode()
    {
        using var game = BossVisit.Start();
        AddBlock(game);
        game.Get<ResourceSpawnService>().UpgradeSpeed();
        var (classic, gems) = (Holdings(game, GameMode.Classic), game.Get<HardCurrencyService>().Amount);
        game.EnterBossMode();
        AddBlock(game);
        game.Get<ResourceSpawnService>().UpgradeSpeed();
        game.Get<GeneralCoinsService>().Add(77);
        var boss = game.MeetBoss();
        game.Play(2);
        var (exp, reward) = (game.Get<ICommonProgress>().GetExpCount(), game.Get<ProfileService>().GetExpForPlace(PlaceType.Boss));

        boss.ForceKill();
        game.Level.Player.ForceKill();

        Assert.IsType<ZorvelBossTotalWinState>(game.Get<ZorvelBossStateMachine>().ActiveState);
        var saved = game.Get<LocalSaveService>().GetDataOfType<BossModel>(ProgressType.Boss)!;
        Assert.Equal((1, 0), (saved.LevelIndex, saved.BossReceivedDamage));
        Assert.Equal(2, game.Get<BossKeysCurrencyService>().Amount);
        Assert.Equal((0, 0, 1), Holdings(game, GameMode.Boss));
        var won = game.Get<HardCurrencyService>().Amount;
        Assert.True(won > gems);
        game.GoHome();
        Assert.Equal(classic, Holdings(game, GameMode.Classic));
        Assert.Equal(won, game.Get<HardCurrencyService>().Amount);
        Assert.Equal((20, exp + 20), (reward, game.Get<ICommonProgress>().GetExpCount()));
    }

    [Fact]
    public void A_hail_of_hits_is_saved_as_one_even_if_the_game_is_paused_next()
    {
        using var game = BossVisit.Start();
        game.EnterBossMode();
        var boss = game.CallBoss();
        game.Play(0.5f);
        var known = game.Events.Count;

        for (var hit = 0; hit < 50; hit++)
            boss.TakeDamage(new DamageData(10, DamageType.DirectHit));
        game.Tap("pause");
        game.Play(0.5f);

        Assert.Equal(0, game.World.Clock.Scale);
        Assert.Single(game.Events.Skip(known), "Boss saved");
        Assert.Equal(500, game.Get<LocalSaveService>().GetDataOfType<BossModel>(ProgressType.Boss)!.BossReceivedDamage);
    }

    [Fact]
    public void A_boss_who_was_made_weaker_than_his_wounds_can_still_be_felled()
    {
        using var game = BossVisit.Start();
        game.Get<IBossProgress>().BossReceivedDamage = int.MaxValue / 2;
        game.EnterBossMode();

        Assert.Equal(1, game.CallBoss().HealthComponent.Health.Value);

        game.PlayUntil("enters ZorvelBossTotalWinState", 15);
    }

    [Fact]
    public void A_boss_who_dies_after_the_hero_is_not_beaten()
    {
        using var game = BossVisit.Start();
        game.EnterBossMode();
        var boss = game.MeetBoss();

        game.Level.Player.ForceKill();
        boss.ForceKill();
        game.GoHome(BossHome);

        Assert.Equal((3, 1), (game.Get<BossKeysCurrencyService>().Amount, game.Get<NextBoss>().Number));
    }

    [Fact]
    public void A_boss_who_does_not_load_can_be_tried_again_or_left_and_the_curtain_waits_for_him()
    {
        using var game = BossVisit.Start();
        var curtain = game.Panels.FinalCurtain;
        game.World.Assets.Remote = new RemoteAssets { IsRemote = static address => address.StartsWith("BossTemplates/"), Seconds = 2 };
        game.World.Network.IsOn = false;

        FailToEnter();
        game.Tap("Close");
        game.PlayUntil("enters ZorvelPreLevelState");
        game.Play(1);
        FailToEnter();
        game.World.Network.IsOn = true;
        game.Tap("OK");
        game.PlayUntil("enters ZorvelBossPreLevelState");

        game.World.Network.IsOn = false;
        game.Play(1);
        game.MeetBoss();

        void FailToEnter()
        {
            game.OpenEvents();
            game.Tap("Fight");
            game.PlayUntil("enters ZorvelBossAddressableCheckState");
            game.Play(1);
            Assert.Equal(1, curtain.CanvasGroup.Alpha);
            game.PlayUntil("BadConnectionPanel shown");
        }
    }

    [Fact]
    public void A_redirect_leads_out_of_the_boss_mode_but_never_out_of_a_fight()
    {
        using var game = BossVisit.Start();
        var pointedOut = new List<PageId>();
        game.Get<ToolbarService>().OnPlayShake += pointedOut.Add;
        game.EnterBossMode();
        game.CallBoss();

        game.Get<RedirectUIService>().RedirectToTicketsPurchasePlace().Forget();
        game.GiveUp(BossHome);
        game.Get<RedirectUIService>().RedirectToTicketsPurchasePlace().Forget();
        game.PlayUntil("enters ZorvelPreLevelState");

        Assert.False(game.EventsTab().IsSelected);
        Assert.False(game.Get<IGlobalRuntimeService>().IsExitFromBossModeToShop);
    }

    [Fact]
    public void A_restart_for_testers_keeps_his_wounds()
    {
        using var game = BossVisit.Start();
        game.EnterBossMode();
        var boss = game.CallBoss();
        boss.TakeDamage(new DamageData(12.9f, DamageType.DirectHit));

        game.Get<RestartService>().Restart(game.Get<ZorvelBossStateMachine>());
        game.PlayUntil("enters ZorvelBossPreLevelState");
        game.Play(1);

        Assert.Equal(game.Get<NextBoss>().MaxHealth - 12, game.CallBoss().HealthComponent.Health.Value);
    }

    [Fact]
    public void Going_to_and_fro_between_the_modes_leaves_nothing_behind_and_no_warning()
    {
        using var game = BossVisit.Start();
        var counts = new List<(int Nodes, int Assets, int Waits, int Tweens)>();
        var leftModes = new List<WeakReference>();

        for (var round = 0; round < 20; round++)
        {
            leftModes.AddRange(PlayRound(game, wins: round % 2 == 0));
            var world = game.World;
            counts.Add((world.Scenes.AllNodes(includeInactive: true).Count(static node => !PlayedGame.IsPooled(node)), world.Assets.Count, world.Waits.Count, world.Tweens.Count));
        }

        Assert.All(counts, count => Assert.Equal(counts[0], count));
        Assert.Equal(1, game.World.Clock.Scale);
        Assert.Empty(game.Complaints);
        GC.Collect();
        // Whoever still listens to something of the application keeps its whole mode alive; pools may remember the latest ones.
        Assert.Empty(leftModes.Index().SkipLast(4).Where(static mode => mode.Item.IsAlive).Select(static mode => mode.Index));
    }

    /// <returns>The scopes of the two modes that were left.</returns>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static WeakReference[] PlayRound(PlayedGame game, bool wins)
    {
        var classic = new WeakReference(game.Get<Container>());
        OpenSettings(game);
        game.Tap("Start");
        game.GiveUp(nameof(ZorvelPreLevelState));
        game.Get<BossKeysCurrencyService>().Amount = 1;
        game.EnterBossMode();
        var boss = new WeakReference(game.Get<Container>());
        OpenSettings(game);
        game.CallBoss();
        game.GiveUp(BossHome);
        if (wins)
        {
            game.MeetBoss().ForceKill();
            game.Get<GeneralProgressService>().BossLevelIndex = 0;
            game.GoHome();
        }
        else
        {
            game.LeaveBossMode();
        }
        game.Play(1);
        Assert.True(game.EventsTab().IsSelected);
        game.Tap("Tab Battle");
        game.Play(2);
        return [classic, boss];
    }

    private static void AddBlock(PlayedGame game)
    {
        game.Arm(WeaponType.Saw);
        game.Play(5);
        game.World.Scenes.Find<WeaponRoulettePanel>(includeInactive: false)?.OkButton.Click();
        game.Play(1);
    }

    private static void OpenSettings(PlayedGame game)
    {
        game.Tap("settings");
        game.Play(0.5f);
        game.Tap("Close");
        game.Play(0.5f);
    }

    private static (long Coins, int Blocks, int EnergyLevel) Holdings(PlayedGame game, GameMode mode) => (
        game.Get<ICurrencyProgress>().GetAmount(CurrencyType.Coins, mode),
        game.Get<IBlocksProgress>().Model.CurrentBlocksList(mode).list.Count,
        mode.Choose(game.Get<IBattleProgress>().Model.ResourceSpawnSpeedLevel, game.Get<IBossProgress>().Model.ResourceSpawnSpeedLevel));
}
