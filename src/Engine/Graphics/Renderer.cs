using System.Numerics;
using Raylib_cs;

namespace Engine;

/// <summary>Draws the game into the window: the room beside the picture, then the picture in the order of the scale.</summary>
public sealed class Renderer : IRenderer, IDisposable
{
    private readonly DrawOrder _order = new();
    private readonly DrawList _list = new();
    private readonly QuadPrinter _printer = new();

    /// <summary>Fills the window where it is wider or higher than the picture.</summary>
    public Sprite? Surround { get; set; }

    public int DrawCalls { get; private set; }

    public int Quads { get; private set; }

    public void Draw(World world)
    {
        var screen = world.Screen;
        DrawCalls = Quads = 0;
        Rlgl.DrawRenderBatchActive();
        Rlgl.ClearColor(0, 0, 0, 255);
        Rlgl.ClearScreenBuffers();
        DrawSurround(screen);
        if (world.Cameras.Main is { } camera)
            DrawPicture(world, screen, camera);
        Rlgl.Viewport(0, 0, (int)screen.Size.X, (int)screen.Size.Y);
    }

    public void Dispose() => _printer.Dispose();

    private void DrawPicture(World world, Screen screen, CameraView camera)
    {
        var (left, bottom) = ((int)MathF.Round(screen.Picture.Left), (int)MathF.Round(screen.Picture.Bottom));
        var (width, height) = ((int)MathF.Round(screen.Picture.Width), (int)MathF.Round(screen.Picture.Height));
        Rlgl.Viewport(left, bottom, width, height);
        Rlgl.EnableScissorTest();
        Rlgl.Scissor(left, bottom, width, height);
        var background = camera.Background;
        Rlgl.ClearColor((byte)(background.R * 255), (byte)(background.G * 255), (byte)(background.B * 255), 255);
        Rlgl.ClearScreenBuffers();
        Rlgl.DisableScissorTest();

        _list.Clear();
        _order.Draw(world, _list);
        Print(camera.View);
    }

    private void DrawSurround(Screen screen)
    {
        if (Surround == null || screen.Picture.Size == screen.Size)
            return;
        Rlgl.Viewport(0, 0, (int)screen.Size.X, (int)screen.Size.Y);
        var scale = Math.Max(screen.Size.X / Surround.Size.X, screen.Size.Y / Surround.Size.Y);
        _list.Clear();
        _list.Add(Surround, Bounds.Around(screen.Size / 2, Surround.Size * scale), Matrix3x2.Identity, Color.White);
        Print(new Bounds(Vector2.Zero, screen.Size));
    }

    private void Print(Bounds view)
    {
        _printer.Print(_list, view);
        DrawCalls += _list.Batches.Count;
        Quads += _list.Vertices.Length / 4;
    }
}
