using R3;

namespace Engine.Tests.Reactive;

public sealed class IntervalTests : IDisposable
{
    private readonly World _world = new();
    private readonly Listener _listener = new();

    public IntervalTests() => _world.Scenes.Put(new Node { _listener });

    public void Dispose() => _world.Dispose();

    [Fact]
    public void A_timer_that_is_over_says_so_once_inside_the_subscribing_call()
    {
        var thread = Environment.CurrentManagedThreadId;
        var heard = new List<int>();
        var group = new CompositeDisposable();

        group.Add(_world.Reactive.Interval(0.2f).Subscribe(_ =>
        {
            heard.Add(Environment.CurrentManagedThreadId);
            group.Dispose();
        }));
        Assert.Equal([thread], heard);
        Run(60);

        Assert.Equal([thread], heard);
    }

    [Fact]
    public void Only_real_intervals_tick_while_the_game_is_paused()
    {
        var (scaled, real) = (0, 0);
        _world.Reactive.Interval(0.2f).Subscribe(_ => scaled++);
        _world.Reactive.Interval(0.2f, inRealTime: true).Subscribe(_ => real++);

        Run(60);
        _world.Clock.Scale = 0;
        Run(60);

        Assert.Equal((6, 11), (scaled, real));
    }

    [Fact]
    public void A_group_ends_with_its_component_and_a_failing_subscriber_reaches_the_log()
    {
        var (ticks, errors) = (0, 0);
        _world.Log.Written += _ => errors++;
        var group = new CompositeDisposable().EndWith(_listener);
        group.Add(_world.Reactive.Interval(0.1f).Subscribe(_ => ticks++));
        group.Add(_world.Reactive.Interval(0.1f).Subscribe(_ => throw new InvalidOperationException()));
        Assert.Equal((1, 1), (ticks, errors));

        _listener.Node.Destroy();
        Run(30);
        group.Dispose();

        Assert.Equal((1, 1), (ticks, errors));
    }

    private void Run(int frames)
    {
        for (var i = 0; i < frames; i++)
            _world.Frame();
    }

    private sealed class Listener : Component;
}
