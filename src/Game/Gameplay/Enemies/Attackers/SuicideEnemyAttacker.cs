/*
 * The first check that touches a target starts the Burn routine, which waits, hits and explodes;
 * later checks return early.
 */
using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Lights its fuse at the first touch and blows up a second later, dead or alive.</summary>
public sealed class SuicideEnemyAttacker : EnemyAttacker
{
    private const float SuicideDelay = 1;

    private bool _isLit;

    public override void Attack(IReadOnlyList<Healthable> allEnemies)
    {
        if (_isLit || allEnemies.Count == 0 || !TouchesTarget())
            return;
        InAttackNow = _isLit = true;
        PlaySound();
        StartRoutine(Burn());
    }

    /// <summary>
    /// Contacts that lead to no Healthable do not light the fuse.
    /// </summary>
    private bool TouchesTarget()
    {
        var contacts = GetContacts();
        for (var i = 0; i < contacts.Count; i++)
        {
            if (GameplayTools.GetHealthableByCollider(contacts[i]) != null)
                return true;
        }
        return false;
    }

    private IEnumerator<Pause> Burn()
    {
        yield return Pause.Seconds(SuicideDelay);
        // The area is read again, so a target that left during the delay is spared.
        HitAll(GetContacts());
        Explode();
    }
}
