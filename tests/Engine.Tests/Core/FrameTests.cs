using System.Numerics;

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
        var hand = new ScriptedInput { Pointer = world.Screen.Size / 2 };
        world.Input.Source = hand;
        world.Renderer = new Painter(log);
        world.Scenes.Put(new Node("Ground") { new BoxCollider { Size = new(10, 1) } });
        world.Scenes.Put(new Node("Camera") { new CameraView() });
        var witness = world.Scenes.Put(new RectNode("Witness")
        {
            new Canvas(), new RayCaster(), new Image(), new BoxCollider { Size = new(100, 100) }, new Body(), new Witness(log),
            new ClipPlayer { Clip = Clip.Loop("nod", 0.1f).Turn("", (0, 0), (0.5f, 9)).Call(0.25f, nameof(Witness.Nod)), StartsItself = true },
        }.At(0, 0.95f).Scaled(0.01f));
        world.Frame();
        log.Clear();
        hand.Pointer += Vector2.One;
        AwaitAll(world, log).Forget();
        witness.Destroy();

        world.Frame(draw: true);

        Assert.Equal(
            [
                "pointer", "step", "step wait", "contact", "update", "routine", "tween", "frame wait", "update end", "clip event",
                "late", "drawn", "frame end", "destroyed",
            ],
            log);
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

    private sealed class Witness(List<string> log)
        : Component, IPointerMove, IFixedUpdate, IContactListener, IUpdate, ILateUpdate
    {
        public void OnPointerMove(PointerEvent pointer) => log.Add("pointer");

        public void FixedUpdate() => log.Add("step");

        public void OnContact(Contact contact) => log.Add("contact");

        public void Update() => log.Add("update");

        public void Nod() => log.Add("clip event");

        public void LateUpdate() => log.Add("late");

        protected override void OnCreate()
        {
            StartRoutine(Wait());
            Node.TweenLocalX(0, 1).OnUpdate(() => log.Add("tween"));
        }

        protected override void OnDestroy() => log.Add("destroyed");

        private IEnumerator<Pause> Wait()
        {
            while (true)
            {
                yield return Pause.NextFrame;
                log.Add("routine");
            }
        }
    }

    private sealed class Painter(List<string> log) : IRenderer
    {
        public void Draw(World world) => log.Add("drawn");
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
