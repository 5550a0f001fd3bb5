using System.Numerics;
using Raylib_cs;

namespace Engine;

/// <summary>The one window of a process.</summary>
public sealed class Window : IDisposable
{
    private World? _world;

    /// <exception cref="WindowException">There is no screen, or it cannot show the game.</exception>
    public Window(string title, int width, int height)
    {
        using var display = new Display();
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint);
        Raylib.InitWindow(width, height, title);
        if (!Raylib.IsWindowReady())
            throw new WindowException("The window could not be opened; the graphics driver must know OpenGL 3.3.");
        Raylib.SetExitKey(KeyboardKey.Null);
        Raylib.SetWindowMinSize(180, 320);
        Renderer = new Renderer();
    }

    public Renderer Renderer { get; }

    /// <summary>The player asked to close the window.</summary>
    public bool ShouldClose => Raylib.WindowShouldClose();

    public string Title
    {
        set => Raylib.SetWindowTitle(value);
    }

    /// <summary>Opens on a game, which gets the size of the window.</summary>
    public void Show(World world)
    {
        _world = world;
        world.Renderer = Renderer;
        world.Screen.IsSeen = true;
        OfferFigures(world.Counters);
        TakeSize();
    }

    /// <summary>Hears what the player did since the last time.</summary>
    public void Poll()
    {
        Raylib.PollInputEvents();
        TakeSize();
    }

    /// <summary>Brings the drawn picture to the screen.</summary>
    public void Swap() => Raylib.SwapScreenBuffer();

    /// <summary>Saves what was drawn since the last swap.</summary>
    public unsafe void SavePicture(string path)
    {
        var (width, height) = (Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        var image = new Raylib_cs.Image
        {
            Data = Rlgl.ReadScreenPixels(width, height), Width = width, Height = height, Mipmaps = 1,
            Format = PixelFormat.UncompressedR8G8B8A8,
        };
        var isSaved = Raylib.ExportImage(image, path);
        Raylib.UnloadImage(image);
        if (!isSaved)
            throw new IOException($"The picture {path} could not be saved.");
    }

    public void Dispose()
    {
        if (_world != null)
            (_world.Renderer, _world.Screen.IsSeen) = (null, false);
        Renderer.Dispose();
        Raylib.CloseWindow();
    }

    private void OfferFigures(Counters counters)
    {
        counters.Define("Render", "SetPass Calls Count", () => Renderer.DrawCalls);
        counters.Define("Render", "Draw Calls Count", () => Renderer.DrawCalls);
        counters.Define("Render", "Vertices Count", () => Renderer.Quads * 4);
        counters.Define("Render", "Triangles Count", () => Renderer.Quads * 2);
    }

    private void TakeSize() => _world!.Screen.Size = new Vector2(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
}
