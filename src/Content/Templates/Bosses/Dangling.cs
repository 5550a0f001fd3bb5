using System.Numerics;

namespace Zorvel.Content.Templates.Bosses;

/// <summary>Lets a loose part trail behind what carries it, swing past and settle.</summary>
/// <param name="arm">From the joint to the middle of the part.</param>
public sealed class Dangling(Vector2 arm, float mostDegrees) : Component, ILateUpdate
{
    private const float Stiffness = 150;
    private const float Damping = 6;

    private Vector2 _middle;
    private Vector2 _velocity;

    private Vector2 Rest => Node.Parent!.PointToWorld(arm);

    public void LateUpdate()
    {
        var (rest, joint) = (Rest, Node.Position);
        _middle = Approach.Springily(_middle, rest, ref _velocity, Stiffness, Damping, World.Clock.Delta);
        var (along, off) = (rest - joint, _middle - rest);
        var sideways = (along.X * off.Y - along.Y * off.X) / Math.Max(along.LengthSquared(), 0.01f) * Angles.ToDegrees;
        Node.LocalRotation = mostDegrees * MathF.Tanh(sideways / mostDegrees);
    }

    protected override void OnStart() => _middle = Rest;
}
