using Zorvel.Data;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Level;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Hurts by a blast, also where it lands on the road.</summary>
public sealed class EnemyBlowBullet : EnemyBullet
{
    /// <summary>An effect with an <see cref="EnemyShotBlow"/>.</summary>
    public required Template EnemyBlow { get; init; }

    public required float BlowRadius { get; init; }

    public override IEnumerable<Template?> Effects => [EnemyBlow];

    protected override void DealDamage(Healthable? target)
    {
        var blow = BulletsPoolService.GetBulletEffect(EnemyBlow);
        blow.Play(Node.Position, OrderInLayerConstants.EnemiesEffectsLayer);
        blow.Node.Need<EnemyShotBlow>().Init(DamageData, BlowRadius);
    }
}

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
