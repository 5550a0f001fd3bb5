/*
 * Adds one multiplier to the weapon's attack time when initialized, leaving other modifiers in
 * place.
 */
using Zorvel.Data;
using Zorvel.Gameplay.Stats;

namespace Zorvel.Gameplay.Abilities.Buffs;

/// <summary>Longer bursts.</summary>
public sealed class WeaponAttackDurationBuff(SingleValueBuffData data) : BuffComponent
{
    public override void Initialize() => Weapon.WeaponStats.AttackTime.AddModifier(new WeaponAttackDurationMultiplier(data.Value));
}
