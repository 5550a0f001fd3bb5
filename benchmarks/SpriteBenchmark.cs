using System.Diagnostics;
using System.Numerics;
using Raylib_cs;

namespace Engine.Benchmarks;

/// <summary>5,000 sprites with mixed orders through the engine, against the library's own call with the same sprites in order.</summary>
internal static class SpriteBenchmark
{
    private const int Count = 5000;
    private const int Rounds = 15;
    private const int FramesPerRound = 20;

    public static void Run()
    {
        using var world = new World(new WorldOptions { Scripted = true, Seed = 1 });
        using var window = new Window("Sprites", 540, 960);
        window.Show(world);
        using var page = new TestPage();
        var places = Place(world, page);

        var engine = new List<double>();
        var library = new List<double>();
        var own = new List<double>();
        Measure(Rounds / 3, () => world.Frame(draw: true));
        for (var round = 0; round < Rounds; round++)
        {
            engine.Add(Measure(FramesPerRound, () => DrawWithEngine(world, window, own)));
            library.Add(Measure(FramesPerRound, () => DrawWithLibrary(page.Texture, places)));
        }

        var (ours, theirs) = (Typical(engine), Typical(library));
        Console.WriteLine($"  whole frame: {ours:F2} ms, library {theirs:F2} ms, ratio {ours / theirs:F2} (aim: at most 1.3)");
        Console.WriteLine($"  work of the game's thread: {Typical(own):F2} ms (aim: under 3)");
    }

    private static void DrawWithEngine(World world, Window window, List<double> own)
    {
        var start = ThreadClock.Now();
        world.Frame(draw: true);
        own.Add((ThreadClock.Now() - start).TotalMilliseconds);
        window.Swap();
        window.Poll();
    }

    private static void DrawWithLibrary(Texture page, List<(Raylib_cs.Rectangle Source, Raylib_cs.Rectangle Target)> places)
    {
        Raylib.BeginDrawing();
        Raylib.ClearBackground(Raylib_cs.Color.Black);
        Raylib.BeginBlendMode(BlendMode.AlphaPremultiply);
        foreach (var (source, target) in places)
            Raylib.DrawTexturePro(page.Handle, source, target, Vector2.Zero, 0, Raylib_cs.Color.White);
        Raylib.EndBlendMode();
        Raylib.EndDrawing();
    }

    /// <summary>Puts the sprites into the game, in no order, and tells where the library draws the same, in order.</summary>
    private static List<(Raylib_cs.Rectangle, Raylib_cs.Rectangle)> Place(World world, TestPage page)
    {
        world.Scenes.Put(new Node("Camera") { new CameraView() });
        var places = new List<(int Order, Raylib_cs.Rectangle Source, Raylib_cs.Rectangle Target)>();
        for (var i = 0; i < Count; i++)
        {
            var (tile, order) = (world.Random.Range(0, TestPage.Tiles), world.Random.Range(-20000, 20000));
            var region = TestPage.Region(tile);
            var corner = new Vector2(world.Random.Range(0f, 508), world.Random.Range(0f, 928));

            // The picture is half as large as its drawing units, so 64 units make 32 pixels.
            world.Scenes.Put(new Node { new SpriteView { Sprite = page.Sprite(tile, 2 * region.Width), Order = order } }
                .At((corner.X * 2 - 540) / 100, (1050 - corner.Y * 2) / 100));
            places.Add((order, new(region.X, region.Y, region.Width, region.Height), new(corner.X, corner.Y, region.Width, region.Height)));
        }
        return [.. places.OrderBy(place => place.Order).Select(place => (place.Source, place.Target))];
    }

    private static double Measure(int frames, Action frame)
    {
        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < frames; i++)
            frame();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds / frames;
    }

    /// <summary>The time that a quarter of the rounds beat: other programs only ever slow a round down.</summary>
    private static double Typical(List<double> values) => values.Order().ElementAt(values.Count / 4);
}
