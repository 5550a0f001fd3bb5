namespace Engine.Benchmarks;

/// <summary>Bytes that a steady, drawn frame leaves to the garbage collector.</summary>
internal static class AllocationBenchmark
{
    private const int Objects = 1000;
    private const int Tweens = 50;
    private const int Particles = 200;
    private const int Frames = 600;

    public static void Run()
    {
        using var world = new World(new WorldOptions { Scripted = true, Seed = 1 });
        using var window = new Window("Allocation", 540, 960);
        window.Show(world);
        using var page = new TestPage();
        var particles = Build(world, page.Sprite(7, 64));
        Play(world, window);

        var before = GC.GetAllocatedBytesForCurrentThread();
        Play(world, window);
        var bytes = (GC.GetAllocatedBytesForCurrentThread() - before) / (double)Frames;
        Console.WriteLine($"  {Objects} objects, {Tweens} tweens, {particles.Count} particles: {bytes:F1} bytes a frame (aim: 0)");
    }

    private static ParticleSystem Build(World world, Sprite sprite)
    {
        world.Scenes.Put(new Node("Camera") { new CameraView() });
        for (var i = 0; i < Objects; i++)
        {
            var node = world.Scenes.Put(new Node { new Turner(), new SpriteView { Sprite = sprite, Order = i * 37 % 500 } });
            if (i < Tweens)
                node.TweenLocalX(3, 1).Loop();
        }
        var particles = new ParticleSystem { Sprites = [sprite], Loops = true, Rate = Particles, Life = 1, Speed = 3 };
        world.Scenes.Put(new Node { particles, new TrailView { Sprite = sprite }, new Turner() });
        return particles;
    }

    private static void Play(World world, Window window)
    {
        for (var i = 0; i < Frames; i++)
        {
            world.Frame(draw: true);
            window.Swap();
        }
    }

    private sealed class Turner : Component, IUpdate
    {
        public void Update() => Node.LocalPosition = Angles.Direction(World.Clock.Time * 90) * 2;
    }
}
