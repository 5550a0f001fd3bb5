namespace Engine;

/// <summary>
/// Makes a solid collider carry along what rubs against it, like a belt round its edge: with a positive speed to
/// the right on its top, down on its right side, and so on. Friction decides how much it can carry.
/// </summary>
public sealed class MovingSurface : Component, IFixedUpdate
{
    /// <summary>The collider whose edge moves.</summary>
    public required Collider Collider { get; init; }

    public float Speed { get; set; }

    /// <summary>What it carries.</summary>
    public LayerMask Layers { get; set; } = LayerMask.All;

    public void FixedUpdate() => Collider.MoveSurface(Speed, Layers);
}
