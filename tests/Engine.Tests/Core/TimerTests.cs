namespace Engine.Tests.Core;

public sealed class TimerTests : IDisposable
{
    private readonly World _world = new();
    private readonly CancellationTokenSource _end = new();

    public void Dispose() => _world.Dispose();

    [Fact]
    public void A_timer_that_is_over_says_so_once_inside_the_starting_call()
    {
        var ticks = 0;

        _world.Waits.Every(0.2f, () =>
        {
            ticks++;
            _end.Cancel();
        }, _end.Token);
        Assert.Equal(1, ticks);
        Run(60);

        Assert.Equal(1, ticks);
        Assert.Equal(0, _world.Waits.Count);
    }

    [Fact]
    public void Only_a_timer_in_real_time_ticks_while_the_game_is_paused()
    {
        var (scaled, real) = (0, 0);
        _world.Waits.Every(0.2f, () => scaled++, _end.Token);
        _world.Waits.Every(0.2f, () => real++, _end.Token, inRealTime: true);

        Run(60);
        _world.Clock.Scale = 0;
        Run(60);

        Assert.Equal((6, 11), (scaled, real));
    }

    [Fact]
    public void A_failing_timer_goes_on_and_each_failure_reaches_the_log()
    {
        var errors = 0;
        _world.Log.Written += _ => errors++;

        _world.Waits.Every(0.1f, static () => throw new InvalidOperationException(), _end.Token);
        Run(6);

        Assert.Equal(2, errors);
    }

    private void Run(int frames)
    {
        for (var i = 0; i < frames; i++)
            _world.Frame();
    }
}
