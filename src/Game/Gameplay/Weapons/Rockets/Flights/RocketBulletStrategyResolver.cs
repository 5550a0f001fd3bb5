/*
 * Turns a flight kind into the object that flies it. Hop reads the rocket's position at once, so
 * the rocket must already be where it starts.
 */
using Zorvel.Framework.Extensions;

namespace Zorvel.Gameplay.Weapons;

public static class RocketBulletStrategyResolver
{
    public static RocketFlight Resolve(RocketFlightStrategy strategy, RocketTrajectoryBuilderData data) => strategy switch
    {
        RocketFlightStrategy.DefaultFlight => new DefaultRocketTrajectoryBuilder(data),
        RocketFlightStrategy.AfterHitLeft => Hop(data, -2, -1),
        RocketFlightStrategy.AfterHitUp => Hop(data, 0, 0),
        RocketFlightStrategy.AfterHitRight => Hop(data, 1, 2),
        _ => new RocketTrajectoryBuilder(data),
    };

    /// <summary>
    /// From (10, 1) a left hop turns to fall at a height of 3 to 5 and lands at X 8 to 9.
    /// </summary>
    private static RocketTrajectoryBuilderAfterHit Hop(RocketTrajectoryBuilderData data, float leastAside, float mostAside)
    {
        var start = data.RocketBullet.Node.Position;
        return new(data, start.Y + RandomExtensions.GetRandom(2f, 4f), start.X + RandomExtensions.GetRandom(leastAside, mostAside));
    }
}
