/*
 * Deals one round of area damage each time its node is enabled, so waking the node is the trigger.
 * EnemyAttacker hands over the power through Init when it is set up, and its Explode later wakes
 * the node. Init has to come first, since the power is 0 until then.
 */
using Zorvel.Data;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Level;

namespace Zorvel.Gameplay.Enemies;

/// <summary>A round blast, whenever its node wakes.</summary>
public sealed class EnemyExplosionAttackComponent : Component, IUsesPools
{
    private readonly List<Collider> _contactResults = [];

    [Inject] private readonly IBulletsPoolService _bulletsPoolService = null!;

    private float _attackPower;

    public event Action? Exploded;

    public required float DamageRadius { get; init; }

    /// <summary>Its part of the enemy's attack power.</summary>
    public required float DamageFactor { get; init; }

    public required ContactFilter ContactFilter { get; init; }

    public HitEffect? Flash { get; init; }

    IEnumerable<Template?> IUsesPools.Effects => [Flash?.Template];

    public void Init(float attackPower) => _attackPower = attackPower;

    protected override void OnEnable()
    {
        Flash?.Play(_bulletsPoolService, Node.Position, OrderInLayerConstants.EnemyDiedEffect);
        World.Physics.OverlapCircle(Node.Position, DamageRadius, ContactFilter, _contactResults);
        foreach (var contact in _contactResults)
        {
            if (GameplayTools.GetHealthableByCollider(contact) is not { } target)
                continue;
            // Marked victims die whatever health they have left; others take a share, so power 40
            // with factor 0.5 deals 20.
            if (contact.Get<DeadlyFriendlyFire>() != null)
                target.ForceKill();
            else
                target.TakeDamage(new DamageData(_attackPower * DamageFactor, DamageType.AOE));
        }
        // Raised after the damage is dealt, even if the circle caught nobody.
        Exploded?.Invoke();
    }
}

/// <summary>Marks enemies that die of the explosions of others.</summary>
public sealed class DeadlyFriendlyFire : Component;
