using System.Numerics;
using Zorvel.Framework.Extensions;

namespace Zorvel.Gameplay.Enemies;

/// <summary>A box that goes with its node, for finding what is inside.</summary>
public abstract class BaseAttackAreaComponent : Component
{
    /// <summary>The box, counted from the node.</summary>
    public required Bounds Area { get; init; }

    /// <summary>The box in the world, before it is turned.</summary>
    public abstract Bounds GetArea { get; }

    /// <summary>How far the box is turned round its middle, in degrees.</summary>
    public virtual float GetAngle => 0;

    /// <summary>When the enemy is made.</summary>
    public virtual void Init()
    {
    }

    protected Bounds At(Vector2 center) => Bounds.Around(Node.Position + center, Area.Size);
}

/// <summary>An upright attack area.</summary>
public sealed class AttackAreaComponent : BaseAttackAreaComponent
{
    public override Bounds GetArea => At(Area.Center);
}

/// <summary>An attack area that turns with a limb or a weapon.</summary>
public sealed class AngleAttackAreaComponent : BaseAttackAreaComponent
{
    public required Node AngleRefTransform { get; init; }

    public override Bounds GetArea => At(Area.Center);

    public override float GetAngle => AngleRefTransform.Rotation;
}

/// <summary>An attack area that lies farther ahead for one enemy than for another.</summary>
public sealed class RandomAttackAreaComponent : BaseAttackAreaComponent
{
    private Vector2 _center;

    public required float MaxRandomCenterOffset { get; init; }

    public override Bounds GetArea => At(_center);

    public override void Init() =>
        _center = Area.Center with { X = RandomExtensions.GetRandom(Area.Center.X, MaxRandomCenterOffset) };
}

/// <summary>Lets each enemy of a kind stop at another distance.</summary>
public sealed class DistColliderRandomizer : Component
{
    public required Node ColliderTrans { get; init; }

    public required float RandomizeValue { get; init; }

    protected override void OnStart() => ColliderTrans.LocalPosition =
        new Vector2(RandomExtensions.GetRandom(-RandomizeValue, RandomizeValue), ColliderTrans.LocalPosition.Y);
}
