namespace Zorvel.Content.Templates.Bosses;

/// <summary>Points a gun that is drawn looking left at a target, as far as clips let it.</summary>
public sealed class Aiming(Node target) : Component, ILateUpdate
{
    public float Weight { get; set; }

    public void LateUpdate() => Node.LocalRotation = Weight * Angles.Between(Node.Parent!.Rotation, Angles.Of(Node.Position - target.Position));
}
