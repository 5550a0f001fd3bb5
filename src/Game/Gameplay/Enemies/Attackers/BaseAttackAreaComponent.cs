using System.Numerics;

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
