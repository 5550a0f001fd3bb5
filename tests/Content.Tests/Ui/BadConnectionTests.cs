/*
 * Loses an attempt and then reports a missing connection twice with no frame between, so the
 * second call comes before the game has moved on; one shown panel and no errors must result.
 */
using Zorvel.Content.Tests.Modes;
using Zorvel.Framework.Network;
using Zorvel.Ui.Panels;

namespace Zorvel.Content.Tests.Ui;

public sealed class BadConnectionTests
{
    [Fact]
    public void Two_failures_at_once_bring_one_panel()
    {
        using var game = new PlayedGame();
        game.PlayUntil("enters ZorvelGameLoopState");
        game.LoseAttempt();

        game.Get<IConnectionChecker>().ShowNoConnection();
        game.Get<IConnectionChecker>().ShowNoConnection();
        game.Play(1);

        Assert.True(game.Panel<BadConnectionPanel>().IsShown);
        Assert.Empty(game.Errors);
    }
}
