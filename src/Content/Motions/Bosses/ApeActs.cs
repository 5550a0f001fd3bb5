/*
 * Holds the ape's key poses and joins them into one BossActs, whose Controller turns them into
 * animation layers. A pose gives a joint a turn in degrees, or a turn with a shift in x and y,
 * where negative y lifts. Static fields are set in the order they are written, so Roar must stand
 * above Drum, and the poses above All, or null would be read. There is no Skid or Arrival, so he
 * goes from the walk straight to idle.
 */
using Zorvel.Content.Templates.Bosses;

namespace Zorvel.Content.Motions.Bosses;

/// <summary>The wrecking ape judders in, drums on his belly, and swings the ball with his whole weight.</summary>
internal static class ApeActs
{
    private static readonly Pose Roar = new()
    {
        ["torso"] = 4, ["head"] = 10, ["jaw"] = -22, ["brow"] = (0, 0, -8), ["hat"] = (8, 6, -34), ["arm-front"] = -6, ["hand"] = 14, ["forearm-front"] = 30,
    };

    /// <summary>
    /// Copies Roar and changes only what beats. Alternating with Roar swings the forearm between 54
    /// and 30 degrees, so a change to Roar changes the drumming too.
    /// </summary>
    private static readonly Pose Drum = new(Roar) { ["forearm-front"] = 54, ["head"] = 7, ["jaw"] = -16, ["hat"] = (5, 4, -20), ["flab"] = new(Squash: 0.06f) };

    /// <summary>
    /// The attack reaches 92% of this at 0.55 and the rest at 0.7, so the ball creeps from about
    /// -44 to -48 degrees before it is let go.
    /// </summary>
    private static readonly Pose WoundUp = new()
    {
        ["hull"] = 3, ["boom"] = 6, ["torso"] = 5, ["head"] = 8, ["jaw"] = -6, ["brow"] = (0, 0, -8), ["hat"] = (6, 0, -10), ["arm-front"] = -5,
        ["lever"] = 18, ["banana"] = 14, ["ball"] = (-48, 250, -92),
    };

    /// <summary>
    /// Makes the swing gather speed: the ball turns 30 degrees in the 0.12 seconds up to here, then
    /// 32 in the 0.06 up to Struck.
    /// </summary>
    private static readonly Pose Dip = new() { ["hull"] = 1, ["boom"] = 2, ["jaw"] = -14, ["ball"] = (-18, 100, 6) };

    /// <summary>
    /// Reached at 0.88, when the blow falls and WreckingBall.Pull comes to 1. Move these three
    /// times together.
    /// </summary>
    private static readonly Pose Struck = new()
    {
        ["hull"] = -2.5f, ["boom"] = -3, ["torso"] = -5, ["head"] = (-4, 0, 4), ["jaw"] = -22, ["hat"] = (-8, 0, -34), ["arm-front"] = 3, ["lever"] = -18,
        ["penguin"] = (6, 0, -44), ["banana"] = 24, ["ball"] = 14,
    };

    /// <summary>
    /// Used again times -0.25, which turns the ball from -16 to 4 degrees: a smaller swing the
    /// other way before he rests.
    /// </summary>
    private static readonly Pose Rebound = new() { ["hull"] = 1.2f, ["boom"] = 1, ["torso"] = 2, ["head"] = 4, ["jaw"] = -12, ["ball"] = (-16, 80, -10) };

    private static readonly Pose Shocked = new()
    {
        ["hull"] = -2, ["torso"] = (-3, 0, -12), ["head"] = 12, ["jaw"] = -26, ["brow"] = (0, 0, -14), ["arm-front"] = -22, ["forearm-front"] = -30, ["ball"] = (-10, 30, 0),
    };

    private static readonly Pose Wrecked = new()
    {
        ["hull"] = (4, 0, 16), ["boom"] = -12, ["torso"] = (8, 0, 40), ["head"] = (16, 0, 20), ["jaw"] = -20, ["brow"] = (0, 0, -10), ["arm-front"] = -14,
        ["ball"] = (0, -30, 116),
    };

    /// <summary>
    /// BossActs derives the pace of the walk from its length and Stride: at 1.3 units a second he
    /// needs one round a second, so the loop of 0.5 seconds plays at half speed. Change Stride when
    /// the steps get longer or shorter, or the tracks will seem to slip.
    /// </summary>
    public static readonly BossActs All = new()
    {
        Stride = 1.3f,
        Walk = Take.Loop(0.5f)
            .Pose(0, new Pose { ["hull"] = (1, 0, -3), ["torso"] = -1, ["boom"] = 1, ["ball"] = (-6, 30, -2) })
            .Pose(0.25f, new Pose { ["hull"] = -1, ["torso"] = (1, 0, 5), ["boom"] = -0.5f, ["ball"] = (-10, 48, -5) })
            .Lag(0.08f, "torso"),
        Entrance = Take.Once(3.1f)
            .Rest(1.5f).Pose(1.7f, new Pose { ["torso"] = (-3, 0, 8), ["head"] = -5 }).Pose(1.9f, Roar, Ease.OutBack).Between(2, 2.8f, Drum, Roar, 0.1f).Rest(3.1f),
        Idle = Take.Loop(2)
            .Pose(0, new Pose { ["torso"] = -1, ["head"] = -2, ["ball"] = (3, -10, 0), ["forearm-front"] = 3 })
            .Pose(1, new Pose { ["torso"] = (1.5f, 0, -5), ["head"] = 3, ["jaw"] = -7, ["ball"] = (-3, 12, 0), ["flab"] = new(Squash: -0.03f), ["hand"] = 12 })
            .Wag("banana", 10, 3).Blink(1.4f, "eyes").Lag(0.15f, "head", "hand"),
        Life = Take.Loop(0.6f).Scale("shine", (0, 1.15f, 1.15f), (0.3f, 0.5f, 0.5f)).Wag("tracks", 0.2f, 6),
        Attacks =
        [
            Take.Once(1.9f)
                .Rest(0).Pose(0.55f, WoundUp * 0.92f, Ease.InOutSine).Pose(0.7f, WoundUp).Pose(0.82f, Dip, Ease.InQuad).Pose(0.88f, Struck, Ease.Linear)
                .Pose(1.08f, Struck * 0.8f).Pose(1.4f, Rebound).Pose(1.7f, Rebound * -0.25f).Rest(1.9f)
                .Set<WreckingBall>("", nameof(WreckingBall.Pull), (0.8f, 0), (0.88f, 1, Ease.Linear), (1.08f, 0.9f), (1.35f, 0))
                .Blow(0.88f, 0, 0),
        ],
        Death = Take.Dying(Shocked, Wrecked, 1)
            .Swap("eyes", "eyes-out", 0.9f).Hide("shine")
            .Lose(0.16f, "hat", 1.6f, 9).Lose(0.6f, "penguin", -1.5f, 8).Lose(1, "wheel-1", -4, 6).Lose(1, "wheel-6", 3, 7),
    };
}
