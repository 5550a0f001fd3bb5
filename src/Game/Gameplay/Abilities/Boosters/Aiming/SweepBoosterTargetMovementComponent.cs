namespace Zorvel.Gameplay.Abilities.Boosters;

/// <summary>Flame, frost and laser sweep the road from the foot of the tower outwards.</summary>
public sealed class SweepBoosterTargetMovementComponent : BoosterTargetMovementComponent
{
    private const float Delay = 0.2f;

    protected override Tween Move()
    {
        Place(MinBoosterHorizontalPos);
        return Walk(MaxBoosterHorizontalPos, ReturnTime).After(Delay);
    }
}
