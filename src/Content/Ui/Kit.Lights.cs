using System.Numerics;
using Zorvel.Content.Loading;

namespace Zorvel.Content.Ui;

public sealed partial class Kit
{
    private const int Rays = 14;

    /// <summary>Dims the game and lets warm light shine behind something great.</summary>
    /// <param name="height">How far above the middle of the screen the light stands.</param>
    public RectNode Glory(float height) => new RectNode("Glory")
    {
        Cloth("2B1F6BF4"),
        RayWheel("8E74FF", 0.5f, 1700, 3, fillsWindow: true).At(0, height),
        new RectNode("Blaze") { Drawing("effects/blaze") }.Sized(1500, 1500).At(0, height),
        RayWheel("FFF0A8", 0.75f, 860, -4).At(0, height),
    }.Filling();

    /// <summary>Soft light of one colour.</summary>
    public RectNode Glow(string color, float size, float alpha) => new RectNode("Glow") { Drawing("effects/halo", color, alpha) }.Sized(size, size);

    /// <summary>Rays that turn slowly, so many degrees a second.</summary>
    /// <param name="fillsWindow">They grow with the window, so that they reach its corners as they do those of the picture.</param>
    public RectNode RayWheel(string color, float alpha, float length, float speed, bool fillsWindow = false)
    {
        var wheel = new RectNode("Rays") { new Spinner(speed) }.Sized(0, 0);
        for (var i = 0; i < Rays; i++)
        {
            var ray = new RectNode("Ray") { Drawing("effects/ray", color, alpha) }.Sized(length * 0.24f, length).Pivoted(Anchor.Bottom);
            ray.AnchoredPosition = Vector2.Zero;
            wheel.Add(ray.Turned(i * 360f / Rays));
        }
        if (fillsWindow)
            wheel.Add(new GrowsWithWindow());
        return wheel;
    }
}

/// <summary>Scales its node as much as the window's diagonal exceeds that of the picture.</summary>
/// <param name="onlyWider">By their widths, and only in width.</param>
public sealed class GrowsWithWindow(bool onlyWider = false) : FitsWindow
{
    protected override void Fit()
    {
        var picture = World.Screen.PictureUnits;
        var seen = picture with { X = picture.X + 2 * World.Screen.Beside };
        Node.LocalScale = onlyWider ? new Vector2(seen.X / picture.X, 1) : new Vector2(seen.Length() / picture.Length());
    }
}

/// <summary>Lets a light run over the image of its node now and then, to draw the eye.</summary>
public sealed class Glints(Shine shine) : Component, IUpdate
{
    private const float Pause = 3.4f;
    private const float Seconds = 0.7f;

    private float _time;

    public void Update()
    {
        _time = (_time + World.Clock.RealDelta) % (Pause + Seconds);
        shine.Offset = Math.Clamp(_time - Pause, 0, Seconds) / Seconds * 2 - 1;
    }
}
