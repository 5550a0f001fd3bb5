using System.Numerics;

namespace Zorvel.Meta.Roadmap;

/// <summary>The hero's head, which stands over the level that he plays.</summary>
public sealed class RoadmapMarker : UiComponent
{
    private const int Hops = 3;
    private const float HopHeight = 1.1f;
    private const float WaySeconds = 0.9f;

    public void StandAt(Vector2 place)
    {
        Node.KillTweens();
        Node.LocalPosition = place;
    }

    public void HopTo(Vector2 place)
    {
        Node.KillTweens();
        Node.Jump(Node.Parent!.PointToWorld(place), HopHeight, Hops, WaySeconds).Ease(Ease.Linear)
            .OnDone(() => Node.PunchScale(new Vector2(0.25f, -0.2f), 0.4f, 2));
    }
}
