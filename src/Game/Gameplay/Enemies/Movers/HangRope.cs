using System.Numerics;

namespace Zorvel.Gameplay.Enemies;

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
