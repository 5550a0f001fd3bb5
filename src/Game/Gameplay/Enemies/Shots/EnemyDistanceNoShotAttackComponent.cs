/*
 * Strikes without a bullet: ShotEvent asks physics for the colliders in the attack area's box and
 * deals the attacker's damage to the healthables found through them. Init has to come first, as it
 * readies the area and stores the attacker that supplies the filter and the damage.
 * PlayAttackParticle is only for show and hurts nobody.
 */
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Level;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Hurts all targets in a box of its own at once, as a breath of fire does.</summary>
public sealed class EnemyDistanceNoShotAttackComponent : EnemyDistanceAttackComponent, IUsesPools
{
    private readonly List<Collider> _contactResults = [];

    [Inject] private readonly IBulletsPoolService _bulletsPoolService = null!;

    public required BaseAttackAreaComponent AttackAreaComponent { get; init; }

    public required HitEffect OnHitEffect { get; init; }

    public IReadOnlyList<ParticleSystem> AttackParticles { get; init; } = [];

    /// <summary>
    /// Announced so that BulletsPoolService.Initialize can warm up this effect's pool; Bullets
    /// keeps its empty default.
    /// </summary>
    IEnumerable<Template?> IUsesPools.Effects => [OnHitEffect.Template];

    public override void Init(ShootableEnemyAttacker shootableAttacker)
    {
        AttackAreaComponent.Init();
        base.Init(shootableAttacker);
    }

    public override void ShotEvent()
    {
        if (!ShootableAttacker.CanShoot)
            return;
        var box = AttackAreaComponent.GetArea;
        World.Physics.OverlapBox(box.Center, box.Size, 0, ShootableAttacker.ContactFilter, _contactResults);
        foreach (var contact in _contactResults)
        {
            // A collider that leads to no healthable gets neither effect nor damage.
            if (GameplayTools.GetHealthableByCollider(contact) is not { } target)
                continue;
            OnHitEffect.Play(_bulletsPoolService, target.DamageColliderComponent.Center, OrderInLayerConstants.FrontElephantEffect);
            target.TakeDamage(ShootableAttacker.DamageData);
        }
        World.Events.Add(ShootableAttacker.Node.Name, "breathes");
    }

    public void PlayAttackParticle()
    {
        foreach (var particles in AttackParticles)
            particles.Play();
    }
}
