using System.Numerics;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Walks to the tower and keeps pressing against whatever is in the way.</summary>
public class EnemyWalker : EnemyMover
{
    private const float MostMissingSpeed = 100;
    private const float LiftPart = 0.25f;

    public override void Move(bool isAttackNow)
    {
        var limit = Limit;
        var missing = MathF.Abs(limit) + GetVelocityForAnimator().X;
        if (missing < 0)
        {
            Body.AddImpulse(new Vector2(-missing * ForceStat, 0));
            return;
        }
        missing = MathF.Min(missing, MostMissingSpeed);
        var push = ForceStat + missing * missing / 2;
        Body.AddForce(new Vector2(Dir * push, limit * LiftPart * ForceStat) * Body.Mass);
    }

    public override void Stop() => Body.Velocity = Body.Velocity with { X = 0 };
}

/// <summary>Stands still while it hits something.</summary>
public sealed class EnemyStoppableWalker : EnemyWalker
{
    private const float StandingSpeed = 0.001f;

    private bool _isStopped;

    protected override float Limit => _isStopped ? StandingSpeed : base.Limit;

    public override void Move(bool isAttackNow)
    {
        if (isAttackNow && !_isStopped)
            Stop();
        _isStopped = isAttackNow;
        base.Move(isAttackNow);
    }
}

/// <summary>Ends the dust of something that has run, with a last cloud.</summary>
public sealed class MoverEffectComponent : Component
{
    private bool _isStopped;

    public ParticleSystem? MoveParticle { get; init; }

    public ParticleSystem? StopParticle { get; init; }

    /// <summary>Once and for all.</summary>
    public void Stop()
    {
        if (_isStopped)
            return;
        _isStopped = true;
        MoveParticle?.Stop();
        StopParticle?.Play();
    }
}
