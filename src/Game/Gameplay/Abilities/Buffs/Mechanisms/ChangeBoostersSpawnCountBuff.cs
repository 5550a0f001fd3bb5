/*
 * Swaps the booster's mechanism, once, for one of the weapon's kind that throws a larger volley.
 */
using Zorvel.Data;
using Zorvel.Gameplay.Abilities.Boosters;

namespace Zorvel.Gameplay.Abilities.Buffs;

/// <summary>The booster throws more saws, boomerangs, waves or shells.</summary>
public sealed class ChangeBoostersSpawnCountBuff(ExtraBulletBuffData data) : BuffComponent
{
    public override void Initialize()
    {
        var booster = Node.Need<ThrowingBoosterComponent>();
        // A copy with the raised count: 3 and a value of 2 make 5.
        var volley = booster.MechanismData with { Count = booster.MechanismData.Count + data.Value };
        var extraDamage = data.ExtraBulletDamagePercents / 100f;
        // Boomerangs are told the number added, saws and plasma the total; plasma takes no extra
        // damage and also serves every kind not listed.
        booster.ReplaceMechanism(Weapon.WeaponType switch
        {
            WeaponType.Saw => new DoubleSawBoosterMechanism(volley, volley.Count, extraDamage),
            WeaponType.Boomerang => new MultipleBoomerangBoosterMechanism(volley, extraDamage, data.Value),
            WeaponType.Shocker => new MultipleShockerBoosterMechanism(volley, extraDamage),
            _ => new MultiplePlasmaGunBoosterMechanism(volley, volley.Count),
        });
    }
}
