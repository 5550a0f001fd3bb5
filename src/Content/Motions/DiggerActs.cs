/*
 * Supplies the digger's walk, press, attack and fall clips through the shared set All. Each
 * looping clip swings between two poses keyed half a loop apart, and the spring is squeezed and
 * stretched in time with them. Fields are set in the order they stand, so Drill must come before
 * Rattled, and the poses before All.
 */
namespace Zorvel.Content.Motions;

/// <summary>The digger rides its hammer like a pogo stick; the hammer does the work, also when its rider has given up.</summary>
public static class DiggerActs
{
    private static readonly Pose Pressed = new()
    {
        ["torso"] = new(5, 0, -0.12f, 0.08f), ["head"] = (6, 0, -0.02f), ["leg-front"] = (-10, 0, -0.08f), ["leg-back"] = (-10, 0, -0.08f),
        ["arm-front"] = -8, ["arm-back"] = -8,
    };

    private static readonly Pose Flying = new()
    {
        ["torso"] = new(-5, 0, 0.05f, -0.05f), ["head"] = (-6, 0, 0.02f), ["leg-front"] = (16, 0, 0.02f), ["leg-back"] = (22, 0, 0.02f),
        ["arm-front"] = 6, ["arm-back"] = 6,
    };

    private static readonly Pose Drill = new()
    {
        ["torso"] = new(16, -0.12f, -0.04f, 0.03f), ["head"] = -10, ["leg-front"] = (-6, -0.06f, 0), ["leg-back"] = (-4, -0.06f, 0),
        ["hammer"] = (40, -0.05f, 0.34f), ["arm-front"] = 10, ["arm-back"] = 10, ["jaw"] = 8,
    };

    /// <summary>
    /// Starts from Drill and replaces four of its parts, so the legs and arms follow when Drill is
    /// changed. Attack swaps the two every 0.08 seconds, half of its loop; the hammer keeps its
    /// turn of 40 and jumps from -0.05 to -0.16 in X.
    /// </summary>
    private static readonly Pose Rattled = new(Drill)
    {
        ["torso"] = new(12, -0.05f, 0, -0.02f), ["hammer"] = (40, -0.16f, 0.36f), ["head"] = 4, ["jaw"] = -2,
    };

    /// <summary>
    /// Walk stays down from 0.88 through the seam to 0.12, so about 0.14 of its 0.6 seconds are
    /// spent on the ground and the rest in a hop of 0.34. Fall's first key sets limbs and hammer to
    /// 0, so they leave from how they are drawn.
    /// </summary>
    public static readonly WalkerActs All = new()
    {
        Stride = 1.15f,
        Walk = Clip.Loop("walk", 0.6f)
            .Pose(0, Pressed).Pose(0.5f, Flying)
            .Move("", (0, 0, 0), (0.12f, 0, 0), (0.5f, 0, 0.34f, Ease.OutQuad), (0.88f, 0, 0, Ease.InQuad))
            .Turn("", (0, 2), (0.5f, -5)).Scale("spring", (0, 1, 0.6f), (0.3f, 1, 1.15f), (0.7f, 1, 1.1f), (0.95f, 1, 0.65f))
            .Turn("hose", (0, 6), (0.5f, -10)).Turn("helmet", (0, 0), (0.5f, -8)).Lag("helmet", 0.1f).Lag("hose", 0.1f).Lag("head", 0.06f),
        Press = Clip.Loop("press", 0.36f)
            .Pose(0, Pressed * 0.5f).Pose(0.5f, Flying * 0.4f)
            .Move("", (0, 0, 0), (0.5f, 0, 0.08f)).Scale("spring", (0, 1, 0.75f), (0.5f, 1, 1.05f)).Turn("helmet", (0, 3), (0.5f, -4)),
        Attack = Clip.Loop("attack", 0.16f)
            .Pose(0, Drill).Pose(0.5f, Rattled).Scale("spring", (0, 1, 0.7f), (0.5f, 1, 1.1f)).Turn("helmet", (0, 5), (0.5f, -5)).Turn("hose", (0, 4), (0.5f, -4)),
        Fall = WalkerMotions.FallOver(0.95f, -85, 0.46f)
            .Pose(0, new Pose { ["arm-front"] = 0, ["arm-back"] = 0, ["leg-back"] = 0, ["leg-front"] = 0, ["head"] = 0, ["hammer"] = 0 })
            .Pose(0.2f, new Pose { ["arm-front"] = -60, ["arm-back"] = -70, ["leg-back"] = -30, ["leg-front"] = -20, ["head"] = -16, ["hammer"] = (30, -0.3f, 0.5f) })
            .Pose(0.5f, new Pose { ["arm-front"] = -90, ["arm-back"] = -100, ["leg-back"] = -50, ["leg-front"] = -34, ["head"] = 6, ["hammer"] = (80, -0.7f, 0.5f) })
            .Pose(0.8f, new Pose { ["arm-front"] = -70, ["arm-back"] = -84, ["leg-back"] = -16, ["leg-front"] = -6, ["head"] = -4, ["hammer"] = (92, -0.75f, 0.2f) }),
    };
}
