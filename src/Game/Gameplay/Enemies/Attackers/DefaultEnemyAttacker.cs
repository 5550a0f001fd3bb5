using Zorvel.Data;
using Zorvel.Gameplay.Combat;
using Zorvel.Services.Audio;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Hits everything within reach at once, at every check.</summary>
public class DefaultEnemyAttacker : EnemyAttacker
{
    private bool _firstAttack;

    public override void Attack(IReadOnlyList<Healthable> allEnemies)
    {
        InAttackNow = false;
        var contacts = GetContacts();
        for (var i = 0; i < contacts.Count; i++)
        {
            if (GameplayTools.GetHealthableByCollider(contacts[i]) is { } target)
                Hit(target);
        }
        if (IsTotalStoppable && InAttackNow && !_firstAttack)
            StayForGood();
    }

    private void Hit(Healthable target)
    {
        InAttackNow = true;
        target.TakeDamage(DamageData);
        if (SoundType != SoundType.None && target.HealthComponent.IsAlive)
            AudioService.PlaySound(SoundType);
    }

    private void StayForGood()
    {
        _firstAttack = true;
        var mover = Node.Need<SimpleEnemy>().Mover;
        mover.GetRigidBody2D().Freeze = Freeze.All;
        mover.SetStopper(true);
    }
}
