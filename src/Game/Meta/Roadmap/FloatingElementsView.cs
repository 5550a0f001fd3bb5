using System.Numerics;

namespace Zorvel.Meta.Roadmap;

/// <summary>Something that drifts beside an island, in a place and a way of its own.</summary>
public sealed class FloatingElementsView : UiComponent
{
    public required IReadOnlyList<Vector2> FloatingPoints { get; init; }

    public required Image SpriteImage { get; init; }

    public required ClipPlayer SpriteRectAnimation { get; init; }

    public void Setup(Sprite? floatingSprite)
    {
        SpriteImage.Enabled = floatingSprite != null;
        if (floatingSprite == null)
            return;
        var random = World.LooksRandom;
        SpriteImage.Sprite = floatingSprite;
        SpriteImage.Node.LocalRotation = random.Range(0f, 360f);
        SpriteImage.Node.LocalScale = new Vector2(random.Range(0, 3) == 0 ? 1 : -1, 1);
        Rect.AnchoredPosition = random.Pick(FloatingPoints);
        SpriteRectAnimation.Play(random.Pick(SpriteRectAnimation.Clips).Name);
    }
}
