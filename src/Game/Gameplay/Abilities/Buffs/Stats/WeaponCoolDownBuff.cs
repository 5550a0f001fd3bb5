/*
 * Adds one multiplier to the weapon's reload time, once, when initialized.
 */
using Zorvel.Data;
using Zorvel.Gameplay.Stats;

namespace Zorvel.Gameplay.Abilities.Buffs;

/// <summary>Shorter pauses.</summary>
public sealed class WeaponCoolDownBuff(SingleValueBuffData data) : BuffComponent
{
    public override void Initialize() => Weapon.WeaponStats.ReloadTime.AddModifier(new WeaponCoolDownMultiplier(data.Value));
}
