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
