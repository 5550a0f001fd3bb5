/*
 * Runs attacks that hurt by overlap instead of by bullets. StartAttack ties the current box and
 * DealDamage to a step counter, Update feeds the counter with game time, and StopAttack drops it.
 * CloseWeapon builds on this a weapon without aim, whose booster interrupts the attack.
 */
using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Weapons;

/// <summary>A weapon that hurts whatever is in its box, some thirty times a second.</summary>
public abstract class AreaWeapon : BlockWeapon, IUpdate
{
    /// <summary>
    /// Two steps of 0.016 s make a hit every 0.032 s. A frame of 0.05 s holds three steps: one hit,
    /// with one step and 0.002 s carried over.
    /// </summary>
    private const int FramesRequired = 2;

    /// <summary>
    /// Not null exactly while the weapon attacks; IsAttacking relies on that.
    /// </summary>
    private InvokeActionByFrame? _attack;

    protected bool IsAttacking => _attack != null;

    protected WeaponRotationAnimation WeaponRotationAnimation => field ??= Node.Need<WeaponRotationAnimation>();

    protected AreaWeaponCollider AreaWeaponCollider => field ??= Node.Need<AreaWeaponCollider>();

    /// <summary>The box of the attack that starts now.</summary>
    protected virtual AreaWeaponCollider CurrentAttackArea => AreaWeaponCollider;

    public void Update() => _attack?.Update(World.Clock.Delta);

    protected override void OnDestroy() => StopAttack();

    protected abstract void DealDamage(Healthable enemy);

    protected virtual void StartAttack()
    {
        // The box is read here once, so a change of CurrentAttackArea counts only from the next
        // StartAttack.
        var dealDamage = new DealDamageInAreaWeaponCollider(CurrentAttackArea, DealDamage);
        _attack = new InvokeActionByFrame(dealDamage.DealDamage, FramesRequired);
    }

    protected virtual void StopAttack() => _attack = null;
}

/// <summary>Hurts without a pause what comes close; it does not aim.</summary>
public abstract class CloseWeapon : AreaWeapon
{
    public required WeaponAttackEffectComponent EffectComponent { get; init; }

    public override void UpdateAvailableTargets(IReadOnlyList<Healthable> allEnemies)
    {
    }

    public override void ApplyBuffTo(Healthable enemy)
    {
        PlayHitSound();
        base.ApplyBuffTo(enemy);
        EffectComponent.Attack(enemy);
    }

    public override void ForceDeactivate()
    {
        StopAttack();
        WeaponRotationAnimation.ResetWeaponRotationToDefault();
    }

    public override void ResetRotation()
    {
    }

    protected override void DealDamage(Healthable enemy) => ApplyDamage(enemy, InstantHit());

    protected override void OnBoosterComponentStarted() => StopAttack();

    protected override void OnBoosterComponentFinished() => StartAttackFlow();

    protected abstract void PlayHitSound();
}
