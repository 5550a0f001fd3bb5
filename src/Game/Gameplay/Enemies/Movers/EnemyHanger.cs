using System.Numerics;
using Zorvel.Framework.Extensions;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Hangs still on its rope; its attacker lets it drop.</summary>
public sealed class EnemyHanger : EnemyMover
{
    public override void Init(float limitSpeed, CapsuleCollider mainCollider, bool isEnemyTowerActivated)
    {
        Body.IsKinematic = true;
        Node.Position += RandomExtensions.InsideUnitCircle();
        base.Init(limitSpeed, mainCollider, isEnemyTowerActivated);
    }

    public override void Move(bool isAttackNow)
    {
    }

    public override void Stop() => Body.Velocity = Vector2.Zero;
}
