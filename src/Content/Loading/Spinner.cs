namespace Zorvel.Content.Loading;

/// <summary>Turns its node, so many degrees a second.</summary>
public sealed class Spinner(float speed) : Component, IUpdate
{
    public void Update() => Node.LocalRotation += speed * World.Clock.RealDelta;
}

/// <summary>Lets a strip of scenery pass to the left without end; it repeats after its length.</summary>
public sealed class Drift(float speed, float length) : UiComponent, IUpdate
{
    public void Update()
    {
        var x = Rect.AnchoredPosition.X - speed * World.Clock.RealDelta;
        Rect.AnchoredPosition = Rect.AnchoredPosition with { X = x < -length ? x + length : x };
    }
}

/// <summary>Rocks its node to and fro, like something tall on a bad road.</summary>
public sealed class Sway(float degrees, float seconds, float lift = 0, float phase = 0) : UiComponent, IUpdate
{
    private float _restHeight;

    public void Update()
    {
        var turn = (World.Clock.RealTime / seconds + phase) * MathF.Tau;
        Node.LocalRotation = MathF.Sin(turn) * degrees;
        Rect.AnchoredPosition = Rect.AnchoredPosition with { Y = _restHeight + MathF.Abs(MathF.Sin(turn * 2)) * lift };
    }

    protected override void OnCreate() => _restHeight = Rect.AnchoredPosition.Y;
}
