/*
 * While the tower is in range, a check raises the hand, begins a beam or lets a burning one hit,
 * in that order of precedence. The beam stays with one target and dips as its time passes. Two
 * animator flags follow the attack: every TargetReset clears the one for the beam, while the one
 * for the hand lasts until ResetAttack.
 */
using Zorvel.Gameplay.Combat;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Holds its beam on the healthiest of the lowest blocks, and raises its hand once when it is near.</summary>
public sealed class PowerLaserEnemyAttacker : BeamEnemyAttacker
{
    private const float FarDistance = 4.5f;

    /// <summary>So near the tower it raises its hand.</summary>
    private const float StopperDistance = 3;

    private const float AimHeight = 0.5f;
    /// <summary>
    /// The depth of each dip: the beam starts 0.5 above the target, is at 0.2 after a quarter of
    /// its time, back at 0.5 at half, and then repeats this.
    /// </summary>
    private const float Wobble = 0.3f;

    private static readonly int StopperHandID = Animator.Id("stopperHand");
    private static readonly int PreAttackAnimationID = Animator.Id("preAttackAnimation");

    private bool _isStopperHand;

    protected override float RayLength => 9;

    /// <summary>
    /// The base class stretches the burning and the rest but not the aiming, so that is done here:
    /// a multiplier of 1.5 gives 0.6 seconds.
    /// </summary>
    protected override float AimSeconds => 0.4f * Slowness;

    protected override float DisappearanceDuration => 0.05f;

    protected override float Slowness => Enemy.EnemyAnimator.GetSpeedMultiplier();

    private Animator Anim => Enemy.EnemyAnimator.Anim;

    public override void Attack(IReadOnlyList<Healthable> allEnemies)
    {
        if (IsPlayerDead || allEnemies.Count == 0)
            return;
        InAttackNow = false;
        var distance = DistanceTo(allEnemies[0]);
        // Unlike a reset, this leaves a beam already begun to run out its time.
        if (distance > Laser.AttackMaxDistance)
            return;
        if (!_isStopperHand && distance < StopperDistance)
            RaiseHand();
        else if (IsReady)
            Hold(Healthiest(allEnemies, distance > FarDistance ? 3 : 2));
        else if (IsBurning)
            base.Attack(allEnemies);
    }

    public override void ResetAttack()
    {
        Anim.SetBool(StopperHandID, false);
        base.ResetAttack();
    }

    protected override void TargetReset()
    {
        Anim.SetBool(PreAttackAnimationID, false);
        base.TargetReset();
    }

    /// <summary>The hero only if he is alone; of equals the higher one.</summary>
    private static Healthable Healthiest(IReadOnlyList<Healthable> targets, int among)
    {
        var best = targets[0];
        // The last target is left out: of three, only 0 and 1 are compared, even if among is 3.
        for (var i = 1; i < Math.Min(targets.Count - 1, among); i++)
        {
            if (targets[i].HealthComponent.Health.Value >= best.HealthComponent.Health.Value)
                best = targets[i];
        }
        return best;
    }

    /// <summary>Down and up again, twice.</summary>
    private static float Wobbling(float part) => AimHeight - Wobble * (1 - MathF.Abs(1 - part * 4 % 2));

    private void RaiseHand()
    {
        // Not cleared by a reset, so the hand goes up only once.
        _isStopperHand = true;
        Anim.SetBool(StopperHandID, true);
        TargetReset();
    }

    private void Hold(Healthable target)
    {
        Anim.SetBool(PreAttackAnimationID, true);
        LaserAttack(target, Wobbling);
    }
}
