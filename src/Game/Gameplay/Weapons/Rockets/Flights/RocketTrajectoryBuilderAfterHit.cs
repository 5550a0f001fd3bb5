using Zorvel.Framework.Extensions;

namespace Zorvel.Gameplay.Weapons;

/// <summary>The hop of a small rocket out of a blast.</summary>
/// <param name="height">Where in the world it turns to fall.</param>
/// <param name="width">Where along the road it lands.</param>
public sealed class RocketTrajectoryBuilderAfterHit(RocketTrajectoryBuilderData data, float height, float width) : RocketFlight(data)
{
    private const float RiseSeconds = 0.3f;
    private const float FallSeconds = 0.4f;
    private const float RoadWidth = 0.2f;

    /// <summary>Near the tower it comes down before the wheels.</summary>
    private float LandingY => Tower.Y + (width > Tower.X + NearestLanding ? RandomExtensions.GetRandom(0, RoadWidth) : -RoadWidth);

    protected override void Fly()
    {
        MoveY(height, (RiseSeconds, Ease.OutCirc)).OnDone(() => MoveY(LandingY, (FallSeconds, Ease.InCirc)).OnDone(Complete));
        MoveX(width, (RiseSeconds + FallSeconds, Ease.OutCirc));
    }
}
