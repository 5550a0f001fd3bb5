using System.Numerics;

namespace Engine.Tests.Tweens;

public sealed class TweenTests : IDisposable
{
    private readonly World _world = new(new WorldOptions { Seed = 1 });
    private readonly List<string> _log = [];
    private readonly Node _node;

    public TweenTests() => _node = _world.Scenes.Spawn("Thing");

    public void Dispose() => _world.Dispose();

    [Fact]
    public void Overlapping_bumps_end_exactly_at_the_first_scale()
    {
        _node.LocalScale = new Vector2(1.3f, -0.7f);

        Bump();
        Run(5);
        Bump();
        Run(20);

        Assert.Equal(new Vector2(1.3f, -0.7f), _node.LocalScale);

        void Bump()
        {
            _node.KillTweens(complete: true);
            var start = _node.LocalScale;
            _node.LocalScale = start * 0.9f;
            _node.TweenScale(start, 0.15f).Ease(Ease.OutBack).InRealTime().OnDone(() => _node.LocalScale = start);
        }
    }

    [Fact]
    public void Hiding_during_a_fade_in_ends_the_awaited_show_without_its_callback()
    {
        _world.Enter();
        var show = Show();
        Run(5);
        Assert.False(show.IsCompleted);

        _node.KillTweens();

        Assert.True(show.IsCompleted);
        Assert.Equal(["over"], _log);

        async Task Show() => await _node.TweenX(1, 0.3f).OnDone(() => _log.Add("done")).OnEnd(() => _log.Add("over"));
    }

    [Fact]
    public void A_delayed_tween_reads_its_start_when_it_begins_and_ends_in_time()
    {
        _node.TweenX(10, 0.5f).Ease(Ease.Linear).After(0.5f).OnStart(() => _log.Add("started"))
            .OnDone(() => _log.Add("done"));
        _node.LocalPosition = new Vector2(4, 0);

        Run(29);
        Assert.Empty(_log);
        Run(16);
        Assert.Equal(7, _node.Position.X, 3);
        Run(14);
        Assert.Equal(["started"], _log);
        Run(1);

        Assert.Equal(10, _node.Position.X);
        Assert.Equal(["started", "done"], _log);
    }

    [Fact]
    public void Only_real_time_runs_while_the_game_is_paused()
    {
        _world.Clock.Scale = 0;
        _node.TweenX(1, 0.1f);
        _node.TweenY(1, 0.1f).InRealTime();

        Run(6);

        Assert.Equal(new Vector2(0, 1), _node.Position);
    }

    [Fact]
    public void A_tween_dies_with_any_of_its_objects()
    {
        var other = _world.Scenes.Spawn("Other");
        var following = _node.TweenOffsetFrom(other, Vector2.One, 1).OnDone(() => _log.Add("done"));
        var own = other.TweenX(3, 1);
        other.Destroy();

        Run(2);

        Assert.False(following.IsPlaying || own.IsPlaying);
        Assert.Empty(_log);
    }

    [Fact]
    public void A_failing_callback_stops_no_other_tween()
    {
        var errors = 0;
        _world.Log.Written += _ => errors++;
        _node.TweenX(1, 0.1f).OnDone(() => throw new InvalidOperationException());
        _node.TweenY(1, 0.1f);

        Run(6);

        Assert.Equal((Vector2.One, 1), (_node.Position, errors));
    }

    [Fact]
    public void A_tween_may_be_killed_and_replaced_inside_its_own_update()
    {
        Tween? first = null;
        first = _node.TweenX(1, 1).OnUpdate(() =>
        {
            first!.Kill();
            _node.TweenX(5, 0.1f);
        });

        Run(7);

        Assert.Equal(5, _node.Position.X);
        Assert.False(_world.Tweens.IsPlaying(_node));
    }

    [Fact]
    public void A_sequence_plays_its_parts_in_order_and_again_in_each_loop()
    {
        _world.Tweens.Sequence()
            .Call(() => _log.Add("go"))
            .Append(_node.TweenX(1, 0.1f).OnDone(() => _log.Add("right")))
            .Join(_node.TweenY(2, 0.05f).OnDone(() => _log.Add("up")))
            .Wait(0.1f)
            .Append(_node.TweenX(0, 0.1f).OnDone(() => _log.Add($"left from {_node.Position.Y}")))
            .Loop(2).OnDone(() => _log.Add("done"));

        Run(12);
        Assert.Equal(1, _node.Position.X, 3);
        Run(24);

        string[] pass = ["go", "up", "right", "left from 2"];
        Assert.Equal([.. pass, .. pass, "done"], _log);
    }

