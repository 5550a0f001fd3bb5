using System.Numerics;

namespace Zorvel.Gameplay.Towers;

/// <summary>Brings the hero from the portal in the air down to his place, and from there into the one on the road.</summary>
public sealed class PortalLeap : Component
{
    /// <summary>How high the middle of the portal on the road lies.</summary>
    public const float FinishHeight = 2.1f;

    private const float AppearSeconds = 0.25f;
    private const float FallSeconds = 0.45f;
    private const float LeapSeconds = 0.7f;
    private const float LeapHeight = 1.5f;

    /// <summary>What leaps, standing at rest in the middle of this component's node.</summary>
    public required Node Leaper { get; init; }

    /// <summary>Called by the hero's clip when he comes.</summary>
    public void FallFromPortal()
    {
        Leaper.Position = Node.Position with { Y = Tower.Y + PortalHandleComponent.StartPlace.Y };
        Leaper.LocalScale = Vector2.Zero;
        Leaper.TweenScale(1, AppearSeconds);
        Leaper.TweenLocalPosition(Vector2.Zero, FallSeconds).Ease(Ease.InQuad).After(AppearSeconds);
    }

    /// <summary>Called by the hero's clip when he leaves.</summary>
    public void LeapIntoPortal()
    {
        Leaper.Jump(Tower + PortalHandleComponent.FinishPlace + new Vector2(0, FinishHeight), LeapHeight, 1, LeapSeconds).Ease(Ease.Linear);
        Leaper.TweenScale(0, LeapSeconds).Ease(Ease.InCubic);
    }

    private Vector2 Tower => Node.GetInParents<Tower>()?.Node.Position ?? Node.Position;
}
