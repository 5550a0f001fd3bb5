using Zorvel.Framework.Ui;
using Zorvel.Ui.Buttons;
using Zorvel.Ui.Settings;

namespace Zorvel.Content.Tests.Modes;

public sealed class PauseTests : IDisposable
{
    private readonly PlayedGame _game = new();

    public PauseTests() => _game.PlayUntil("enters ZorvelGameLoopState");

    public void Dispose() => _game.Dispose();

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
