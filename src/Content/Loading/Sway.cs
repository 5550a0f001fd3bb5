namespace Zorvel.Content.Loading;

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
