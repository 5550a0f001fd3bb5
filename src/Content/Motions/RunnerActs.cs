/*
 * Gives a running walker its acts, gathered in All from the poses above it. Walk alternates Leap
 * and Land and mirrors both for the other leg, so one loop holds two full strides. Attack goes
 * from Cocked to Rammed, and the tails are keyed separately so that they whip after the body.
 */
namespace Zorvel.Content.Motions;

/// <summary>The runner never finished the race: long flat leaps, arms trailing, and its forehead for a battering ram.</summary>
public static class RunnerActs
{
    private static readonly Pose Leap = new()
    {
        ["leg-front"] = (-26, -0.08f, 0.05f), ["leg-back"] = (14, 0.08f, 0.04f),
        ["torso"] = new(4, 0, 0.1f, -0.04f), ["arm-front"] = -12, ["arm-back"] = 10, ["head"] = -6,
    };

    /// <summary>
    /// Drops the torso to -0.07 from the 0.1 of Leap, a fall of 0.17 that makes the strides look
    /// long and heavy.
    /// </summary>
    private static readonly Pose Land = new()
    {
        ["leg-front"] = (8, 0, 0), ["leg-back"] = (-34, 0, 0.1f),
        ["torso"] = new(10, 0, -0.07f, 0.06f), ["arm-front"] = 10, ["arm-back"] = -8, ["head"] = 4,
    };

    private static readonly Pose Cocked = new()
    {
        ["torso"] = new(-34, 0.2f, 0.04f, 0.05f), ["head"] = -24, ["arm-front"] = -14, ["arm-back"] = -20, ["leg-front"] = 6, ["leg-back"] = -6,
    };

    /// <summary>
    /// Torso and head turn the same way, 22 and 26, so the forehead arrives first; in Cocked both
    /// are turned the other way, by -34 and -24.
    /// </summary>
    private static readonly Pose Rammed = new()
    {
        ["torso"] = new(22, -0.36f, -0.02f, -0.1f), ["head"] = 26, ["arm-front"] = 24, ["arm-back"] = 30, ["leg-front"] = -8, ["leg-back"] = 10,
    };

    /// <summary>
    /// The attack of 0.42 seconds is cocked at about 0.15 and strikes at 0.23; the tails reach 30 a
    /// little later, at 0.25. In Press the legs keep changing places while the torso hardly stirs,
    /// so it runs on the spot. The fall is given 38 where the lamp, raincoat and post walkers have
    /// about -90, so it tips the opposite way and less far.
    /// </summary>
    public static readonly WalkerActs All = new()
    {
        Stride = 2.4f,
        Walk = Clip.Loop("walk", 0.62f)
            .Pose(0, Leap).Pose(0.25f, Land).Pose(0.5f, Leap.OtherSide).Pose(0.75f, Land.OtherSide)
            .Turn("tails", (0, 14), (0.25f, -10), (0.5f, 14), (0.75f, -10)).Turn("jaw", (0, 4), (0.5f, 12))
            .Lag("arm-front", 0.08f).Lag("arm-back", 0.08f).Lag("tails", 0.08f).Lag("head", 0.05f),
        Press = Clip.Loop("press", 0.5f)
            .Pose(0, new Pose { ["torso"] = new(8, -0.04f, 0.03f, -0.02f), ["leg-front"] = (-20, 0, 0.08f), ["leg-back"] = (6, 0, 0), ["arm-front"] = -10, ["arm-back"] = 12 })
            .Pose(0.5f, new Pose { ["torso"] = new(10, -0.04f, 0.03f, -0.02f), ["leg-front"] = (12, 0, 0), ["leg-back"] = (-40, 0, 0.1f), ["arm-front"] = 10, ["arm-back"] = -12 })
            .Turn("tails", (0, 8), (0.5f, -8)),
        Attack = Clip.Loop("attack", 0.42f)
            .Pose(0.35f, Cocked, Ease.OutCubic).Pose(0.55f, Rammed, Ease.InQuad).Pose(0.7f, Rammed * 0.6f).Pose(0.95f, Cocked * 0.2f)
            .Turn("tails", (0.35f, -24), (0.6f, 30)),
        Fall = WalkerMotions.FallOver(0.75f, 38, -0.36f)
            .Pose(0, new Pose { ["arm-front"] = 0, ["arm-back"] = 0, ["leg-back"] = 0, ["leg-front"] = 0, ["head"] = 0 })
            .Pose(0.25f, new Pose { ["arm-front"] = 60, ["arm-back"] = 80, ["leg-back"] = -30, ["leg-front"] = 30, ["head"] = -24 })
            .Pose(0.45f, new Pose { ["arm-front"] = -20, ["arm-back"] = -10, ["leg-back"] = 50, ["leg-front"] = 34, ["head"] = -30 })
            .Pose(0.8f, new Pose { ["arm-front"] = -40, ["arm-back"] = -30, ["leg-back"] = 8, ["leg-front"] = 62, ["head"] = -22 })
            .Turn("tails", (0, 0), (0.4f, 40), (0.7f, 10)),
    };
}
