using System.Numerics;

namespace Zorvel.Content.Scenery;

/// <summary>The street goes on in the shade beside the picture when a window is wide.</summary>
public sealed class Surround(World world)
{
    private static readonly string[] Drawings = ["city/street", "city/road", "city/front"];

    private static readonly Color Sky = Color.Hex("#3B3470");
    private static readonly Color Shade = Color.Hex("#6A5FA0");
    private static readonly Color Frame = Color.Hex("#2B1B33");
    private const float FrameWidth = 10;

    private bool _isLoading;

    public void Draw(DrawList list, Bounds window)
    {
        if (!_isLoading)
            world.Drawings.Load(Drawings).Forget();
        _isLoading = true;
        var picture = world.Screen.PictureUnits;
        list.Add(window, Matrix3x2.Identity, Sky);
        foreach (var name in Drawings)
            DrawStrip(list, window, world.Drawings[name], picture);
        list.Add(new Bounds(-FrameWidth, window.Bottom, picture.X + 2 * FrameWidth, window.Height), Matrix3x2.Identity, Frame);
    }

    /// <summary>Repeats a strip of the street to both sides, in line with the picture.</summary>
    private static void DrawStrip(DrawList list, Bounds window, Drawing drawing, Vector2 picture)
    {
        var top = picture.Y - drawing.Corner.Y;
        var first = MathF.Floor(window.Left / drawing.Size.X) * drawing.Size.X;
        for (var left = first; left < window.Right; left += drawing.Size.X)
            list.Add(drawing.Whole, new Bounds(left, top - drawing.Size.Y, drawing.Size.X, drawing.Size.Y), Matrix3x2.Identity, Shade);
    }
}
