/*
 * Checks what follows the hero's death: the popup that offers to double the coins, the payment and
 * the cheering enemies. Each test starts a game of its own, plays into the battle, prepares coins
 * or an enemy and then kills the hero. The coin tests answer the popup through its buttons and
 * compare its text with what the game keeps.
 */
using System.Numerics;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Services.Currencies;
using Zorvel.Ui.Battle;
using Zorvel.Ui.Rewards;

namespace Zorvel.Content.Tests.Modes;

public sealed class DefeatTests
{
    [Theory]
    [InlineData("No thanks", 1)]
    [InlineData("x2", 2)]
    public void Coins_that_land_after_the_hero_fell_are_paid_as_the_popup_shows_them(string answer, int factor)
    {
        using var game = new PlayedGame();
        game.PlayUntil("enters ZorvelGameLoopState");
        game.Get<LevelProgressService>().CurrentStageIndex = 1;
        var attempt = game.Get<InLevelCoinsService>();
        attempt.AddCoinsInCurrentAttempt(43, isConversion: false);
        // These coins are still on their way when the hero is killed in the same frame. The popup
        // must show more than the 43 already counted, which proves that they were added.
        attempt.SpawnCoinForEnemyTowerDestroyed(new Vector2(4, -2), stage: 0);

        game.Level.Player.ForceKill();
        game.PlayUntil("CoinsX2Panel shown");
        game.Play(1);
        var popup = game.Panel<CoinsX2Panel>();
        var shown = int.Parse(popup.CoinsText.Text);
        (answer == "x2" ? popup.CollectX2RewardButton : popup.SkipButton).Click();
        game.PlayUntil("enters ZorvelPreLevelState", 20);

        Assert.True(shown > 43);
        Assert.Equal(shown * factor, game.Get<GeneralCoinsService>().Amount);
        // Doubling changes the payment but not the records: if 50 is shown, "x2" pays 100 and both
        // records stay at 50.
        Assert.Equal((shown, shown), (attempt.MaxAmountEarnedInLevel, attempt.TotalCoinsEarnedInLevel));
    }

    [Fact]
    public void Who_doubles_his_coins_with_a_ticket_at_once_cannot_refuse_them_any_more()
    {
        using var game = new PlayedGame();
        game.PlayUntil("enters ZorvelGameLoopState");
        game.Get<LevelProgressService>().CurrentStageIndex = 1;
        game.Get<InLevelCoinsService>().AddCoinsInCurrentAttempt(43, isConversion: false);
        game.Get<AdsTicketsCurrencyService>().Add(5);
        game.Level.Player.ForceKill();
        game.PlayUntil("CoinsX2Panel shown");
        var popup = game.Panel<CoinsX2Panel>();

        popup.CollectX2RewardButton.Click();
        // Within 0.9 seconds the ticket must have turned 43 into 86 and the refusal must be gone,
        // or a player could still tap it after doubling.
        game.Play(0.9f);

        Assert.Equal("86", popup.CoinsText.Text);
        Assert.False(popup.SkipButton.IsShown);
    }

    [Fact]
    public void The_winners_stop_to_cheer_in_the_last_light_and_the_next_attempt_knows_nothing_of_it()
    {
        using var game = new PlayedGame();
        game.PlayUntil("enters ZorvelGameLoopState");
        var winner = Visitor();

        game.Level.Player.ForceKill();
        game.Play(1);
        // Measured one second after the death and compared half a second later, so an enemy that
        // kept walking would be found out.
        var place = winner.Node.Position.X;
        game.Play(0.5f);

        Assert.Equal("cheer", winner.EnemyAnimator.Anim.State);
        Assert.Equal(place, winner.Node.Position.X, 0.1f);
        Assert.InRange(game.Panel<DefeatPanel>().Light.Radius, 100, 1000);

        game.PlayUntil("enters ZorvelPreLevelState", 20);
        game.Play(3);
        Assert.False(game.Panel<DefeatPanel>().IsShown);
        game.Tap("Start");
        var next = Visitor();
        game.Play(0.5f);
        Assert.NotEqual("cheer", next.EnemyAnimator.Anim.State);

        SimpleEnemy Visitor()
        {
            // Asks the game for its controller at each call, as the second visitor has to join the
            // new attempt and not the old one.
            var enemies = (CrowdController)game.Enemies;
            return enemies.SpawnEnemyManually(0, game.Level.Tower.Node.Position + new Vector2(2.6f, 0), 0)!;
        }
    }
}
