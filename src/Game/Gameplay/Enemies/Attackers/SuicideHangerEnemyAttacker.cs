/*
 * Each attack check looks at contacts first: a hit or a touch of the middle road makes it explode.
 * Only without either may it drop, which frees its body to physics so that a later check can find
 * contacts. Falling begins once, and the rope is let go in the same step, also when it dies while
 * still hanging.
 */
using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Drops from its rope when the tower comes under it, and blows up on whatever it meets.</summary>
public sealed class SuicideHangerEnemyAttacker : EnemyAttacker
{
    private const float DropDistance = 1.3f;
    private const int RopeBehind = 20;

    private bool _isFalling;

    public override void Init(float attackPower, AttackDescription description)
    {
        base.Init(attackPower, description);
        TargetLayers |= LayerMask.Of(PlayerLayers.Road2);
        Enemy.OnDied += HideRope;
    }

    public override void Attack(IReadOnlyList<Healthable> allEnemies)
    {
        var contacts = GetContacts();
        InAttackNow = HitAll(contacts) || TouchesRoad(contacts);
        // The distance is signed, so it also drops when the first target is already past it: -2 is
        // less than 1.3.
        if (InAttackNow)
            Explode();
        else if (!_isFalling && allEnemies.Count > 0 && Node.Position.X - allEnemies[0].Node.Position.X < DropDistance)
            Drop();
    }

    private static bool TouchesRoad(IReadOnlyList<Collider> contacts)
    {
        for (var i = 0; i < contacts.Count; i++)
        {
            if (contacts[i].Node.Tag == PlayerTags.MiddleRoad)
                return true;
        }
        return false;
    }

    private void Drop()
    {
        HideRope();
        PlaySound();
        var animator = Enemy.EnemyAnimator.Anim;
        animator.SetLayerWeight("legs", 0);
        animator.SetLayerWeight("base", 0);
        animator.CrossFade("Fall", 0.1f);
        Enemy.Mover.Body.IsKinematic = false;
    }

    private void HideRope()
    {
        if (_isFalling)
            return;
        // Set before the look for a rope, so that an enemy without one does not drop again at the
        // next check.
        _isFalling = true;
        if (Description.HangRope is not { } rope)
            return;
        // Moved to the enemy's parent, the rope keeps its place while the enemy falls.
        rope.Node.SetParent(Node.Parent, keepWorldPlace: true);
        rope.SetSortingOrder(SortingOrder - RopeBehind);
        rope.HideRope();
    }
}
