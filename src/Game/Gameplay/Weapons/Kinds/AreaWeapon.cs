using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Weapons;

/// <summary>A weapon that hurts whatever is in its box, some thirty times a second.</summary>
public abstract class AreaWeapon : BlockWeapon, IUpdate
{
    private const int FramesRequired = 2;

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
        var dealDamage = new DealDamageInAreaWeaponCollider(CurrentAttackArea, DealDamage);
        _attack = new InvokeActionByFrame(dealDamage.DealDamage, FramesRequired);
    }

    protected virtual void StopAttack() => _attack = null;
}
