using System.Numerics;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Turns the joint of an enemy's gun, which points left, after a point.</summary>
public sealed class GunAim : Component, ILateUpdate
{
    /// <summary>After three of its time constants little of a turn is left.</summary>
    private const float Settling = 3;

    /// <summary>None lets it return to its rest.</summary>
    public Vector2? Target { get; set; }

    /// <summary>How far it can be raised, below 0, and lowered, in degrees.</summary>
    public (float Least, float Most) Limits { get; init; } = (-35, 35);

    /// <summary>How far it is drawn lowered; below 0, raised.</summary>
    public float DrawnAngle { get; init; }

    public float RotateToTargetTime { get; init; } = 0.25f;

    public float RotateToDefaultTime { get; init; } = 0.4f;

    public void LateUpdate()
    {
        var wanted = Target is { } target
            ? Math.Clamp(Angles.Between((Node.Parent?.Rotation ?? 0) + DrawnAngle, Angles.Of(Node.Position - target)), Limits.Least, Limits.Most)
            : 0;
        var seconds = Target == null ? RotateToDefaultTime : RotateToTargetTime;
        Node.LocalRotation = Angles.Blend(Node.LocalRotation, wanted, Settling * World.Clock.Delta / seconds);
    }
}
