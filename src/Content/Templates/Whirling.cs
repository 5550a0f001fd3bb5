namespace Zorvel.Content.Templates;

/// <summary>Turns against the clock, as fast as clips tell it.</summary>
public sealed class Whirling : Component, IUpdate
{
    /// <summary>Degrees a second.</summary>
    public float Speed { get; set; }

    public void Update() => Node.LocalRotation = (Node.LocalRotation + Speed * World.Clock.Delta) % 360;
}
