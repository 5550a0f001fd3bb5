using System.Numerics;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Sinks to the road at its pace and leaves there what carried it.</summary>
public sealed class EnemyParachuter : EnemyMover
{
    private const float EntryHeight = 2.5f;
    private const float LandingHeight = 0.25f;

    private static readonly Vector2 Glide = new(0, -1.5f);

    public override void Init(float limitSpeed, CapsuleCollider mainCollider, bool isEnemyTowerActivated)
    {
        Body.GravityScale = 0;
        Node.Position += new Vector2(0, EntryHeight);
        base.Init(limitSpeed, mainCollider, isEnemyTowerActivated);
    }

    public override void Move(bool isAttackNow)
    {
        Body.Velocity = Glide * Limit;
        var enemy = Node.Need<SimpleEnemy>();
        if (Node.Position.Y < enemy.GroundHeight + LandingHeight)
            enemy.WarriorVariant.HealthableChangeMovementTypeComponent?.ForceKill();
    }

    public override void Stop() => Body.Velocity = Vector2.Zero;
}
