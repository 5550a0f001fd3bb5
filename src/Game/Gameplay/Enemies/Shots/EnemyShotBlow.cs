using Zorvel.Data;
using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Enemies;

/// <summary>The blast of an enemy's shot: it hurts the blocks and the hero, never other enemies.</summary>
public sealed class EnemyShotBlow : Component
{
    private readonly List<Collider> _contactResults = [];

    public void Init(DamageData damageData, float attackRadius)
    {
        if (damageData.Damage <= 0)
            return;
        World.Physics.OverlapCircle(Node.Position, attackRadius, ContactFilter.Of(PlayerLayers.PlayerTower), _contactResults);
        foreach (var contact in _contactResults)
            GameplayTools.GetHealthableByCollider(contact)?.TakeDamage(damageData);
    }
}
