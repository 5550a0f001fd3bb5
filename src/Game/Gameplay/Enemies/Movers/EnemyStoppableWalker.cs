/*
 * Cuts the speed limit to almost zero during an attack, so that the base Move brakes any faster
 * advance.
 */
namespace Zorvel.Gameplay.Enemies;

/// <summary>Stands still while it hits something.</summary>
public sealed class EnemyStoppableWalker : EnemyWalker
{
    private const float StandingSpeed = 0.001f;

    private bool _isStopped;

    protected override float Limit => _isStopped ? StandingSpeed : base.Limit;

    public override void Move(bool isAttackNow)
    {
        // Only the first step of an attack halts it outright.
        if (isAttackNow && !_isStopped)
            Stop();
        _isStopped = isAttackNow;
        base.Move(isAttackNow);
    }
}
