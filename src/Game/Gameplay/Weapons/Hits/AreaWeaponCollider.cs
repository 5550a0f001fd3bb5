using System.Numerics;
using Zorvel.Gameplay.Combat;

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

/// <summary>Hits everything that a weapon's box overlaps, each thing once.</summary>
public sealed class DealDamageInAreaWeaponCollider(AreaWeaponCollider areaWeaponCollider, Action<Healthable> weaponDealDamage)
{
    private readonly ContactFilter _weaponContactFilter = WeaponContactFilter.For(WeaponLayersType.onlyEnemy);
    private readonly List<Collider> _contactResults = [];

    public void DealDamage()
    {
        areaWeaponCollider.AttackCollider.Overlap(_weaponContactFilter, _contactResults);
        foreach (var collider in _contactResults)
        {
            if (GameplayTools.GetHealthableByCollider(collider) is { } enemy)
                weaponDealDamage(enemy);
        }
    }
}
