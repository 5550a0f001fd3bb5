/*
 * Each check strikes the targets in the attack area through HitAll, and the first success can pin
 * the enemy for good.
 */
using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Hits everything within reach at once, at every check.</summary>
public class DefaultEnemyAttacker : EnemyAttacker
{
    public override void Attack(IReadOnlyList<Healthable> allEnemies)
    {
        InAttackNow = HitAll(GetContacts());
        if (IsTotalStoppable && InAttackNow && !FirstAttack)
            StayForGood();
    }

    protected override void Hit(Healthable target)
    {
        // Damage goes first, so a killing blow stays silent.
        base.Hit(target);
        if (target.HealthComponent.IsAlive)
            PlaySound();
    }

    protected override void OnDestroy() => AudioService.TryStopSound(SoundType);
}
