/*
 * Each DealDamage call collects the overlapped colliders once, then reports enemies and road
 * contact from that same list through the two callbacks.
 */
using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Weapons;

/// <summary>A ball meets all the enemies that it overlaps, and after them any road, however flat it flies.</summary>
public sealed class DealDamageInRigidbodyForPlasmaball(
    Body rigidbody, WeaponLayersType layersType, Action<Healthable> weaponDealDamage, Action onContactGround)
    : IDealDamageInRigidbody
{
    private readonly ContactFilter _weaponContactFilter = WeaponContactFilter.For(layersType);
    private readonly List<Collider> _contactResults = [];

    public void DealDamage()
    {
        rigidbody.Overlap(_weaponContactFilter, _contactResults);
        // An enemy is reported again on each call while the overlap lasts; hitting him only once
        // is up to the callback.
        foreach (var collider in _contactResults)
        {
            if (GameplayTools.GetHealthableByCollider(collider) is { } enemy)
                weaponDealDamage(enemy);
        }
        // Touching two roads together still gives one ground call.
        if (_contactResults.Exists(static collider => collider.Node.Tag is PlayerTags.BottomRoad or PlayerTags.MiddleRoad or PlayerTags.UpperRoad))
            onContactGround();
    }
}
