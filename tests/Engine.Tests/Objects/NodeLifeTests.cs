/*
 * Checks when nodes and their components wake, start, sleep and die, and what survives a failure
 * on the way. Each test builds its own world, puts nodes into it and calls Frame by hand, because
 * starting, updating and the end of destroyed objects happen there. The small components at the
 * bottom make this visible: one writes its hooks into a list shared with the test, others throw,
 * count or change the tree from inside a hook. The tests then compare that list or the nodes that
 * are left.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using static Engine.Existence;

namespace Engine.Tests.Objects;

public class NodeLifeTests
{
    [Fact]
    public void A_copy_under_a_sleeping_parent_wakes_once_and_in_order()
    {
        using var world = new World();
        var log = new List<string>();
        var template = new Template("Thing", () => new Node { new Recorder(log) });
        var parent = world.Scenes.Spawn("Parent");
        parent.SetActive(false);

        // The callback runs on the finished copy before Spawn returns. Since the parent sleeps, no
        // hook has run by then, which is why both words said here come before "created" in the
        // log.
        var copy = world.Scenes.Spawn(template, parent, node => node.Need<Recorder>().Say("prepared"));
        copy.Need<Recorder>().Say("called");
        parent.SetActive(true);
        world.Frame();
        // The second round of sleeping and waking may add only "disabled" and "enabled"; creation
        // and start happen once in a component's life.
        parent.SetActive(false);
        parent.SetActive(true);
        world.Frame();

        Assert.Equal(["prepared", "called", "created", "enabled", "started", "disabled", "enabled"], log);
    }

    [Fact]
    public void A_destroyed_object_stays_until_the_end_of_the_frame()
    {
        using var world = new World();
        var log = new List<string>();
        var parent = world.Scenes.Spawn("Parent");
        var child = world.Scenes.Put(new Node("Child") { new Recorder(log) }, parent);
        object part = child.Need<Recorder>();

        child.Destroy();
        // The repeated call must change nothing: the log below holds a single "disabled" and a
        // single "destroyed".
        child.Destroy();
        Assert.True(Exists(part));
        Assert.Single(parent.Children);
        world.Frame();

        Assert.False(Exists(part));
        Assert.False(Exists(child));
        Assert.Empty(parent.Children);
        // "started" is in the list although Destroy came before the first frame, so the frame
        // still starts the component before it takes the object away.
        Assert.Equal(["created", "enabled", "started", "disabled", "destroyed"], log);
    }

    [Fact]
    public void One_failing_hook_does_not_stop_the_others()
    {
        using var world = new World();
        var errors = 0;
        // Listening begins before the nodes are put in, so that errors from waking would be
        // counted as well.
        world.Log.Written += line => errors += line.Channel == LogChannel.Error ? 1 : 0;
        var counter = new Counter();
        world.Scenes.Put(new Node("Broken") { new Thrower() });
        world.Scenes.Put(new Node("Sound") { counter });

        for (var i = 0; i < 3; i++)
            world.Frame();

        // Update throws in each of the three frames, while the routine throws once and is not
        // resumed: 3 + 1 errors. The sound node still gets its three updates.
        Assert.Equal((3 + 1, 3), (errors, counter.Count));
    }

    [Fact]
    public void A_new_parent_keeps_the_place_in_the_world_if_asked()
    {
        using var world = new World();
        var first = world.Scenes.Spawn("First").At(3, 1).Turned(90).Scaled(2);
        var second = world.Scenes.Spawn("Second").At(-1, 5).Turned(-30).Scaled(0.5f);
        var node = world.Scenes.Spawn("Node", first).At(1, 0);

        // The local place (1, 0) is doubled to (2, 0), turned by 90 degrees to (0, 2) and moved by
        // (3, 1), which gives (3, 3). That place and the rotation of 90 must survive the change of
        // parent.
        node.SetParent(second, keepWorldPlace: true);
        AssertClose(new Vector2(3, 3), node.Position);
        Assert.Equal(90, node.Rotation, 3);
        node.SetParent(first);

        // Without keepWorldPlace the local place stays as it was under the second parent, so the
        // place in the world is now read through the first.
        AssertClose(first.PointToWorld(node.LocalPosition), node.Position);
    }

    [Fact]
    public void Unloading_a_scene_takes_its_objects_and_leaves_the_lasting_ones()
    {
        using var world = new World();
        var log = new List<string>();
        world.Scenes.Define("Level", () => [new Node("Enemy") { new Recorder(log) }, new Node("Music")]);
        var loading = world.Scenes.Load("Level");
        world.Frame();
        var scene = loading.Result;
        // The roots keep the order of the definition, so index 1 is "Music".
        scene.Roots[1].KeepForever();

        world.Scenes.Unload(scene).Forget();
        world.Frame();

        Assert.Equal(["created", "enabled", "started", "disabled", "destroyed"], log);
        Assert.Equal(["Music"], world.Scenes.AllNodes(true).Select(node => node.Name));
    }

    [Fact]
    public void A_failing_subscription_saves_nobody_else_from_the_end_of_the_frame()
    {
        using var world = new World();
        var counter = new Counter();
        var first = world.Scenes.Put(new Node("First") { counter });
        var second = world.Scenes.Spawn("Second");
        // The callback throws while the first node is being destroyed. Both nodes must still be
        // gone after the same frame.
        counter.DestroyToken.Register(static () => throw new InvalidOperationException("always"));

        first.Destroy();
        second.Destroy();
        world.Frame();

        Assert.False(Exists(first));
        Assert.False(Exists(second));
        Assert.Empty(world.Scenes.AllNodes(true));
    }

    [Fact]
    public void What_a_dying_thing_leaves_on_a_dying_parent_never_wakes()
    {
        using var world = new World();
        var log = new List<string>();
        // The bomb is a child of the dying parent. In its last hook it frees its two brothers and
        // hangs a new node with the recorder under that parent. An empty log proves that this late
        // node was not even created.
        var parent = world.Scenes.Put(new Node("Parent") { new Node("Saved"), new Node("Saved"), new Node("Bomb") { new Bomb(new Recorder(log)) } });

        parent.Destroy();
        world.Frame();
        world.Frame();

        Assert.Empty(log);
        Assert.Equal(["Saved", "Saved"], world.Scenes.AllNodes(false).Select(node => node.Name));
    }

    [Fact]
    public void A_routine_whose_first_part_puts_its_own_object_to_sleep_ends()
    {
        using var world = new World();
        var sleeper = new SelfSleeper();
        world.Scenes.Put(new Node { sleeper });

        // The part before the first yield switches the node off. The routine must then end, or the
        // next frame would set HasGoneOn.
        sleeper.StartRoutine(sleeper.Sleep());
        world.Frame();

        Assert.False(sleeper.HasGoneOn);
    }

    [Fact]
    public void Nothing_holds_on_to_what_was_destroyed()
    {
        using var world = new World();

        // The node is handled in a method of its own, so no local variable here refers to it when
        // the collector runs. The world is still alive, so a reference left anywhere inside it
        // would fail the test.
        var thing = PutAndDestroy(world);
        world.Frame();
        GC.Collect();

        Assert.False(thing.IsAlive);
    }

    /// <summary>
    /// Inlining would move the locals into the calling test, where they could keep the node alive
    /// during the collection.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static WeakReference PutAndDestroy(World world)
    {
        var body = new Body { GravityScale = 0 };
        var area = new CircleCollider { IsTrigger = true };
        var thing = world.Scenes.Put(new Node("Thing") { body, new BoxCollider(), area, new AreaForce(), new Counter() });
        world.Scenes.Put(new Node("Other") { new BoxCollider() });
        var found = new List<Collider>();
        world.Frame();
        world.Frame();
        world.Physics.OverlapCircle(default, 1, ContactFilter.Everything, found);
        area.Overlap(ContactFilter.Everything, found);
        // The tween is started right before the end, so the node dies while something is still
        // working on it.
        thing.TweenLocalX(1, 5);
        thing.Destroy();
        world.Frame();
        return new WeakReference(thing);
    }

    private static void AssertClose(Vector2 expected, Vector2 actual) =>
        Assert.True(Vector2.Distance(expected, actual) < 1e-4f, $"{actual} instead of {expected}");

    private sealed class Recorder(List<string> log) : Component
    {
        public void Say(string text) => log.Add(text);

        protected override void OnCreate() => Say("created");
        protected override void OnEnable() => Say("enabled");
        protected override void OnDisable() => Say("disabled");
        protected override void OnStart() => Say("started");
        protected override void OnDestroy() => Say("destroyed");
    }

    private sealed class Thrower : Component, IUpdate
    {
        public void Update() => throw new InvalidOperationException("always");

        protected override void OnCreate() => StartRoutine(Wait());

        private static IEnumerator<Pause> Wait()
        {
            yield return Pause.Until(static () => throw new InvalidOperationException("once"));
        }
    }

    private sealed class Bomb(Component effect) : Component
    {
        protected override void OnDestroy()
        {
            // ToList takes a copy first, because SetParent changes the very children that are
            // being walked through.
            foreach (var brother in Node.Parent!.Children.Where(brother => brother != Node).ToList())
                brother.SetParent(null);
            World.Scenes.Put(new Node("Effect") { effect }, Node.Parent);
        }
    }

    private sealed class SelfSleeper : Component
    {
        public bool HasGoneOn { get; private set; }

        public IEnumerator<Pause> Sleep()
        {
            Node.SetActive(false);
            yield return Pause.NextFrame;
            HasGoneOn = true;
        }
    }

    private sealed class Counter : Component, IUpdate
    {
        public int Count { get; private set; }

        public void Update() => Count++;
    }
}
