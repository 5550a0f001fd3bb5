using System.Numerics;
using Zorvel.Framework.Extensions;

namespace Zorvel.Gameplay.Combat;

/// <summary>The one collider through which a thing is hit, and at which weapons aim.</summary>
public sealed class DamageColliderComponent : Component
{
    public Collider? DamageCollider { get; set; }

    public Node DamageableTransform => DamageCollider?.Node ?? Node;

    /// <summary>Where weapons aim.</summary>
    public Vector2 Center => DamageCollider?.Bounds.Center ?? Node.Position;

    /// <summary>Somewhere in the middle half of the collider.</summary>
    public Vector2 GetRandomDamagePoint() =>
        DamageCollider == null ? Node.Position : RandomExtensions.RandomPointInBounds(DamageCollider.Bounds);
}
