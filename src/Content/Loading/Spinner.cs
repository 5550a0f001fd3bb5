namespace Zorvel.Content.Loading;

/// <summary>Turns its node, so many degrees a second.</summary>
public sealed class Spinner(float speed) : Component, IUpdate
{
    public void Update() => Node.LocalRotation += speed * World.Clock.RealDelta;
}