    [Fact]
    public void Back_and_forth_returns_to_the_start()
    {
        _world.Tweens.Sequence()
            .Append(_node.TweenX(1, 0.1f))
            .Append(_node.TweenX(3, 0.1f))
            .BackAndForth(2);

        Run(12);
        Assert.Equal(3, _node.Position.X, 3);
        Run(6);
        Assert.Equal(1, _node.Position.X, 3);
        Run(6);

        Assert.Equal(0, _node.Position.X, 3);
    }

    [Fact]
    public void Killing_a_sequence_with_completion_runs_everything_to_its_end()
    {
        _world.Tweens.Sequence()
            .Append(_node.TweenX(1, 1)).Call(() => _log.Add("called")).Append(_node.TweenY(2, 1))
            .Named("move");
        Run(3);

        _world.Tweens.Kill("move", complete: true);

        Assert.Equal(new Vector2(1, 2), _node.Position);
        Assert.Equal(["called"], _log);
    }

    [Fact]
    public void Shakes_and_punches_move_and_come_to_rest_where_they_began()
    {
        _node.At(2, 3);
        var farthest = Vector2.Zero;
        var shake = _node.ShakePosition(new Vector2(0, 0.08f), 0.5f);
        _node.PunchScale(new Vector2(0.1f), 0.25f, 1);

        for (var i = 0; i < 30; i++)
        {
            Run(1);
            farthest = Vector2.Max(farthest, Vector2.Abs(_node.LocalPosition - new Vector2(2, 3)));
        }

        Assert.False(shake.IsPlaying);
        Assert.Equal((new Vector2(2, 3), Vector2.One), (_node.LocalPosition, _node.LocalScale));
        Assert.Equal(0, farthest.X);
        Assert.InRange(farthest.Y, 0.02f, 0.08f);
    }

    [Fact]
    public void A_drawn_curve_can_be_the_easing()
    {
        var curve = new Curve { { 0, 0, 0, 3 }, { 0.5f, 1.5f, 0, 0 }, { 1, 1, -1, 0 } };
        _node.TweenX(2, 1).Ease(curve.At);

        Run(15);
        Assert.Equal(2 * (0.75f + 0.125f * 0.5f * 3), _node.Position.X, 3);
        Run(15);
        Assert.Equal(3, _node.Position.X, 3);
        Run(30);

        Assert.Equal(2, _node.Position.X);
    }

    [Fact]
    public void A_path_is_followed_at_constant_speed_around_a_moving_object()
    {
        var tower = _world.Scenes.Spawn("Tower");
        var path = new CubicPath(Vector2.Zero)
            .Curve(new Vector2(0, 1), new Vector2(1, 4), new Vector2(4, 4)).Line(new Vector2(9, 4));
        var steps = new List<float>();
        _node.Follow(path, tower, 1);

        for (var i = 0; i < 60; i++)
        {
            var before = _node.Position - tower.Position;
            tower.LocalPosition += new Vector2(0.1f, 0);
            Run(1);
            steps.Add(Vector2.Distance(before, _node.Position - tower.Position));
        }

        Assert.Equal(new Vector2(9, 4) + tower.Position, _node.Position);
        Assert.All(steps, step => Assert.Equal(path.Length / 60, step, 0.01f));
    }

    [Fact]
    public void Running_tweens_allocate_nothing()
    {
        for (var i = 0; i < 50; i++)
            _node.TweenPosition(Vector2.One, 1).BackAndForth();
        _world.Tweens.Sequence().Append(_node.PunchScale(Vector2.One, 1)).Append(_node.Turn(90, 1)).Loop();
        Run(200);

        Assert.Equal(0, Garbage.Of(() =>
        {
            for (var i = 0; i < 200; i++)
                _world.Tweens.Advance();
        }));
    }

    private void Run(int frames)
    {
        for (var i = 0; i < frames; i++)
            _world.Frame();
    }
}
