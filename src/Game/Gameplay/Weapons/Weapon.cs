using Zorvel.Gameplay.Abilities;
using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Weapons;

/// <summary>Anything by which the player deals damage.</summary>
public abstract class Weapon : Component
{
    public WeaponStats WeaponStats { get; private set; } = null!;

    /// <summary>The bought booster that this weapon answers to.</summary>
    public BoosterType BoosterType { get; init; }

    public float CurrentAttackPower => WeaponStats.AttackPower.Value;

    public void Construct(float baseDamage, float critChance, float critDamageScale, float attackTime, float reloadTime) =>
        WeaponStats = new WeaponStats(new(baseDamage), new(critChance), new(critDamageScale), new(attackTime), new(reloadTime));

    /// <summary>Prepares it; nothing fires yet.</summary>
    public abstract void InitAttack();

    /// <summary>Every frame of a battle.</summary>
    public abstract void UpdateAvailableTargets(IReadOnlyList<Healthable> allEnemies);

    public abstract void DeactivateWeaponAnimation();
}
