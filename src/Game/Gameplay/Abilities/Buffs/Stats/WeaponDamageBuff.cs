/*
 * Adds one multiplier to the weapon's attack power, once, when initialized.
 */
using Zorvel.Data;
using Zorvel.Gameplay.Stats;

namespace Zorvel.Gameplay.Abilities.Buffs;

/// <summary>Harder hits.</summary>
public sealed class WeaponDamageBuff(SingleValueBuffData data) : BuffComponent
{
    public override void Initialize() => Weapon.WeaponStats.AttackPower.AddModifier(new WeaponDamageMultiplier(data.Value));
}
