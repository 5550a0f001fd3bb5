namespace Engine.Tests.Core;

public class FrameTests
{
    [Theory]
    [InlineData(1, 500)]
    [InlineData(2, 1000)]
    [InlineData(0, 0)]
    [InlineData(0.5, 250)]
    public void Ten_seconds_have_as_many_steps_as_game_time_passes(float scale, int steps)
    {
        using var world = new World();
        world.Clock.Scale = scale;

        for (var i = 0; i < 600; i++)
            world.Frame();

        Assert.Equal(steps, world.Clock.StepCount);
    }

    [Fact]
    public void Stages_follow_each_other()
    {
        using var world = new World();
        var log = new List<string>();
        world.Frame();
        world.Scenes.Put(new Node("Witness") { new Witness(log) });
        AwaitAll(world, log).Forget();

        world.Frame();

        Assert.Equal(["created", "start", "step", "step wait", "update", "routine", "frame wait", "update end", "late", "frame end"], log);
    }

    [Fact]
    public void A_wait_outlives_the_sleep_of_its_object_and_a_routine_does_not()
    {
        using var world = new World();
        var log = new List<string>();
        var node = world.Scenes.Put(new Node("Witness") { new Sleeper(log) });

        node.SetActive(false);
        for (var i = 0; i < 60; i++)
            world.Frame();

        Assert.Equal(["wait over"], log);
    }

    [Fact]
    public void A_cancelled_wait_ends_at_its_next_check()
    {
        using var world = new World();
        using var source = new CancellationTokenSource();
        var wait = world.Waits.Seconds(5, source.Token);

        source.Cancel();
        Assert.False(wait.IsCompleted);
        world.Frame();

        Assert.True(wait.IsCanceled);
    }

    [Fact]
    public void Scripted_work_arrives_in_the_same_frame_however_long_it_takes()
    {
        using var world = new World(new WorldOptions { Scripted = true, LoadFrames = 3 });
        var work = world.Workers.Run(() => { Thread.Sleep(20); return 7; });

        world.Frame();
        world.Frame();
        Assert.False(work.IsCompleted);
        world.Frame();

        Assert.Equal(7, work.Result);
    }

    private static async Task AwaitAll(World world, List<string> log)
    {
        await Task.WhenAll(
            Log(world.Waits.Steps(), "step wait"),
            Log(world.Waits.NextFrame(), "frame wait"),
            Log(world.Waits.UpdateEnd(), "update end"),
            Log(world.Waits.FrameEnd(), "frame end"));

        async Task Log(Task wait, string text)
        {
            await wait;
            log.Add(text);
        }
    }

    private sealed class Witness(List<string> log) : Component, IUpdate, IFixedUpdate, ILateUpdate
    {
        private bool _hasStepped;

        public void Update() => log.Add("update");

        public void FixedUpdate()
        {
            if (!_hasStepped)
                log.Add("step");
            _hasStepped = true;
        }

        public void LateUpdate() => log.Add("late");

        protected override void OnCreate()
        {
            log.Add("created");
            StartRoutine(Wait());
        }

        protected override void OnStart() => log.Add("start");

        private IEnumerator<Pause> Wait()
        {
            yield return Pause.NextFrame;
            log.Add("routine");
        }
    }

    private sealed class Sleeper(List<string> log) : Component
    {
        protected override void OnCreate()
        {
            StartRoutine(Routine());
            Wait().Forget();
        }

        private IEnumerator<Pause> Routine()
        {
            yield return Pause.Seconds(0.5f);
            log.Add("routine over");
        }

        private async Task Wait()
        {
            await World.Waits.Seconds(0.5f);
            log.Add("wait over");
        }
    }
}
