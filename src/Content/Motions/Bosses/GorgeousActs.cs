/*
 * Defines the poses and takes of the biting king, who runs, skids, preens, attacks and swoons.
 * Variants such as Passing, OtherFoot and Bite start from a base pose and replace a few parts, so
 * a change to Dash or Lunge reaches them too. All then sets the poses in time and scales them for
 * overshoot, trembling or a faint echo. The base poses must come first and All last, since static
 * fields initialise in written order.
 */
using Zorvel.Content.Templates.Bosses;

namespace Zorvel.Content.Motions.Bosses;

/// <summary>King Gorgeous sprints in, skids, admires his chin, and bites; he dies in a swoon.</summary>
internal static class GorgeousActs
{
    private static readonly Pose Dash = new()
    {
        ["whole"] = (0, 0, -34), ["torso"] = -20, ["neck"] = 4, ["head"] = 12, ["jaw"] = -12, ["leg-front"] = -35, ["leg-back"] = 35, ["arm-front"] = -30, ["arm-back"] = -30,
        ["tail"] = 10, ["tail-2"] = 25, ["cape"] = 10,
    };

    /// <summary>
    /// The low point between two strides: whole returns to 0 from the -34 of Dash, and the legs
    /// pass each other at 0.
    /// </summary>
    private static readonly Pose Passing = new(Dash) { ["whole"] = 0, ["leg-front"] = 0, ["leg-back"] = 0, ["torso"] = (-22, 0, 12), ["cape"] = -12 };

    /// <summary>
    /// Swaps the leg angles and nothing else; both arms are swept back by the same -30, so they
    /// need no swap.
    /// </summary>
    private static readonly Pose OtherFoot = new(Dash) { ["leg-front"] = 35, ["leg-back"] = -35 };

    private static readonly Pose Skid = new()
    {
        ["whole"] = (0, 20, 0), ["torso"] = 14, ["neck"] = -4, ["head"] = -8, ["jaw"] = -10, ["leg-front"] = 24, ["leg-back"] = 16, ["arm-front"] = -20, ["arm-back"] = -20,
        ["tail"] = -10, ["cape"] = -35, ["crown"] = (-30, -30, -40),
    };

    private static readonly Pose Preen = new() { ["torso"] = 3, ["neck"] = 4, ["head"] = -14, ["arm-front"] = 30, ["arm-back"] = -8, ["tail-2"] = 12, ["cape"] = 8 };

    private static readonly Pose Rear = new()
    {
        ["whole"] = (0, 30, 0), ["torso"] = 10, ["neck"] = 6, ["head"] = 12, ["jaw"] = -36, ["arm-front"] = -20, ["arm-back"] = -10, ["tail"] = -8, ["tail-2"] = -16,
    };

    private static readonly Pose Lunge = new()
    {
        ["whole"] = (0, -10, 0), ["torso"] = (-40, 0, 20), ["neck"] = -10, ["head"] = 58, ["jaw"] = -44, ["leg-front"] = -14, ["leg-back"] = 6, ["arm-front"] = -35,
        ["arm-back"] = -20, ["tail"] = 20, ["tail-2"] = 20, ["cape"] = 6, ["crown"] = (10, 0, -24),
    };

    /// <summary>
    /// The snap comes from jaw going from -44 to 0 in the 0.08 between Lunge and this pose, while
    /// the crown drops back from -24 to its seat.
    /// </summary>
    private static readonly Pose Bite = new(Lunge)
    {
        ["torso"] = (-42, 0, 24), ["neck"] = -12, ["head"] = 42, ["jaw"] = 0, ["tail"] = 14, ["tail-2"] = -10, ["cape"] = -20, ["crown"] = 0,
    };

    private static readonly Pose Swoon = new()
    {
        ["torso"] = 20, ["neck"] = 10, ["head"] = 16, ["jaw"] = -20, ["leg-back"] = 30, ["arm-front"] = 60, ["arm-back"] = -40, ["tail"] = -18, ["crown"] = (50, 30, -50),
    };

    private static readonly Pose Sitting = new()
    {
        ["whole"] = (0, -40, 0), ["torso"] = (30, 0, 90), ["neck"] = -6, ["head"] = -22, ["jaw"] = -14, ["leg-front"] = (66, 0, 80), ["leg-back"] = (74, 10, 60),
        ["arm-front"] = -40, ["arm-back"] = -30, ["tail"] = -42, ["tail-2"] = 40, ["cape"] = 10, ["crown"] = (-50, -190, 14),
    };

    /// <summary>
    /// Walk holds a single pose, and Arrival opens with that same Dash, so the run goes over
    /// without a jump. Arrival puts a thud on each Passing, at 0.11 and 0.33, when the body is
    /// lowest, and one at 0.6 just before Skid is reached. Preen * -0.2 in Idle tips him slightly
    /// the other way, with head at 2.8 instead of -14. The blow falls on Bite at 0.9; the chewing
    /// that follows replaces whole outright, so its -10 sideways shift goes to 0. Swaps with two
    /// times are temporary; the one in Death has no end.
    /// </summary>
    public static readonly BossActs All = new()
    {
        Stride = 4,
        Walk = Take.Loop(0.4f).Pose(0, Dash),
        Arrival = Take.Once(1.6f)
            .Pose(0, Dash).Pose(0.11f, Passing).Pose(0.22f, OtherFoot).Pose(0.33f, Passing).Pose(0.44f, Dash).Pose(0.62f, Skid).Pose(0.82f, Skid * 1.15f)
            .Pose(1.02f, Dash * 0.25f).Pose(1.3f, Preen).Pose(1.6f, Preen * 0.6f).Swap("eyes", "eyes-wild", 0.5f, 1.1f)
            .Thud(0.11f).Thud(0.33f).Thud(0.6f).Cue(0.75f, BossJoints.Crash).Cue(1.2f, "glints"),
        Idle = Take.Loop(2)
            .Pose(0, Preen * 0.2f).Between(0.5f, 1.3f, Preen, new Pose(Preen) { ["arm-front"] = 54, ["head"] = -12 }, 0.16f).Pose(1.7f, Preen * -0.2f)
            .Wag("tail", 4).Wag("moustache", 4, 2).Blink(1.6f, "eyes").Cue(0.7f, "glints"),
        Attacks =
        [
            Take.Once(1.9f)
                .Rest(0).Pose(0.36f, Rear, Ease.OutCubic).Between(0.42f, 0.66f, Rear * 1.1f, Rear, 0.06f).Pose(0.82f, Lunge, Ease.InQuad).Pose(0.9f, Bite, Ease.InQuad)
                .Between(0.98f, 1.22f, new Pose(Bite) { ["head"] = 36, ["whole"] = (0, 4, 0) }, Bite, 0.08f).Pose(1.6f, Rear * 0.3f).Rest(1.9f)
                .Swap("eyes", "eyes-wild", 0.15f, 1.45f).Blow(0.9f, 0, 1),
        ],
        Death = Take.Dying(Swoon, Sitting, 1.05f).Swap("eyes", "eyes-out", 0.1f).Lag(0.25f, "crown").Lag(-0.06f, "leg-front", "leg-back").Lose(0.4f, "comb", -1, 8),
    };
}
