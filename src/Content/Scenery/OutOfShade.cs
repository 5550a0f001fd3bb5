using System.Numerics;

namespace Zorvel.Content.Scenery;

/// <summary>
/// Lets an enemy run out of the shade beside the picture: he comes into being near its edge, where a wide window would show him
/// appear, so he is shown farther away at first, and catches up with himself before he reaches the picture.
/// </summary>
public sealed class OutOfShade : Component, ITint, IUpdate
{
    private const float Farthest = 5;
    private const float LongestRun = 1.4f;
    private const float AppearsIn = 0.4f;

    private static readonly Color Shade = SideShade.Dark.WithAlpha(0);

    private float _way;
    private float _time;

    public Color Tint { get; private set; } = Shade;

    public Vector2 Shift { get; private set; }

    private float WayToPicture => World.Cameras.Main is { } camera ? Node.Position.X - camera.Right : 0;

    public void Update()
    {
        _time += World.Clock.Delta;
        Show();
    }

    protected override void OnStart()
    {
        _way = WayToPicture;
        Show();
    }

    private void Show()
    {
        var left = Math.Min(WayToPicture / _way, 1 - _time / LongestRun);
        if (World.Screen.Beside == 0 || _way <= 0 || left <= 0)
        {
            Enabled = false;
            return;
        }
        Shift = new Vector2(Farthest * left * left, 0);
        Tint = Color.Lerp(Shade, Color.White, Math.Min(_time / AppearsIn, 1));
    }
}
