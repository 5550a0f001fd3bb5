using System.Numerics;

namespace Engine;

/// <summary>While it is on, pushes all bodies that overlap the colliders of its node.</summary>
public sealed class AreaForce : Component, IFixedUpdate
{
    private readonly List<Collider> _found = [];
    private readonly HashSet<Body> _pushed = [];

    public float Force { get; set; }

    /// <summary>The force counts for each unit of mass, so that light and heavy bodies fly alike.</summary>
    public bool IsAcceleration { get; set; }

    /// <summary>Where it pushes, in degrees; away from its own middle if none is given.</summary>
    public float? Angle { get; set; }

    public LayerMask Layers { get; set; } = LayerMask.All;

    public void FixedUpdate()
    {
        _pushed.Clear();
        foreach (var component in Node.ComponentList)
        {
            if (component is Collider area)
                Push(area);
        }
    }

    private void Push(Collider area)
    {
        area.Overlap(new ContactFilter(Layers), _found);
        foreach (var collider in _found)
        {
            if (collider.Body is { } body && _pushed.Add(body))
                body.AddForce(DirectionTo(body) * Force * (IsAcceleration ? body.Mass : 1));
        }
    }

    private Vector2 DirectionTo(Body body)
    {
        if (Angle is { } angle)
            return Angles.Direction(angle);
        var way = body.Position - Node.Position;
        return way == Vector2.Zero ? Vector2.UnitY : Vector2.Normalize(way);
    }
}
