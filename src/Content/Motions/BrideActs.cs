/*
 * Builds a walker's walk, press, attack and fall clips from four shared poses and some written in
 * place. These go straight to Clip and not through Take, so times are fractions of the clip's
 * length and offsets are in units, not seconds and pixels. Veil, bouquet and wreath have Turn
 * tracks of their own and stay out of the poses.
 */
namespace Zorvel.Content.Motions;

/// <summary>The bride is late for her wedding: she flounces along on her toes, hits with the bouquet, and swoons when she goes.</summary>
public static class BrideActs
{
    /// <summary>
    /// The high point of the step, with the torso raised and stretched; Dip is its low, squashed
    /// counterpart. Walk plays the pair once as written and once through OtherSide, so one step
    /// takes half of 0.74 s, or 0.37 s.
    /// </summary>
    private static readonly Pose Skip = new()
    {
        ["leg-front"] = (-18, -0.08f, 0.06f), ["leg-back"] = (16, 0.06f, 0.02f),
        ["torso"] = new(-3, 0, 0.12f, -0.05f), ["arm-front"] = -14, ["arm-back"] = 12, ["head"] = -6,
    };

    private static readonly Pose Dip = new()
    {
        ["leg-front"] = (4, 0, 0), ["leg-back"] = (-10, 0, 0.08f),
        ["torso"] = new(4, 0, -0.06f, 0.07f), ["arm-front"] = 8, ["arm-back"] = -6, ["head"] = 6,
    };

    private static readonly Pose Raised = new()
    {
        ["torso"] = new(-26, 0.12f, 0.06f, -0.06f), ["head"] = -14, ["arm-front"] = -115, ["arm-back"] = -30, ["leg-front"] = -8,
    };

    /// <summary>
    /// Coming from Raised, the torso swings 46 degrees, from -26 to 20, and shifts 0.38 units, all
    /// within 0.17 of the attack, which is about 0.1 s.
    /// </summary>
    private static readonly Pose Swat = new()
    {
        ["torso"] = new(20, -0.26f, -0.05f, 0.06f), ["head"] = 14, ["arm-front"] = 6, ["arm-back"] = 18, ["jaw"] = 16, ["leg-back"] = 8,
    };

    /// <summary>
    /// Lag also takes a fraction: 0.14 of the 0.74 s walk holds the veil back by about 0.1 s. It is
    /// called after the tracks it delays are written. In the attack the swat is complete at 0.52 of
    /// 0.56 s, about 0.29 s in, so changing the clip's length moves the hit as well.
    /// </summary>
    public static readonly WalkerActs All = new()
    {
        Stride = 1.5f,
        Walk = Clip.Loop("walk", 0.74f)
            .Pose(0, Skip).Pose(0.25f, Dip).Pose(0.5f, Skip.OtherSide).Pose(0.75f, Dip.OtherSide)
            .Turn("veil", (0, -12), (0.25f, 9), (0.5f, -12), (0.75f, 9)).Turn("bouquet", (0, 8), (0.5f, -8)).Turn("wreath", (0, 3), (0.5f, -3))
            .Lag("veil", 0.14f).Lag("head", 0.06f).Lag("arm-front", 0.05f),
        Press = Clip.Loop("press", 0.9f)
            .Pose(0, new Pose { ["torso"] = new(8, 0, 0, 0.02f), ["arm-front"] = -20, ["arm-back"] = -10, ["head"] = -8, ["leg-back"] = 0 })
            .Pose(0.5f, new Pose { ["torso"] = new(4, 0, 0.05f, -0.04f), ["arm-front"] = -44, ["arm-back"] = 10, ["head"] = 6, ["leg-back"] = 10 })
            .Turn("veil", (0, -8), (0.5f, 10)).Turn("jaw", (0, 0), (0.5f, 14)).Lag("veil", 0.15f),
        Attack = Clip.Loop("attack", 0.56f)
            .Pose(0.35f, Raised, Ease.OutCubic).Pose(0.52f, Swat, Ease.InQuad).Pose(0.66f, Swat * 0.7f).Pose(0.95f, Raised * 0.3f)
            .Turn("bouquet", (0.35f, -30), (0.55f, 36)).Turn("veil", (0.35f, 18), (0.6f, -26)),
        Fall = WalkerMotions.FallOver(1.05f, -135, 0.62f)
            .Pose(0, new Pose { ["arm-front"] = 0, ["arm-back"] = 0, ["leg-back"] = 0, ["leg-front"] = 0, ["head"] = 0 })
            .Pose(0.2f, new Pose { ["arm-front"] = -110, ["arm-back"] = -30, ["leg-back"] = -8, ["leg-front"] = 4, ["head"] = -22 })
            .Pose(0.48f, new Pose { ["arm-front"] = -120, ["arm-back"] = -60, ["leg-back"] = -50, ["leg-front"] = -24, ["head"] = -10 })
            .Pose(0.8f, new Pose { ["arm-front"] = -70, ["arm-back"] = -20, ["leg-back"] = -20, ["leg-front"] = -4, ["head"] = -16 })
            .Turn("veil", (0, 0), (0.3f, 40), (0.6f, -38)).Scale("eyes", (0, 1, 1), (0.2f, 1, 0.1f)),
    };
}
