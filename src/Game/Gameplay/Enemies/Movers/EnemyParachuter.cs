using System.Numerics;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Sails into the picture, sinks to the road at its pace and leaves there what carried it.</summary>
public sealed class EnemyParachuter : EnemyMover
{
    private const float LandingHeight = 0.25f;

    private const float SinkingPace = 1.3f;

    /// <summary>It sails no nearer to its target, who may roll on meanwhile.</summary>
    private const float LandingDistance = 6.5f;

    public override void Init(float limitSpeed, CapsuleCollider mainCollider, bool isEnemyTowerActivated)
    {
        Body.GravityScale = 0;
        base.Init(limitSpeed, mainCollider, isEnemyTowerActivated);
    }

    public override void Move(bool isAttackNow)
    {
        var wayLeft = Exists(Player) ? Node.Position.X - Player.Node.Position.X - LandingDistance : 0;
        Body.Velocity = new Vector2(Dir * Math.Clamp(wayLeft, 0, 1), -SinkingPace) * Limit;
        var enemy = Node.Need<SimpleEnemy>();
        if (Node.Position.Y < enemy.GroundHeight + LandingHeight)
            enemy.WarriorVariant.HealthableChangeMovementTypeComponent?.ForceKill();
    }

    public override void Stop() => Body.Velocity = Vector2.Zero;
}
