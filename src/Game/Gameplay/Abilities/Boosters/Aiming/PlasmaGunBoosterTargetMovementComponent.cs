using Zorvel.Framework.Extensions;

namespace Zorvel.Gameplay.Abilities.Boosters;

/// <summary>The plasma gun picks one spot of the road.</summary>
public sealed class PlasmaGunBoosterTargetMovementComponent : BoosterTargetMovementComponent
{
    protected override Tween Move()
    {
        Place(RandomExtensions.GetRandom(MinBoosterHorizontalPos, MaxBoosterHorizontalPos));
        return World.Tweens.Sequence().Wait(ReturnTime);
    }
}
