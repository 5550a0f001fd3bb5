using Zorvel.Data;
using Zorvel.Meta.Events;
using Zorvel.Modes.Classic;
using Zorvel.Progress;
using Zorvel.Services;
using Zorvel.Services.Currencies;
using Zorvel.Ui.Widgets;

namespace Zorvel.Content.Tests.Modes;

public sealed class EventsPageTests
{
    [Fact]
    public void The_tab_opens_with_the_second_level_and_tells_of_keys_while_the_page_is_closed()
    {
        using var game = new PlayedGame();
        game.PlayUntil("enters ZorvelGameLoopState");
        game.GiveUp(nameof(ZorvelPreLevelState));
        Assert.Equal((true, false), Look());

        game.Tap("Start");
        game.WinLevel();
        game.GoHome();
        game.Play(4);
        Assert.Equal((false, true), Look());
        game.OpenEvents();
        Assert.Equal((false, false), Look());
        game.Tap("Tab Battle");
        Assert.Equal((false, true), Look());
        game.Get<BossKeysCurrencyService>().Reset();
        Assert.Equal((false, false), Look());

        (bool IsLocked, bool HasBadge) Look() => (game.EventsTab().IsLocked, game.EventsTab().Notification.ActiveSelf);
    }

    [Fact]
    public void A_video_brings_keys_and_the_boss_and_after_the_last_one_the_player_waits_for_midnight()
    {
        using var game = BossVisit.Start();
        var (keys, progress) = (game.Get<BossKeysCurrencyService>(), game.Get<IBossProgress>());
        Assert.False(game.OpenEvents().AdsButton.Node.IsActive);
        progress.AdsWatchedCount = 2;
        keys.Reset();
        game.Play(0.5f);

        game.Tap("Video for a key");
        game.PlayUntil("enters ZorvelBossPreLevelState", 20);
        Assert.Equal((3, 3), (keys.Amount, progress.AdsWatchedCount));

        keys.Reset();
        game.Play(1);
        game.LeaveBossMode();
        game.World.Clock.Shift(game.World.Clock.Today.AddHours(18) - game.World.Clock.Now);
        game.Play(1);
        var view = game.Panel<BossModeView>();
        Assert.Equal(("05h 59m", "0/3", false), (view.PlayButtonTitle.Text, view.PlayButtonAttempts.Text, view.AdsButton.Node.IsActive));
        Assert.Equal(0.75f, view.KeyProgressSlider.Value, 0.001f);
        game.Tap("Fight");
        game.Play(1);
        Assert.Equal(GameMode.Classic, game.Get<IModeSwitch>().RunningMode);

        game.World.Clock.Shift(TimeSpan.FromHours(6));
        game.Play(0.3f);
        Assert.Equal(("Let's roll!", "3/3"), (view.PlayButtonTitle.Text, view.PlayButtonAttempts.Text));
    }

    [Fact]
    public void The_boss_takes_no_memory_during_a_battle_and_is_back_on_the_home_screen()
    {
        using var game = BossVisit.Start();
        game.OpenEvents();
        game.Play(1);
        Assert.True(IsLoaded());

        game.Tap("Tab Battle");
        game.Tap("Start");
        game.Play(1);
        Assert.False(IsLoaded());

        game.GiveUp(nameof(ZorvelPreLevelState));
        game.Play(1);
        Assert.True(IsLoaded());

        bool IsLoaded() => game.World.Drawings.Loaded.Any(static name => name.EndsWith("/boss-icon"));
    }

    [Fact]
    public void The_tooltip_shows_the_least_that_the_boss_leaves_and_closes_by_itself()
    {
        using var game = BossVisit.Start();
        game.Get<GeneralProgressService>().BossLevelIndex = 2;
        var view = game.OpenEvents();
        var tooltip = game.Panel<Tooltip>();

        game.Tap("All rewards");
        game.Play(2.5f);

        Assert.Equal("Boss Lv. 3", view.TitleText.Text);
        Assert.Equal(["11", "50", "30", "2"], tooltip.Node.GetAllInChildren<TooltipElement>().Select(static element => element.Count.Text));
        Assert.Equal(1, tooltip.Node.LocalScale.X);
        game.Play(1);
        Assert.Equal(0, tooltip.Node.LocalScale.X);
    }
}
