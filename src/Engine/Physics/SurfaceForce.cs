using System.Numerics;

namespace Engine;

/// <summary>
/// Makes a solid collider carry along what touches it, like a belt round its edge: with a positive speed to the
/// right on its top, down its right side, and so on.
/// </summary>
public sealed class SurfaceForce : Component, IFixedUpdate
{
    private readonly List<Contact> _contacts = [];

    /// <summary>The collider whose edge is the belt.</summary>
    public required Collider Surface { get; init; }

    public float Speed { get; set; }

    /// <summary>How much of the missing speed a body gets in each step.</summary>
    public float Strength { get; set; } = 0.1f;

    public LayerMask Layers { get; set; } = LayerMask.All;

    public void FixedUpdate()
    {
        _contacts.Clear();
        Surface.CollectContacts(_contacts);
        foreach (var (_, other, normal) in _contacts)
        {
            if (other.Body is not { } body || !Layers.Has(other.Node.Layer))
                continue;
            var along = new Vector2(normal.Y, -normal.X);
            var missing = Speed - Vector2.Dot(body.Velocity - (Surface.Body?.Velocity ?? default), along);
            body.AddImpulse(along * (missing * Strength * body.Mass));
        }
    }
}
