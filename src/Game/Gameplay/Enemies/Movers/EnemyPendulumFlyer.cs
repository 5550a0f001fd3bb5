/*
 * Alternates between a swoop and a reload stage. The endless routine Swing, started in Init, flips
 * _isReloadStage, while PointNear and Drive read it to choose the point and the way of moving.
 */
using System.Numerics;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Swoops onto its target, breaks off when it is near enough to attack, and swoops again.</summary>
public sealed class EnemyPendulumFlyer : EnemyFlyer
{
    private const float ReloadSeconds = 2;
    private const float ReloadImpulse = 400;
    private const float SwoopPace = 3;
    private const float SwoopLead = 3.5f;

    /// <summary>
    /// Drive obeys a change at the next step, but the old point stays until the step counter of
    /// Move runs out, up to 50 steps.
    /// </summary>
    private bool _isReloadStage;

    public EnemyPendulumFlyer() => IterationsForSetFlyVec = 50;

    public override void Init(float limitSpeed, CapsuleCollider mainCollider, bool isEnemyTowerActivated)
    {
        StartRoutine(Swing(Node.Need<EnemyAttacker>()));
        base.Init(limitSpeed, mainCollider, isEnemyTowerActivated);
    }

    /// <summary>
    /// A swoop aims without scatter; only the reload points go through Near.
    /// </summary>
    protected override Vector2 PointNear(Vector2 target) => _isReloadStage
        ? Near(new(target.X + 2 * PlayerVelocity.X + PlayerDelay, Height))
        : target with { Y = IsPlayerTarget ? target.Y + Height : Height };

    protected override Vector2 PointWithoutTarget() => Away;

    protected override void Drive(Vector2 dir)
    {
        var rolling = PlayerVelocity;
        // Velocity is set outright, replacing earlier impulses. With the target rolling at 1, dir
        // -1 and Limit 2 it is 3.5 - 6 = -2.5.
        if (!_isReloadStage)
            Body.Velocity = rolling * SwoopLead + dir * Limit * SwoopPace;
        else if (IsTooFast)
            Body.Velocity = rolling + (rolling + dir) * Limit;
        else
            Body.AddImpulse((rolling + dir) * ReloadImpulse);
    }

    private IEnumerator<Pause> Swing(EnemyAttacker attacker)
    {
        var untilItAttacks = Pause.Until(() => attacker.InAttackNow);
        while (true)
        {
            _isReloadStage = false;
            yield return untilItAttacks;
            _isReloadStage = true;
            // The attack area stays off throughout the reload and comes back just before the next
            // swoop.
            attacker.AttackAreaSetActive(false);
            yield return Pause.Seconds(ReloadSeconds);
            attacker.AttackAreaSetActive(true);
        }
    }
}
