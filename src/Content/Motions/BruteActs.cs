/*
 * Builds a heavy walker's walk, press, attack, wince and fall clips from two walking poses, two
 * striking poses and some written in place. The poses go straight to Clip, with times as fractions
 * of its length and offsets in units. Factors such as Plant * 0.8f let a pose sink or fade without
 * a new one, and the sign swings on its own Turn tracks.
 */
namespace Zorvel.Content.Motions;

/// <summary>The brute goes on its knuckles, and the ground seems to feel it; it brings both fists down and falls like a tree.</summary>
public static class BruteActs
{
    private static readonly Pose Plant = new()
    {
        ["leg-front"] = (10, 0.1f, 0), ["leg-back"] = (-12, -0.1f, 0.02f),
        ["torso"] = new(6, -0.04f, -0.08f, 0.04f), ["arm-back"] = (-8, -0.04f, 0), ["arm-front"] = 6, ["head"] = -8,
    };

    /// <summary>
    /// Walk does not mirror its poses: Plant fills the first half and this one the second, so the
    /// two halves of the gait differ and both have to be tuned.
    /// </summary>
    private static readonly Pose Heave = new()
    {
        ["leg-front"] = (-10, -0.1f, 0.07f), ["leg-back"] = (8, 0.1f, 0),
        ["torso"] = new(-5, 0.03f, 0.05f, -0.03f), ["arm-back"] = (14, 0.04f, 0.02f), ["arm-front"] = -6, ["head"] = 6,
    };

    private static readonly Pose Towering = new()
    {
        ["torso"] = new(-26, 0.16f, 0.1f, -0.07f), ["head"] = -14, ["arm-back"] = -125, ["arm-front"] = -40, ["jaw"] = 12,
    };

    /// <summary>
    /// Coming from Towering, the torso drops 0.22 units, from 0.1 to -0.12, and turns 44 degrees.
    /// That takes 0.13 of the 0.95 s attack, about 0.12 s.
    /// </summary>
    private static readonly Pose Slam = new()
    {
        ["torso"] = new(18, -0.3f, -0.12f, 0.09f), ["head"] = -8, ["arm-back"] = (-30, -0.1f, 0.04f), ["arm-front"] = 22, ["jaw"] = 4,
    };

    /// <summary>
    /// The slam is complete at 0.55 of 0.95 s, about 0.52 s in. Wince lasts only 0.18 s, reaches
    /// its pose after 0.054 s, and has rest at both ends so that it leaves no bend behind. The four
    /// poses of Fall name the same five joints, zeros included, so each of these joints has a key
    /// at each of the four times.
    /// </summary>
    public static readonly WalkerActs All = new()
    {
        Stride = 0.75f,
        Walk = Clip.Loop("walk", 1.3f)
            .Pose(0, Plant).Pose(0.18f, Plant * 0.8f).Pose(0.5f, Heave).Pose(0.75f, Heave * 0.4f)
            .Turn("sign", (0, 5), (0.5f, -5)).Turn("jaw", (0, 0), (0.5f, 6)).Lag("head", 0.08f).Lag("sign", 0.1f),
        Press = Clip.Loop("press", 1.4f)
            .Pose(0, new Pose { ["torso"] = new(8, -0.04f, -0.03f, 0.03f), ["arm-back"] = -22, ["head"] = -6 })
            .Pose(0.5f, new Pose { ["torso"] = new(12, -0.08f, 0, -0.02f), ["arm-back"] = -34, ["head"] = 2 })
            .Turn("jaw", (0, 0), (0.4f, 12)).Turn("sign", (0, 3), (0.5f, -3)),
        Attack = Clip.Loop("attack", 0.95f)
            .Pose(0.42f, Towering, Ease.OutCubic).Pose(0.55f, Slam, Ease.InCubic).Pose(0.72f, Slam * 0.9f).Pose(0.95f, Towering * 0.2f)
            .Turn("sign", (0.42f, -14), (0.6f, 18)),
        Wince = Clip.Once("wince", 0.18f)
            .Rest(0).Pose(0.3f, new Pose { ["torso"] = new(-4, 0.03f, 0, 0.02f), ["head"] = -8 }, Ease.OutQuad).Rest(1),
        Fall = WalkerMotions.FallOver(1.3f, -128, 1.4f)
            .Pose(0, new Pose { ["arm-back"] = 0, ["arm-front"] = 0, ["head"] = 0, ["leg-front"] = 0, ["leg-back"] = 0 })
            .Pose(0.14f, new Pose { ["arm-back"] = -40, ["arm-front"] = -10, ["head"] = -20, ["leg-front"] = 4, ["leg-back"] = 4 })
            .Pose(0.42f, new Pose { ["arm-back"] = -130, ["arm-front"] = -60, ["head"] = 10, ["leg-front"] = -30, ["leg-back"] = -40 })
            .Pose(0.7f, new Pose { ["arm-back"] = -60, ["arm-front"] = 10, ["head"] = -14, ["leg-front"] = 0, ["leg-back"] = -8 })
            .Scale("eyes", (0, 1, 1), (0.3f, 1, 0.15f)),
    };
}
