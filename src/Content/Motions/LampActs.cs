/*
 * Gives one walker its four acts, walking, pressing, attacking and falling, gathered in All. Walk
 * and Attack are put together from the poses above it, which are scaled or mirrored as needed,
 * while Press and Fall spell out their own. The loose parts, shade, chain and glow, are keyed
 * apart from the poses so that they can swing and flicker in their own time.
 */
namespace Zorvel.Content.Motions;

/// <summary>The one under the lampshade dances through the end of the world and zaps at it; at its end the light goes out.</summary>
public static class LampActs
{
    private static readonly Pose Prance = new()
    {
        ["leg-front"] = (-40, -0.05f, 0.1f), ["leg-back"] = (14, 0.05f, 0),
        ["torso"] = new(-8, 0.02f, 0.06f, -0.04f), ["arm-front"] = -35, ["arm-back"] = 16, ["head"] = -8,
    };

    /// <summary>
    /// Comes between the two prances and drops the torso from 0.06 above to 0.07 below its place,
    /// which gives the dance its bounce.
    /// </summary>
    private static readonly Pose Dip = new()
    {
        ["leg-front"] = (0, 0, 0), ["leg-back"] = (0, 0, 0.03f),
        ["torso"] = new(4, 0, -0.07f, 0.07f), ["arm-front"] = 5, ["arm-back"] = -6, ["head"] = 8,
    };

    /// <summary>
    /// Draws the torso back to 0.12 so that Zap, at -0.24, has a long way to shoot; at 0.2 strength
    /// it also closes the attack and leads into the next.
    /// </summary>
    private static readonly Pose WindUp = new()
    {
        ["torso"] = new(-26, 0.12f, 0, 0.04f), ["head"] = -14, ["arm-back"] = -60, ["arm-front"] = 20, ["leg-front"] = (30, 0, 0.08f),
    };

    private static readonly Pose Zap = new()
    {
        ["torso"] = new(20, -0.24f, 0.04f, -0.06f), ["head"] = 12, ["arm-back"] = 4, ["arm-front"] = -50, ["leg-front"] = (-60, -0.04f, 0.12f), ["jaw"] = 16,
    };

    /// <summary>
    /// In the attack of 0.5 seconds the wind-up peaks at 0.17 and the zap at 0.26 seconds. The glow
    /// flares to 1.5 at that same 0.52 mark, so move both keys together. In the fall the glow goes
    /// off, on, off, on and, from 0.46, off for good.
    /// </summary>
    public static readonly WalkerActs All = new()
    {
        Stride = 1.1f,
        Walk = Clip.Loop("walk", 0.8f)
            .Pose(0, Prance).Pose(0.25f, Dip).Pose(0.5f, Prance.OtherSide).Pose(0.75f, Dip)
            .Turn("shade", (0, 10), (0.25f, -6), (0.5f, 8), (0.75f, -6)).Turn("chain", (0, -20), (0.5f, 20))
            .Scale("glow", (0, 1), (0.5f, 1.15f)).Lag("shade", 0.1f).Lag("chain", 0.14f).Lag("head", 0.05f),
        Press = Clip.Loop("press", 0.7f)
            .Pose(0, new Pose { ["torso"] = new(6, 0, -0.02f, 0.03f), ["arm-front"] = -10, ["arm-back"] = -14, ["head"] = 6 })
            .Pose(0.5f, new Pose { ["torso"] = new(-2, 0, 0.02f, -0.04f), ["arm-front"] = -55, ["arm-back"] = 6, ["head"] = -8 })
            .Turn("shade", (0, -6), (0.5f, 8)).Turn("chain", (0, 16), (0.5f, -16)).Lag("shade", 0.1f),
        Attack = Clip.Loop("attack", 0.5f)
            .Pose(0.34f, WindUp, Ease.OutCubic).Pose(0.52f, Zap, Ease.InQuad).Pose(0.68f, Zap * 0.8f).Pose(0.95f, WindUp * 0.2f)
            .Turn("shade", (0.34f, 10), (0.56f, -18)).Scale("glow", (0.3f, 0.7f), (0.52f, 1.5f), (0.8f, 1)),
        Fall = WalkerMotions.FallOver(0.85f, -95, 0.58f)
            .Pose(0, new Pose { ["arm-front"] = 0, ["arm-back"] = 0, ["leg-back"] = 0, ["leg-front"] = 0, ["head"] = 0 })
            .Pose(0.2f, new Pose { ["arm-front"] = -70, ["arm-back"] = -80, ["leg-back"] = -30, ["leg-front"] = -30, ["head"] = -10 })
            .Pose(0.5f, new Pose { ["arm-front"] = -40, ["arm-back"] = -70, ["leg-back"] = -70, ["leg-front"] = -50, ["head"] = 10 })
            .Pose(0.8f, new Pose { ["arm-front"] = -20, ["arm-back"] = -30, ["leg-back"] = -10, ["leg-front"] = -6, ["head"] = 4 })
            .Active("glow", (0, true), (0.08f, false), (0.16f, true), (0.22f, false), (0.4f, true), (0.46f, false))
            .Move("shade", (0, 0, 0), (0.45f, 0, 0.02f), (0.6f, -0.02f, -0.16f, Ease.InQuad)),
    };
}
