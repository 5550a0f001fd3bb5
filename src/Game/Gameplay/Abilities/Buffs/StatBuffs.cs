/*
 * Raises or lowers one figure of a weapon by a single value from the data, once, in Initialize.
 * Damage, pause and burst length go through modifiers on the weapon's stats. Explosion radius and
 * jet size are changed directly on components of the node, which must be there.
 */
using Zorvel.Data;
using Zorvel.Gameplay.Stats;
using Zorvel.Gameplay.Weapons;

namespace Zorvel.Gameplay.Abilities.Buffs;

/// <summary>Harder hits.</summary>
public sealed class WeaponDamageBuff(SingleValueBuffData data) : BuffComponent
{
    public override void Initialize() => Weapon.WeaponStats.AttackPower.AddModifier(new WeaponDamageMultiplier(data.Value));
}

/// <summary>Shorter pauses.</summary>
public sealed class WeaponCoolDownBuff(SingleValueBuffData data) : BuffComponent
{
    public override void Initialize() => Weapon.WeaponStats.ReloadTime.AddModifier(new WeaponCoolDownMultiplier(data.Value));
}

/// <summary>Longer bursts.</summary>
public sealed class WeaponAttackDurationBuff(SingleValueBuffData data) : BuffComponent
{
    public override void Initialize() => Weapon.WeaponStats.AttackTime.AddModifier(new WeaponAttackDurationMultiplier(data.Value));
}

/// <summary>Wider explosions.</summary>
public sealed class RocketRadiusBuff(SingleValueBuffData data) : BuffComponent
{
    public override void Initialize() => Node.Need<RocketWeapon>().RocketStats.ChangeRadius(data.Value);
}

/// <summary>A longer and wider jet of fire or frost.</summary>
public sealed class FlamethrowerRadiusBuff(SingleValueBuffData data) : BuffComponent
{
    public override void Initialize()
    {
        // The area that hits and the visible jet take the same factor; changing only one would
        // make them disagree.
        Node.Need<AreaWeaponCollider>().MultiplySize(data.Value);
        Node.Need<FlameThrowerEffects>().MultiplySize(data.Value);
    }
}
