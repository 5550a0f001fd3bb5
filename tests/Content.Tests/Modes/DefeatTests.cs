using System.Numerics;
using Zorvel.Gameplay.Level;
using Zorvel.Services.Currencies;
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
    }
}
