using Zorvel.Gameplay.Stats;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Stands still while it hits something.</summary>
public sealed class EnemyStoppableWalker : EnemyWalker
{
    private const float StandingSpeed = 0.001f;

    private bool _isStopped;
    private float _currentSpeedLimit;

    public override void Move(bool isAttackNow)
    {
        if (isAttackNow != _isStopped)
            Change(isAttackNow);
        base.Move(isAttackNow);
    }

    /// <summary>The new limit forgets what slowed the old one.</summary>
    private void Change(bool isStopped)
    {
        _isStopped = isStopped;
        if (isStopped)
        {
            Stop();
            _currentSpeedLimit = SpeedLimit.Value;
        }
        SpeedLimit = new Stat<float>(isStopped ? StandingSpeed : _currentSpeedLimit);
    }
}
