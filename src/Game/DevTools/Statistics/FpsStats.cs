namespace Zorvel.DevTools;

/// <summary>Counts the pictures of a second, in the upper left corner of the window.</summary>
public sealed class FpsStats : Component, IOverlay
{
    private const float UpdateInterval = 0.2f;

    private float _time;
    private int _frames;

    public string Text { get; private set; } = "FPS: 0";

    public void Draw(Overlay overlay)
    {
        Count(World.Clock.MeasuredFrame);
        overlay.Rectangle(10, 10, 185, 60, new Color(0.5f, 0.5f, 0.5f));
        overlay.Label(20, 10, 185, 60, Text, 45, Color.Black);
    }

    /// <summary>Frames pass sixty times a second whatever the load, so pictures are counted.</summary>
    public void Count(float pictureSeconds)
    {
        _time += pictureSeconds;
        _frames++;
        if (_time < UpdateInterval)
            return;
        Text = $"FPS: {(int)(_frames / _time)}";
        (_time, _frames) = (0, 0);
    }
}
