/*
 * Asks physics for what lies in the weapon's box on the enemy layers, turns each collider into its
 * Healthable and hands that to the callback, which decides the damage. Colliders without a
 * Healthable are passed over.
 */
using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Weapons;

/// <summary>Hits everything that a weapon's box overlaps, each thing once.</summary>
public sealed class DealDamageInAreaWeaponCollider(AreaWeaponCollider areaWeaponCollider, Action<Healthable> weaponDealDamage)
{
    private readonly ContactFilter _weaponContactFilter = WeaponContactFilter.For(WeaponLayersType.onlyEnemy);
    /// <summary>
    /// Kept between passes, so that an attack that repeats many times a second does not need a new
    /// list each time.
    /// </summary>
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
