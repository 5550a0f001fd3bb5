namespace Zorvel.Content.Ui;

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
