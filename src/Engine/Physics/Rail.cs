using System.Numerics;
using nkast.Aether.Physics2D.Dynamics.Joints;
using AetherBody = nkast.Aether.Physics2D.Dynamics.Body;
using AetherWorld = nkast.Aether.Physics2D.Dynamics.World;

namespace Engine;

/// <summary>Holds a body that may not move in one direction on a line, so that a crowd cannot push it off.</summary>
internal sealed class Rail
{
    private readonly AetherWorld _simulation;
    private readonly WheelJoint _joint;

    public Rail(AetherWorld simulation, AetherBody ground, AetherBody body, Freeze frozen)
    {
        Frozen = frozen;
        _simulation = simulation;
        var line = frozen == Freeze.X ? Vector2.UnitY : Vector2.UnitX;
        _joint = new WheelJoint(ground, body, body.Position, line.ToAether(), useWorldCoordinates: true) { Frequency = 0 };
        simulation.Add(_joint);
    }

    public Freeze Frozen { get; }

    /// <summary>Lays the line through another point.</summary>
    public void MoveTo(Vector2 position) => _joint.LocalAnchorA = position.ToAether();

    public void Remove() => _simulation.Remove(_joint);
}
