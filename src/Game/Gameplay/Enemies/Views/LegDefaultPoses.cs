/*
 * Moves two leg targets between the clip's pose and fixed standing points. SetDefaultPose tweens
 * them in world space onto their default points, and ResetDefaultPose tweens them back to zero
 * position and rotation under their parents. Both start through Begin, which keeps one running
 * sequence in _legsSeq.
 */
using System.Numerics;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Puts both feet of a two-legged figure down where they belong, and lets them go again. Clips call it.</summary>
public sealed class LegDefaultPoses : Component
{
    private Sequence? _legsSeq;

    public float TimeToSetDefaultPos { get; init; } = 0.1f;

    public float TimeToResetDefaultPos { get; init; } = 0.1f;

    public required Node Leg1Target { get; init; }

    public required Node Leg2Target { get; init; }

    public required Node Leg1TargetDefaultPoint { get; init; }

    public required Node Leg2TargetDefaultPoint { get; init; }

    public void SetDefaultPose()
    {
        var legs = Begin();
        PutDown(Leg1Target, Leg1TargetDefaultPoint);
        PutDown(Leg2Target, Leg2TargetDefaultPoint);

        // The point's place is read once, at the call, so a point that moves during the tween is
        // not followed.
        void PutDown(Node leg, Node place) => legs
            .Join(leg.TweenPosition(place.Position, TimeToSetDefaultPos).Ease(Ease.InOutSine))
            .Join(leg.TweenRotation(place.Rotation, TimeToSetDefaultPos).Ease(Ease.InOutSine));
    }

    public void ResetDefaultPose()
    {
        var legs = Begin();
        foreach (var leg in new[] { Leg1Target, Leg2Target })
        {
            legs.Join(leg.TweenLocalPosition(Vector2.Zero, TimeToResetDefaultPos).Ease(Ease.InOutSine))
                .Join(leg.TweenLocalRotation(0, TimeToResetDefaultPos).Ease(Ease.InOutSine));
        }
    }

    private Sequence Begin()
    {
        // Without this, an unfinished sequence would pull the same legs towards its own goal.
        _legsSeq?.Kill();
        return _legsSeq = World.Tweens.Sequence().LinkedTo(this);
    }
}
