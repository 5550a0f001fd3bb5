using System.Numerics;

namespace Zorvel.Gameplay.Enemies;

/// <summary>The part of a look from which a beam leaves.</summary>
public abstract class BeamSource : Component, ILateUpdate
{
    public required BeamView Beam { get; init; }

    public required Node Muzzle { get; init; }

    /// <summary>Turns with the beam.</summary>
    public GunAim? Gun { get; init; }

    /// <summary>Where the beam points; none while it rests.</summary>
    public Vector2? AimPoint { get; set; }

    public virtual void LateUpdate()
    {
        if (Gun != null)
            Gun.Target = AimPoint;
        Beam.Point(Muzzle.Position, AimPoint ?? Muzzle.Position);
    }

    /// <summary>The beam leaves its enemy, who is drawn behind the tower, to be seen on it.</summary>
    protected override void OnStart() => Beam.Node.SetParent(Node.GetInParents<SimpleEnemy>()?.Node.Parent);

    protected override void OnDestroy() => Beam.Node.Destroy();
}
