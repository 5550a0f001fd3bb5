using Zorvel.Content.Cards;
using Zorvel.Content.Tests.Modes;
using Zorvel.Content.Tests.Shop;
using Zorvel.Data;
using Zorvel.Desktop.Store;
using Zorvel.Ui.Battle;
using Zorvel.Ui.Tutorials;

namespace Zorvel.Content.Tests.Offers;

/// <summary>Whatever stops a battle at double speed lets it run on at double speed, however the player leaves it.</summary>
public sealed class PausesAtSpeedTests : IDisposable
{
    private const string Anywhere = "";

    private readonly Customer _customer = new();

    public PausesAtSpeedTests()
    {
        Game.StartBattle();
        Game.Play(0.5f);
        _customer.Store.Answer = StoreAnswer.Ask;
        Game.Tap("Speed");
        Game.Tap("Speed");
    }

    private PlayedGame Game => _customer.Game;

    public void Dispose() => _customer.Dispose();

    [Fact]
    public void The_pause_and_the_cards_of_the_program()
    {
        Through(() => Game.Tap("pause"), "Continue");
        Through(() => Game.Tap("pause"), "Close");
        Through(() => InfoCard.Show(Game.World, "News", "").Forget(), "OK");
        Through(WatchVideoOffline, "OK");
        Through(() => Game.Tap("Get energy"));
    }

    [Fact]
    public void A_lesson_and_the_narrator()
    {
        var button = Game.Panel<GameBoostButton>().Node;
        Through(() => Game.Get<TutorialService>().Teach(new Lesson(button) { PausesGame = true }).Forget(), "Leave lesson");
        Through(() => Game.Get<NarrativeTutorialPanelService>().ShowPanel(TutorialState.EnemyTower, pauseGame: true).Forget(), Anywhere);
    }

    private void WatchVideoOffline()
    {
        Game.World.Network.IsOn = false;
        Game.Tap("Get energy");
        Game.Play(0.5f);
        Game.World.Network.IsOn = true;
    }

    /// <param name="taps">The game stands still before each of them. Without any, the popup goes by itself.</param>
    private void Through(Action open, params string[] taps)
    {
        open();
        Game.Play(0.5f);
        Assert.Equal(0, Game.World.Clock.Scale);
        foreach (var tap in taps)
        {
            Game.Play(3.5f);
            Assert.Equal(0, Game.World.Clock.Scale);
            if (tap == Anywhere)
                Game.Hand.Tap(0.5f, 0.5f);
            else
                Game.Tap(tap);
        }
        for (var frame = 0; frame < 360 && Game.World.Clock.Scale == 0; frame++)
            Game.World.Frame();
        Game.Play(0.4f);
        Assert.Equal(2, Game.World.Clock.Scale);
    }
}
