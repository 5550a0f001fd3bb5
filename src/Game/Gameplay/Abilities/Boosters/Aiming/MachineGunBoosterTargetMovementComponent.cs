using Zorvel.Framework.Extensions;

namespace Zorvel.Gameplay.Abilities.Boosters;

/// <summary>The stream of shells begins somewhere on the road, walks back to the tower, and then out to the far end.</summary>
public sealed class MachineGunBoosterTargetMovementComponent : BoosterTargetMovementComponent
{
    private const float Jitter = 0.2f;

    protected override Tween Move()
    {
        var (near, far) = (MinBoosterHorizontalPos, MaxBoosterHorizontalPos);
        var start = RandomExtensions.GetRandom(near + 1, far);
        var secondsBack = ReturnTime * (start - near) / (start - near + far - near) + RandomExtensions.GetRandom(-Jitter, Jitter);
        Place(start);
        return World.Tweens.Sequence().Append(Walk(near, secondsBack)).Append(Walk(far, ReturnTime - secondsBack));
    }
}
