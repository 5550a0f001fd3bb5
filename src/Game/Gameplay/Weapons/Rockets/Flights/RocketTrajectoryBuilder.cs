/*
 * Moves X and Y by separate chains of tweens, whose legs must add up to the same time for the
 * rocket to land on its target. Only the Y chain calls Complete. Each chain asks for the target
 * when its own last leg begins, so a moving enemy is followed until then.
 */
using static Zorvel.Framework.Extensions.RandomExtensions;

namespace Zorvel.Gameplay.Weapons;

/// <summary>The flight of a booster's rocket: a loop from low on the tower, an arch from high up.</summary>
public sealed class RocketTrajectoryBuilder(RocketTrajectoryBuilderData data) : RocketFlight(data)
{
    private const float NoLoopHeight = 3;

    /// <summary>An arch takes this part of a loop's time.</summary>
    private const float ArchPace = 0.8f;

    private RocketBoosterLegs Legs => Data.RocketBullet.BoosterLegs;

    private float LandingX => MathF.Max(Data.Target().X, Tower.X + NearestLanding);

    protected override void Fly()
    {
        if (Rocket.Position.Y < NoLoopHeight)
            Loop();
        else
            Arch();
    }

    /// <summary>
    /// By the default legs, Y takes 0.7 + 0.6 s and X takes 0.45 + 0.45 + 0.4 s, both 1.3 s.
    /// </summary>
    private void Loop()
    {
        MoveY(Tower.Y + 9 + GetRandom(-1f, 2f), Legs.Rise)
            .OnDone(() => MoveY(Data.Target().Y, Legs.Fall).OnDone(Complete));
        MoveX(Tower.X + 7 + GetRandom(-1f, 0.5f), Legs.Out)
            .OnDone(() => MoveX(Tower.X + 3.5f + GetRandom(-1f, 1f), Legs.Back).OnDone(() => MoveX(LandingX, Legs.Forward)));
    }

    /// <summary>
    /// Half of the rise time goes to the fall: by default Y takes 0.28 + 0.76 s and X 0.56 + 0.48
    /// s, both 1.04 s.
    /// </summary>
    private void Arch()
    {
        var (rise, fall) = (Legs.Rise.Seconds * ArchPace, Legs.Fall.Seconds * ArchPace);
        MoveY(Rocket.Position.Y + GetRandom(1.5f, 2f), (rise / 2, Legs.Rise.Ease))
            .OnDone(() => MoveY(Data.Target().Y, (fall + rise / 2, Legs.Fall.Ease)).OnDone(Complete));
        MoveX(Tower.X + 6 + GetRandom(-0.5f, 1f), (rise, Legs.Out.Ease))
            .OnDone(() => MoveX(LandingX, (fall, Legs.Forward.Ease)));
    }
}
