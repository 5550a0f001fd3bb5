/*
 * Alternates a burst of fire with a reload pause, beginning with the fire. The booster stops that
 * routine, stretches the attack box and keeps one flame burning until EndBooster restores the box.
 * The ordinary routine returns after a further reload pause.
 */
using System.Numerics;
using Zorvel.Data;

namespace Zorvel.Gameplay.Weapons;

/// <summary>Burns at once, then pauses. Its booster lengthens the flame.</summary>
public sealed class FlameThrowerWeapon : JetWeapon
{
    /// <summary>
    /// The box's normal size, stored by BoosterRoutine and put back by EndBooster, which therefore
    /// must not run before it is stored.
    /// </summary>
    private Vector2 _cachedAttackSize;

    public override WeaponType WeaponType => WeaponType.FlameThrower;

    /// <summary>The length of the flame while the booster runs.</summary>
    public float BoosterColliderSize { get; init; } = 9;

    public override void EndAttackFlow()
    {
        base.EndAttackFlow();
        WeaponRotationAnimation.Stop();
    }

    protected override IEnumerator<Pause> AttackFlowRoutine()
    {
        yield return Pause.NextFrame;
        WeaponRotationAnimation.StartWeaponRotationRoutine();
        while (true)
        {
            FlameOn();
            yield return Pause.Seconds(GetRandomizedValue(WeaponStats.AttackTime.Value));
            FlameOff();
            yield return Pause.Seconds(GetRandomizedValue(WeaponStats.ReloadTime.Value));
        }
    }

    protected override void StartAttack()
    {
        // The test precedes the base call, which sets IsAttacking, so repeated starts count once
        // in the shared sound.
        if (!IsAttacking)
            LoopSounds.FlamethrowerAudioController.AddAttackingFlamethrower();
        base.StartAttack();
    }

    protected override void StopAttack()
    {
        // Must be tested while the attack still exists; FlameOff also comes here when nothing
        // burns.
        if (IsAttacking)
            LoopSounds.FlamethrowerAudioController.RemoveAttackingFlamethrower();
        base.StopAttack();
    }

    protected override void OnBoosterComponentStarted()
    {
        EndAttackFlow();
        StartRoutine(BoosterRoutine());
    }

    protected override void OnBoosterComponentFinished()
    {
        EndBooster();
        // The routine opens with fire, so the pause has to be added here.
        InvokeActionAfterDelay(StartAttackFlow, GetRandomizedValue(WeaponStats.ReloadTime.Value));
    }

    protected override void EndBooster()
    {
        BoosterEnable = false;
        AreaWeaponCollider.SetSize(_cachedAttackSize);
        FlameOff();
    }

    private IEnumerator<Pause> BoosterRoutine()
    {
        BoosterEnable = true;
        _cachedAttackSize = AreaWeaponCollider.ColliderSize;
        // Only the length changes: with the default of 9, a box of 5 by 2 becomes 9 by 2. The size
        // is stored just before, or the normal length would be lost.
        AreaWeaponCollider.SetSize(_cachedAttackSize with { X = BoosterColliderSize });
        yield return Pause.NextFrame;
        WeaponRotationAnimation.ResetWeaponRotationToDefault();
        LoopSounds.FlamethrowerAudioController.ChangeFlamethrowerBoosterState(true);
        FlameOn();
        SpriteEffects?.ForceSet();
    }
}
