using System.Numerics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>The one window of a process.</summary>
public sealed class Window : IDisposable
{
    public const int LeastWidth = 180;
    public const int LeastHeight = 320;

    /// <summary>Of the screen's height; the rest is for the title bar and the system's own bars.</summary>
    private const float MostOfScreen = 0.86f;

    private const float Widest = 16 / 9f;

    private static readonly TimeSpan LongestResize = TimeSpan.FromSeconds(1);

    private readonly WindowMessages _messages;
    private World? _world;
    private MouseCursor _cursor;
    private Display.LossHandler? _lossHandler;

    /// <param name="fitsScreen">It opens as large as the screen leaves room for; the size counts only where no screen tells its own.</param>
    /// <exception cref="WindowException">There is no screen; without a fitting driver the program ends at once.</exception>
    public Window(string title, int width, int height, bool fitsScreen = false)
    {
        using var display = new Display();
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        // Without the last one the library holds the program up while the window is minimised, and the game learns of it too late.
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint | ConfigFlags.AlwaysRunWindow | (fitsScreen ? ConfigFlags.HiddenWindow : 0));
        DriverCheck.OpenWindow(width, height, title);
        Raylib.SetExitKey(KeyboardKey.Null);
        Raylib.SetWindowMinSize(LeastWidth, LeastHeight);
        if (fitsScreen)
            FitScreen();
        Renderer = new Renderer();
        _messages = new WindowMessages(Input.NotePointer, () => _world?.Quit());
    }

    public Renderer Renderer { get; }

    public WindowInput Input { get; } = new();

    /// <summary>The player has asked to close the window.</summary>
    public bool ShouldClose { get; private set; }

    /// <summary>Nothing of it is seen, so nothing need be drawn.</summary>
    public bool IsMinimised { get; private set; }

    private static Vector2 Size => new(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());

    /// <summary>The largest window that a screen has room for, from upright to as wide as most screens are.</summary>
    public static Vector2 FirstSize(Vector2 screen)
    {
        var height = Math.Min(screen.Y * MostOfScreen, screen.X * Widest);
        var size = new Vector2(Math.Min(screen.X, height * Widest), height);
        return Vector2.Max(new Vector2((int)size.X, (int)size.Y), new Vector2(LeastWidth, LeastHeight));
    }

    /// <summary>Opens on a game, which gets the size of the window.</summary>
    public void Show(World world)
    {
        _world = world;
        world.Renderer = Renderer;
        world.Screen.IsSeen = true;
        Display.HandleLoss(_lossHandler = _ => EndWithoutScreen(world));
        OfferFigures(world.Counters);
        TakeSize();
    }

    /// <summary>Hears what the player did since the last time.</summary>
    public void Poll()
    {
        Input.Poll();
        // The window library forgets the request at its next poll.
        ShouldClose |= Raylib.WindowShouldClose();
        TakeSize();
        IsMinimised = Raylib.IsWindowMinimized();
        _world!.Screen.HasFocus = Raylib.IsWindowFocused() && !IsMinimised;
        ShowCursor(_world.PointerEvents.IsOverButton ? MouseCursor.PointingHand : MouseCursor.Default);
    }

    /// <summary>As if the player had drawn at its corner. Some sizes the system doesn't allow.</summary>
    public void Resize(int width, int height)
    {
        Raylib.SetWindowSize(width, height);
        SpinWait.SpinUntil(HasThatSize, LongestResize);
        // Until then the driver draws into the old one.
        Swap();
        TakeSize();

        bool HasThatSize()
        {
            Raylib.PollInputEvents();
            return (Raylib.GetRenderWidth(), Raylib.GetRenderHeight()) == (width, height);
        }
    }

    public unsafe void SetIcon(Pixels icon)
    {
        // The window library wants red first.
        var redFirst = MemoryMarshal.Cast<byte, uint>(icon.Data.AsSpan()).ToArray();
        foreach (ref var dot in redFirst.AsSpan())
            dot = dot & 0xFF00FF00 | (dot & 0xFF) << 16 | dot >> 16 & 0xFF;
        fixed (uint* data = redFirst)
        {
            Raylib.SetWindowIcon(new Raylib_cs.Image
            {
                Data = data, Width = icon.Width, Height = icon.Height, Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8,
            });
        }
    }

    /// <summary>Brings the drawn picture to the screen.</summary>
    public void Swap()
    {
        Renderer.Show(Size);
        Raylib.SwapScreenBuffer();
    }

    /// <summary>Saves what was drawn since the last swap.</summary>
    public unsafe void SavePicture(string path)
    {
        var size = Size;
        var (width, height) = ((int)size.X, (int)size.Y);
        Renderer.Show(size);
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
        _messages.Dispose();
        Raylib.CloseWindow();
    }

    private static int EndWithoutScreen(World world)
    {
        world.Log.Error("The screen is gone, so the game ends.");
        world.Quit();
        return 0;
    }

    private static void FitScreen()
    {
        var monitor = Raylib.GetCurrentMonitor();
        var screen = new Vector2(Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor));
        if (screen is { X: > 0, Y: > 0 })
        {
            var size = FirstSize(screen);
            var corner = Raylib.GetMonitorPosition(monitor) + (screen - size) / 2;
            Raylib.SetWindowSize((int)size.X, (int)size.Y);
            Raylib.SetWindowPosition((int)corner.X, (int)corner.Y);
        }
        Raylib.ClearWindowState(ConfigFlags.HiddenWindow);
    }

    private void OfferFigures(Counters counters)
    {
        counters.Define("Render", "SetPass Calls Count", () => Renderer.DrawCalls);
        counters.Define("Render", "Draw Calls Count", () => Renderer.DrawCalls);
        counters.Define("Render", "Vertices Count", () => Renderer.Quads * 4);
        counters.Define("Render", "Triangles Count", () => Renderer.Quads * 2);
    }

    private void ShowCursor(MouseCursor cursor)
    {
        if (_cursor == cursor)
            return;
        _cursor = cursor;
        Raylib.SetMouseCursor(cursor);
    }

    private void TakeSize()
    {
        var size = Size;
        // Until the next picture is drawn the last one would stand in a corner.
        if (_world!.Screen.Size != size && Renderer.Show(size))
            Raylib.SwapScreenBuffer();
        _world.Screen.Size = size;
    }
}

/// <summary>No window can be opened here; the message says to the player what is missing.</summary>
public sealed class WindowException(string message) : Exception(message);
