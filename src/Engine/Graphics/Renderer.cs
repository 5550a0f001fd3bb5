using System.Numerics;
using Raylib_cs;

namespace Engine;

/// <summary>Draws the game into the window, from edge to edge.</summary>
public sealed unsafe class Renderer : IRenderer, IDisposable
{
    private const uint Colors = 0x4000;

    /// <summary>Of a pixel, which a driver without a graphics card can just tell apart.</summary>
    private const float LeastStep = 1 / 256f;

    /// <summary>The window library would clear the depth too, which nothing uses, and which takes a software driver longer than the colours.</summary>
    private readonly delegate* unmanaged<uint, void> _clear = (delegate* unmanaged<uint, void>)GraphicsLibrary.Find("glClear");

    private readonly DrawOrder _order = new();
    private readonly Backdrop _backdrop = new();
    private readonly DrawList _list;
    private readonly QuadPrinter _printer = new(TextureChoice.Best());
    private readonly Overlay _overlay;
    private readonly FlatCanvas? _canvas = GraphicsLibrary.DrawsByProcessor ? new FlatCanvas() : null;

    internal Renderer()
    {
        _list = new DrawList { Backdrop = _backdrop };
        _overlay = new Overlay(_list);
    }

    public int DrawCalls { get; private set; }

    public int Quads { get; private set; }

    public void Draw(World world)
    {
        var screen = world.Screen;
        screen.ShowsPicture = true;
        DrawCalls = Quads = 0;
        Rlgl.DrawRenderBatchActive();
        _canvas?.Begin(screen.Size);
        Rlgl.ClearColor(0, 0, 0, 255);
        _clear(Colors);
        if (world.Cameras.Main is { } camera)
        {
            DrawGame(world, screen, camera);
            Rlgl.Viewport(0, 0, (int)screen.Size.X, (int)screen.Size.Y);
            DrawOverlays(world);
        }
        _canvas?.Finish();
    }

    /// <summary>Brings to the window what was drawn beside it, for lack of a graphics card; again if its size has changed.</summary>
    /// <returns>False if the window itself was drawn into.</returns>
    internal bool Show(Vector2 size) => _canvas?.Show(size) == true;

    public void Dispose()
    {
        _printer.Dispose();
        _backdrop.Dispose();
        _canvas?.Dispose();
    }

    private void DrawGame(World world, Screen screen, CameraView camera)
    {
        var area = screen.Drawn;
        var (left, bottom) = ((int)MathF.Round(area.Left), (int)MathF.Round(area.Bottom));
        var (width, height) = ((int)MathF.Round(area.Width), (int)MathF.Round(area.Height));
        if (_canvas != null)
            bottom = (int)screen.Size.Y - bottom - height;
        var seen = camera.Seen;
        Rlgl.Viewport(left, bottom, width, height);
        Rlgl.EnableScissorTest();
        Rlgl.Scissor(left, bottom, width, height);
        var background = camera.Background;
        Rlgl.ClearColor((byte)(background.R * 255), (byte)(background.G * 255), (byte)(background.B * 255), 255);
        _clear(Colors);
        Rlgl.DisableScissorTest();

        _backdrop.Place(left, bottom, width, height, Turn(seen, height));
        _list.Clear();
        _list.View = seen;
        _order.Draw(world, _list);
        _list.View = null;
        _list.LeaveOutUnseen(seen, new Vector2(width, height));
        Print(Turn(seen, height), _canvas);
    }

    private void DrawOverlays(World world)
    {
        if (_order.Overlays.Count == 0)
            return;
        _list.Clear();
        _overlay.Begin(world);
        foreach (var component in _order.Overlays)
            component.Draw(_overlay);
        Print(Turn(new Bounds(Vector2.Zero, world.Screen.Size), world.Screen.Size.Y));
    }

    private void Print(Bounds view, FlatCanvas? canvas = null)
    {
        _printer.Print(_list, view, canvas);
        DrawCalls += _list.Batches.Count;
        Quads += _list.Vertices.Length / 4;
    }

    /// <summary>Turns a view upside down if the canvas is. The step gives what ends within a row of pixels to the same row as a window would.</summary>
    private Bounds Turn(Bounds view, float rows) =>
        _canvas == null ? view : new Bounds(view.Left, view.Top + view.Height / rows * LeastStep, view.Width, -view.Height);
}

/// <summary>Draws the present state of a game; a game without a window has none.</summary>
public interface IRenderer
{
    void Draw(World world);
}
