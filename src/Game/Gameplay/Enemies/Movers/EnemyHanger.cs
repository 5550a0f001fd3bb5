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

/// <summary>The rope of a hanging enemy; its node is the lower end.</summary>
public sealed class HangRope : Component
{
    private const float Length = 14;
    private const float HideSeconds = 1;

    public event Action? Hidden;

    /// <summary>Stands on a node of its own below this one.</summary>
    public required SpriteView SpriteRenderer { get; init; }

    public void SetSprite(Sprite ropeSprite)
    {
        SpriteRenderer.Sprite = ropeSprite;
        SpriteRenderer.Size = new Vector2(ropeSprite.Size.X * Screen.Unit, Length);
        SpriteRenderer.Node.LocalPosition = new Vector2(0, Length * (1 - ropeSprite.Pivot.Y / ropeSprite.Size.Y));
    }

    public void SetSortingOrder(int orderIndex) => SpriteRenderer.Order = orderIndex;

    /// <summary>Rid of its load, it snaps up out of the picture.</summary>
    public void HideRope()
    {
        Node.TweenY(Length, HideSeconds).Relative().Ease(Ease.OutQuad);
        Node.Destroy(HideSeconds);
        Hidden?.Invoke();
    }
}
