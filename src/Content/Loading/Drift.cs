namespace Zorvel.Content.Loading;

/// <summary>Lets a strip of scenery pass to the left without end; it repeats after its length.</summary>
public sealed class Drift(float speed, float length) : UiComponent, IUpdate
{
    public void Update()
    {
        var x = Rect.AnchoredPosition.X - speed * World.Clock.RealDelta;
        Rect.AnchoredPosition = Rect.AnchoredPosition with { X = x < -length ? x + length : x };
    }
}
