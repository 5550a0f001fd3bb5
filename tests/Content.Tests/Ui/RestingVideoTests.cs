/*
 * Runs two games in turn on one temporary folder to check that the rest of the coins video
 * outlives the game that started it. The first game takes the reward and is disposed, then the
 * second reads the same folder and finds the button still blocked.
 */
using Zorvel.Content.Tests.Modes;
using Zorvel.Services;
using Zorvel.Services.Currencies;
using Zorvel.Ui.PreLevel;

namespace Zorvel.Content.Tests.Ui;

public sealed class RestingVideoTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("resting-").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void The_video_for_coins_rests_ten_minutes_also_for_who_starts_the_game_anew()
    {
        using (var game = Start())
        {
            game.PlayUntil("enters ZorvelGameLoopState");
            game.Get<GeneralProgressService>().LevelShowNumber = 2;
            game.LoseAttempt();
            game.Play(3);
            game.Get<AdsTicketsCurrencyService>().Add(1);
            var coins = game.Get<GeneralCoinsService>().Amount;

            game.TapThrough("Get coins");

            Assert.Equal(coins + 30, game.Get<GeneralCoinsService>().Amount);
            // The label reads just under ten minutes because the countdown is already running when
            // the tap returns.
            Assert.Equal("09:59", game.Panel<GetCoinsRewardButton>().CooldownTimer.RemainingTime.Text.Text);
            Assert.NotNull(game.Hand.WhyNot("Get coins"));
        }

        using var next = Start();
        next.PlayUntil("enters ZorvelPreLevelState");
        next.Play(3);

        Assert.NotNull(next.Hand.WhyNot("Get coins"));
        // Eleven minutes outlast the ten of the rest, so the button must accept a tap again.
        next.World.Clock.Shift(TimeSpan.FromMinutes(11));
        next.Play(1);
        Assert.Null(next.Hand.WhyNot("Get coins"));
    }

    private PlayedGame Start() => new(launch: usual => usual with { DataFolder = _folder });
}
