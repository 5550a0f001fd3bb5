using System.Numerics;
using Zorvel.Data;
using Zorvel.Framework.Extensions;
using Zorvel.Gameplay.Abilities.Buffs;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Stats;

namespace Zorvel.Gameplay.Weapons;

/// <summary>Anything by which the player deals damage.</summary>
public abstract class Weapon : Component
{
    [Inject] private readonly IZorvelRuntimeService _runtimeService = null!;

    private GunShotEffects? _shotEffects;

    public WeaponStats WeaponStats { get; private set; } = null!;

    /// <summary>The bought booster that this weapon answers to.</summary>
    public BoosterType BoosterType { get; init; }

    public BuffHolder BuffHolder => field ??= Node.Need<BuffHolder>();

    public float CurrentAttackPower => WeaponStats.AttackPower.Value;

    protected abstract WeaponAnimator WeaponAnimator { get; }

    /// <summary>What the traces of its shots on the road hang on.</summary>
    protected EffectsHolder? RoadEffectsParent => _runtimeService.LevelIfBuilt?.CurrentLvl.RoadEffectsPool;

    protected GunShotEffects? ShotEffects => _shotEffects ??= Get<GunShotEffects>();

    public void Construct(float baseDamage, float critChance, float critDamageScale, float attackTime, float reloadTime) =>
        WeaponStats = new WeaponStats(new(baseDamage), new(critChance), new(critDamageScale), new(attackTime), new(reloadTime));

    /// <summary>Prepares it; nothing fires yet.</summary>
    public abstract void InitAttack();

    /// <summary>Every frame of a battle.</summary>
    public abstract void UpdateAvailableTargets(IReadOnlyList<Healthable> allEnemies);

    /// <summary>A new record for each hit, so that each may be critical. Its place is left to whoever knows it.</summary>
    public virtual WeaponDamageData CreateDamageData(WeaponType weaponType) =>
        Roll(new WeaponDamageData(weaponType, HitsAnArea(weaponType) ? DamageType.AOE : DamageType.None));

    protected WeaponDamageData Roll(WeaponDamageData hit)
    {
        hit.IsCritical = RandomExtensions.GetRandom(0f, 1f) <= WeaponStats.CritChance.Value;
        hit.Damage = hit.IsCritical ? CurrentAttackPower * WeaponStats.CritDamageScale.Value : CurrentAttackPower;
        return hit;
    }

    public void ApplyDamage(Healthable enemy, DamageData damageData)
    {
        ApplyBuffTo(enemy);
        enemy.TakeDamage(damageData);
    }

    /// <summary>Lets the weapon's buffs act on an enemy that it hits.</summary>
    public virtual void ApplyBuffTo(Healthable enemy) => BuffHolder.ApplyBuffToEnemy(enemy);

    /// <summary>Sparks where one of its bullets hits.</summary>
    public void ShowHit(Vector2 place) => ShotEffects?.Hit(place);

    public virtual void DeactivateWeaponAnimation() => WeaponAnimator.DeactivateWeapon();

    protected void SetAnimatorParameterAttack(bool state) => WeaponAnimator.SetAttackBoolean(state);

    private static bool HitsAnArea(WeaponType weaponType) => weaponType is
        WeaponType.Saw or WeaponType.FlameThrower or WeaponType.Boomerang or WeaponType.Shocker or WeaponType.CryoFlame;
}

/// <summary>The numbers of one weapon; buffs and boosters change them by modifiers.</summary>
public sealed record WeaponStats(
    Stat<float> AttackPower, Stat<float> CritChance, Stat<float> CritDamageScale, Stat<float> AttackTime, Stat<float> ReloadTime);
