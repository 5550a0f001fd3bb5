using System.Numerics;

namespace Zorvel.Gameplay.Weapons;

/// <summary>The box in which a weapon hurts. Buffs and boosters change its size.</summary>
public sealed class AreaWeaponCollider : Component
{
    private Vector2 _baseColliderSize;

    public required BoxCollider AttackCollider { get; init; }

    public Vector2 ColliderSize => AttackCollider.Size;

    public void MultiplySize(float val) => SetSize(_baseColliderSize * val);

    /// <summary>The box keeps its rear edge, at the weapon's mouth.</summary>
    public void SetSize(Vector2 size)
    {
        AttackCollider.Offset += new Vector2((size.X - ColliderSize.X) / 2, 0);
        AttackCollider.Size = size;
    }

    protected override void OnCreate() => _baseColliderSize = ColliderSize;
}
