using Zorvel.Framework.Pauses;

namespace Zorvel.Tests.Framework;

public class TimeScaleTests
{
    [Fact]
    public void The_game_runs_on_at_its_speed_when_the_last_window_lets_go()
    {
        using var world = new World();
        TimeScaleService.ChangeGameSped(2);

        TimeScaleService.PauseGame();
        TimeScaleService.PauseGame();
        TimeScaleService.PlayGame();
        Assert.True(TimeScaleService.IsGamePaused);
        TimeScaleService.PlayGame();
        Assert.Equal(2, world.Clock.Scale);

        TimeScaleService.PauseGame();
        TimeScaleService.ChangeGameSped(1.5f);
        Assert.True(TimeScaleService.IsGamePaused);
        TimeScaleService.PlayGame();
        Assert.Equal(1.5f, TimeScaleService.GetCurrentSpeed);
    }
}
