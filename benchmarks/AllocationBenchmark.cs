namespace Engine.Benchmarks;

/// <summary>Bytes that a steady frame leaves to the garbage collector.</summary>
internal static class AllocationBenchmark
{
    private const int Objects = 1000;
    private const int Frames = 600;

    public static void Run()
    {
        using var world = new World(new WorldOptions { Scripted = true, Seed = 1 });
        for (var i = 0; i < Objects; i++)
            world.Scenes.Put(new Node { new Mover() });
        for (var i = 0; i < Frames; i++)
            world.Frame();

        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < Frames; i++)
            world.Frame();
        var bytes = (GC.GetAllocatedBytesForCurrentThread() - before) / (double)Frames;
        Console.WriteLine($"  {Objects} objects: {bytes:F1} bytes a frame (aim: 0)");
    }

    private sealed class Mover : Component, IUpdate
    {
        public void Update() => Node.LocalPosition += new System.Numerics.Vector2(World.Clock.Delta, 0);
    }
}
