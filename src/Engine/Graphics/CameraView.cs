using System.Numerics;

namespace Engine;

/// <summary>
/// Looks at the world from its node. Viewport points run from (0, 0) at the lower left of the picture to (1, 1);
/// screen points are pixels of the window. A node scaled down comes closer, with everything that hangs on it.
/// </summary>
public sealed class CameraView : Component
{
    public Color Background { get; set; } = Color.Black;

    /// <summary>The part of the world by which the game goes: the same in every window.</summary>
    public Bounds View
    {
        get
        {
            var screen = World.Screen;
            var unit = Screen.Unit * Node.WorldScale.X;
            var size = screen.PictureUnits * unit;
            var top = Node.Position.Y + screen.ZeroRow * unit;
            var left = Node.Position.X - size.X / 2;
            return new Bounds(left, top - size.Y, size.X, size.Y);
        }
    }

    /// <summary>The part of the world that is drawn: a wide window shows more to both sides.</summary>
    public Bounds Seen
    {
        get
        {
            var (view, beside) = (View, World.Screen.Beside * Screen.Unit * Node.WorldScale.X);
            return new Bounds(view.Left - beside, view.Bottom, view.Width + 2 * beside, view.Height);
        }
    }

    /// <summary>World x of the edges of the picture.</summary>
    public float Left => View.Left;

    public float Right => View.Right;

    public Vector2 PixelSize => World.Screen.Picture.Size;

    public Vector2 WorldToViewport(Vector2 point)
    {
        var view = View;
        return (point - view.Min) / view.Size;
    }

    public Vector2 ViewportToWorld(Vector2 point)
    {
        var view = View;
        return view.Min + point * view.Size;
    }

    public Vector2 WorldToScreen(Vector2 point)
    {
        var picture = World.Screen.Picture;
        return picture.Min + WorldToViewport(point) * picture.Size;
    }

    public Bounds WorldToScreen(Bounds area) => new(WorldToScreen(area.Min), WorldToScreen(area.Max));

    public Vector2 ScreenToWorld(Vector2 point)
    {
        var picture = World.Screen.Picture;
        return ViewportToWorld((point - picture.Min) / picture.Size);
    }

    protected override void OnEnable() => World.Cameras.Add(this);

    protected override void OnDisable() => World.Cameras.Remove(this);
}

/// <summary>The enabled cameras; the one enabled last shows the game.</summary>
public sealed class Cameras
{
    private readonly List<CameraView> _cameras = [];

    public CameraView? Main => _cameras.Count > 0 ? _cameras[^1] : null;

    internal void Add(CameraView camera) => _cameras.Add(camera);

    internal void Remove(CameraView camera) => _cameras.Remove(camera);
}
