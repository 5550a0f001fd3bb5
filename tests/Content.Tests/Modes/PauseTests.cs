using Zorvel.Content.Cards;
using Zorvel.Data;
using Zorvel.Framework.Ui;
using Zorvel.Services;
using Zorvel.Ui.Buttons;
using Zorvel.Ui.Settings;

namespace Zorvel.Content.Tests.Modes;

public sealed class PauseTests : IDisposable
{
    private readonly PlayedGame _game = new();

    public PauseTests() => _game.PlayUntil("enters ZorvelGameLoopState");

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_decided_attempt_cannot_be_paused()
    {
        _game.Play(1);
        var button = _game.Panel<PauseButtonManager>().DefaultButton;
        Assert.True(button.IsVisibleAndInteractable);
        _game.Level.Player.ForceKill();
        _game.Play(0.25f);
        Assert.Equal(0, button.CanvasGroup.Alpha);
        _game.Play(1.917f);

        button.Click();

        _game.PlayUntil("enters ZorvelPreLevelState");
        Assert.DoesNotContain("PausePanel shown", _game.Events);
    }

    [Fact]
    public void The_pause_works_after_a_visit_to_the_boss_mode()
    {
        var hand = _game.Hand;
        _game.Play(1);
        PauseAnd("Leave");
        _game.GoHome();
        foreach (var (mode, state) in new[] { (GameMode.Boss, "ZorvelBossBootstrapState"), (GameMode.Classic, "ZorvelPreLevelState") })
        {
            _game.Play(2);
            _game.Get<IModeSwitch>().EnterMode(mode);
            _game.PlayUntil($"enters {state}");
        }
        _game.StartBattle();
        _game.Play(1);

        PauseAnd("Continue");

        Assert.Equal(1, _game.World.Clock.Scale);

        void PauseAnd(string wayOut)
        {
            hand.Tap("pause");
            _game.PlayUntil("PausePanel shown");
            hand.Tap(wayOut);
        }
    }

    [Fact]
    public void Escape_pauses_the_battle_and_lets_it_run_on()
    {
        var hand = _game.Hand;
        _game.Play(1);

        hand.Key(Keys.Escape);
        _game.PlayUntil("PausePanel shown");
        Assert.Equal(0, _game.World.Clock.Scale);

        hand.Key(Keys.Escape);
        _game.Play(1);
        Assert.Equal(1, _game.World.Clock.Scale);
    }

    [Fact]
    public void Turning_to_another_program_pauses_the_battle()
    {
        _game.Play(1);

        _game.World.Screen.HasFocus = true;
        _game.World.Screen.HasFocus = false;

        _game.PlayUntil("PausePanel shown");
    }

    [Fact]
    public void Who_turned_away_during_a_video_finds_the_battle_paused()
    {
        _game.Play(1);
        var video = AdCard.Show(_game.World, Sponsors.All[0]);
        _game.Play(1);

        _game.World.Screen.HasFocus = true;
        _game.World.Screen.HasFocus = false;
        _game.Play(5);

        Assert.True(video.IsCompleted);
        Assert.Single(_game.Events, "PausePanel shown");
        Assert.Equal(0, _game.World.Clock.Scale);
    }

    [Theory]
    [InlineData("Continue")]
    [InlineData("Close")]
    [InlineData("Leave")]
    public void Every_way_out_of_the_pause_lets_the_game_run_on(string wayOut)
    {
        _game.Panel<PauseButtonManager>().DefaultButton.Click();
        _game.PlayUntil("PausePanel shown");
        var time = _game.World.Clock.Time;
        _game.Play(1);
        Assert.Equal(time, _game.World.Clock.Time);

        _game.Panel<PausePanel>().Node.Find(wayOut)!.Need<BaseButton>().Click();
        _game.Play(1);

        Assert.True(_game.World.Clock.Time > time);
        Assert.Equal(wayOut == "Leave", _game.Events.Contains("ZorvelStateMachine enters ZorvelDefeatState"));
    }
}
