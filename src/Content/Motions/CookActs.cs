/*
 * Supplies the cook's walk, press, attack and fall clips through the one shared set All. Walk and
 * Attack reuse the named poses in full or scaled, while Press and Fall write theirs in place;
 * loose parts such as the hat get tracks of their own on top. Times in a clip are parts of its
 * length, not seconds. Static fields are set in the order they stand, so the poses must stay above
 * All, which would otherwise read null.
 */
namespace Zorvel.Content.Motions;

/// <summary>The cook waddles, keeps the egg in the pan, and serves with the pan and the spoon in turn.</summary>
public static class CookActs
{
    private static readonly Pose Sway = new()
    {
        ["leg-front"] = (0, -0.08f, 0.08f), ["leg-back"] = (0, 0.06f, 0),
        ["torso"] = (-7, 0.02f, 0.01f), ["arm-front"] = 10, ["arm-back"] = 6, ["head"] = 5,
    };

    /// <summary>
    /// Swaps the legs of Sway exactly, so that the other foot is lifted by 0.08; change both
    /// together or the two steps differ. Walk keys them half a loop apart with a tenth of each
    /// between, which brings the lifted foot down to 0.008.
    /// </summary>
    private static readonly Pose SwayOver = new()
    {
        ["leg-front"] = (0, 0.06f, 0), ["leg-back"] = (0, -0.08f, 0.08f),
        ["torso"] = (7, -0.03f, 0.01f), ["arm-front"] = -8, ["arm-back"] = -8, ["head"] = -5,
    };

    private static readonly Pose PanUp = new()
    {
        ["torso"] = new(-18, 0.12f, 0.02f, -0.04f), ["arm-back"] = -100, ["arm-front"] = 14, ["head"] = -8,
    };

    private static readonly Pose PanDown = new()
    {
        ["torso"] = new(18, -0.22f, -0.04f, 0.07f), ["arm-back"] = 10, ["arm-front"] = -20, ["head"] = 6, ["jaw"] = 10,
    };

    private static readonly Pose SpoonDown = new()
    {
        ["torso"] = new(20, -0.22f, -0.04f, 0.07f), ["arm-back"] = -30, ["arm-front"] = 95, ["head"] = 8, ["jaw"] = 10,
    };

    /// <summary>
    /// Attack strikes twice in a loop: the pan lands at 0.3 and the spoon at 0.74. PanUp at half
    /// strength, its back arm at -50 instead of -100, winds up the second blow. After each blow the
    /// pose eases to 0.7, so the torso's 18 degrees under the pan become 12.6.
    /// </summary>
    public static readonly WalkerActs All = new()
    {
        Stride = 0.65f,
        Walk = Clip.Loop("walk", 0.84f)
            .Pose(0, Sway).Pose(0.25f, Sway * 0.1f).Pose(0.5f, SwayOver).Pose(0.75f, SwayOver * 0.1f)
            .Turn("hat", (0, -7), (0.5f, 7)).Turn("moustache", (0, -5), (0.5f, 5)).Turn("pan", (0, -6), (0.5f, 8))
            .Scale("eyes", (0, 1, 1), (0.6f, 1, 1), (0.65f, 1, 0.15f), (0.7f, 1, 1))
            .Lag("hat", 0.14f).Lag("head", 0.06f).Lag("moustache", 0.12f),
        Press = Clip.Loop("press", 1)
            .Pose(0, new Pose { ["torso"] = new(6, -0.05f, 0, 0.03f), ["arm-back"] = -10, ["arm-front"] = 10, ["head"] = -4 })
            .Pose(0.5f, new Pose { ["torso"] = new(9, -0.08f, 0, -0.03f), ["arm-back"] = 6, ["arm-front"] = 40, ["head"] = 4 })
            .Turn("hat", (0, -4), (0.5f, 5)).Turn("moustache", (0, -6), (0.25f, 6), (0.5f, -6), (0.75f, 6)).Lag("hat", 0.12f),
        Attack = Clip.Loop("attack", 1)
            .Pose(0.18f, PanUp, Ease.OutCubic).Pose(0.3f, PanDown, Ease.InQuad).Pose(0.4f, PanDown * 0.7f)
            .Pose(0.62f, PanUp * 0.5f).Pose(0.74f, SpoonDown, Ease.InQuad).Pose(0.84f, SpoonDown * 0.7f)
            .Turn("pan", (0.18f, -24), (0.32f, 22), (0.7f, 0)).Turn("hat", (0.2f, 10), (0.34f, -16), (0.62f, 6), (0.78f, -14)),
        Fall = WalkerMotions.FallOver(1.1f, -90, 0.5f)
            .Pose(0, new Pose { ["arm-front"] = 0, ["arm-back"] = 0, ["leg-back"] = 0, ["leg-front"] = 0, ["head"] = 0 })
            .Pose(0.2f, new Pose { ["arm-front"] = -50, ["arm-back"] = -90, ["leg-back"] = 0, ["leg-front"] = 0, ["head"] = -10 })
            .Pose(0.48f, new Pose { ["arm-front"] = -130, ["arm-back"] = -60, ["leg-back"] = (-30, 0, 0.06f), ["leg-front"] = (-20, 0, 0.06f), ["head"] = 8 })
            .Pose(0.8f, new Pose { ["arm-front"] = -120, ["arm-back"] = -40, ["leg-back"] = 0, ["leg-front"] = 0, ["head"] = 0 })
            .Move("hat", (0, 0, 0), (0.3f, -0.3f, 0.7f, Ease.OutQuad), (0.7f, -0.25f, 0.02f, Ease.InQuad), (0.8f, -0.25f, 0.05f), (0.9f, -0.25f, 0))
            .Turn("hat", (0, 0), (0.35f, 40), (0.7f, 70)),
    };
}
