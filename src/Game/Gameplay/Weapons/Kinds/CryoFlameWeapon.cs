/*
 * Alternates a reload pause with a burst of frost, in a routine that runs until the flow is ended.
 * The booster replaces that routine by one steady jet that hurts through BoosterWeaponCollider,
 * and its end starts the routine anew. BoosterEnable decides which box and which damage apply, so
 * it must change in step with the attack.
 */
using System.Numerics;
using Zorvel.Data;
using Zorvel.Services.Effects;

namespace Zorvel.Gameplay.Weapons;

/// <summary>Pauses first, then blows frost. Its booster has a jet and a box of its own.</summary>
public sealed class CryoFlameWeapon : JetWeapon
{
    [Inject] private readonly IEffectsService _effectsService = null!;

    public override WeaponType WeaponType => WeaponType.CryoFlame;

    /// <summary>Hurts only while the booster runs.</summary>
    public required AreaWeaponCollider BoosterWeaponCollider { get; init; }

    /// <summary>
    /// StartAttack reads this once, so BoosterEnable has to be set before FlameOn.
    /// </summary>
    protected override AreaWeaponCollider CurrentAttackArea => BoosterEnable ? BoosterWeaponCollider : AreaWeaponCollider;

    public override void EndAttackFlow()
    {
        WeaponRotationAnimation.ResetWeaponRotationToDefault();
        base.EndAttackFlow();
    }

    public override void DeactivateWeaponAnimation()
    {
        base.DeactivateWeaponAnimation();
        SmoothRotation.DisableAiming();
    }

    /// <summary>Leaves ice where the booster's jet meets the road.</summary>
    public void SpawnGroundHitHole(Vector2 hitPos)
    {
        // Hits at or above the height limit leave no ice, nor does a hit for which the service
        // gives no effect.
        if (hitPos.Y >= WorldConstants.MaxExplosionYForRoadHole ||
            _effectsService.GetEffect(EffectName.CryoGroundHit) is not { } effect)
            return;
        effect.Node.SetParent(RoadEffectsParent?.RoadHitBulletEffectRoot);
        effect.Node.Position = hitPos with { Y = 0 };
        effect.Play();
    }

    protected override IEnumerator<Pause> AttackFlowRoutine()
    {
        yield return Pause.NextFrame;
        WeaponRotationAnimation.StartWeaponRotationRoutine();
        while (true)
        {
            // Turning the flame off first puts a whole reload time before the first burst.
            FlameOff();
            yield return Pause.Seconds(GetRandomizedValue(WeaponStats.ReloadTime.Value));
            FlameOn();
            yield return Pause.Seconds(GetRandomizedValue(WeaponStats.AttackTime.Value));
        }
    }

    protected override void StartAttack()
    {
        // Asked before the base call, which makes IsAttacking true. A repeated start thus adds
        // this weapon to the shared sound only once.
        if (!IsAttacking)
            LoopSounds.CryoFlameAudioController.AddAttackingFlamethrower();
        base.StartAttack();
    }

    protected override void StopAttack()
    {
        // Asked before the base call clears the attack, so that only a weapon that was added is
        // removed.
        if (IsAttacking)
            LoopSounds.CryoFlameAudioController.RemoveAttackingFlamethrower();
        base.StopAttack();
    }

    protected override void OnBoosterComponentStarted()
    {
        // Comes first because it stops all routines; after StartRoutine it would end the booster's
        // own.
        EndAttackFlow();
        UnifySpeed();
        BoosterEnable = true;
        StartRoutine(BoosterRoutine());
    }

    protected override void OnBoosterComponentFinished()
    {
        EndBooster();
        ReturnBaseSpeed();
        StartAttackFlow();
    }

    protected override void EndBooster()
    {
        FlameOff();
        LoopSounds.CryoFlameAudioController.ChangeBoosterState(false);
        BoosterEnable = false;
    }

    private IEnumerator<Pause> BoosterRoutine()
    {
        yield return Pause.NextFrame;
        LoopSounds.CryoFlameAudioController.ChangeBoosterState(true);
        // Starts the damage and the animation along with the ordinary jet, which is then stopped
        // alone while the damage goes on.
        FlameOn();
        // The booster shows a jet of its own.
        FlameThrowerEffects.Stop();
        SpriteEffects?.ForceSet();
    }
}
