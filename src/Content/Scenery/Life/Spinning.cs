namespace Zorvel.Content.Scenery;

/// <summary>Turns a thing clockwise, so many degrees a second of game time; what turns alike stays in mesh.</summary>
public sealed class Spinning(float speed) : Component, IUpdate
{
    public void Update() => Node.LocalRotation = -speed * World.Clock.Time % 360;
}
