using Zorvel.Data;

namespace Zorvel.Gameplay.Weapons;

/// <summary>Swings to and fro. Like the saw, it hurts to the end of the battle once it has begun.</summary>
public sealed class BoomerangWeapon : CloseWeapon
{
    public override WeaponType WeaponType => WeaponType.Boomerang;

    public override void StartAttackFlow()
    {
        WeaponRotationAnimation.StartWeaponRotationRoutine();
        StartAttack();
    }

    public override void EndAttackFlow() => WeaponRotationAnimation.Stop();

    protected override void StartAttack()
    {
        base.StartAttack();
        SetAnimatorParameterAttack(true);
    }

    protected override void StopAttack()
    {
        base.StopAttack();
        SetAnimatorParameterAttack(false);
    }

    protected override void OnBoosterComponentFinished() => StartAttack();

    protected override void PlayHitSound() => LoopSounds.BoomerangAudioController.EnemyHit();
}
