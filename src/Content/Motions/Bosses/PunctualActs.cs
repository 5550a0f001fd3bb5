/*
 * Defines the poses and takes of the boxing lord, whose punch is a chain of crossed links. Tongs
 * works out the link angles from one number, and the poses built on it add body, face and hat. All
 * blends and scales these poses over time, which keeps the chain intact because each link angle is
 * proportional to that number. The poses must stand above All, since static fields initialise in
 * written order, and Pace sets both the walking speed and the stride in Walk.
 */
using Zorvel.Content.Templates.Bosses;
using Zorvel.Gameplay.Enemies;
using static Zorvel.Content.Motions.Bosses.TwoLegs;

namespace Zorvel.Content.Motions.Bosses;

/// <summary>Lord Punctual strides in with an eye on his watch, and boxes on lazy tongs.</summary>
internal static class PunctualActs
{
    private const float Pace = 4.4f;

    private static readonly Pose WoundUp = new(Tongs(-7))
    {
        ["torso"] = (5, 26, 14), ["arm-front"] = -12, ["head"] = 4, ["hat"] = (4, 0, -10), ["brows"] = (0, 0, 8),
    };

    private static readonly Pose Punch = new(Tongs(42))
    {
        ["torso"] = (-3, -14, 8), ["arm-front"] = 3, ["head"] = 3, ["jaw"] = -10,
        ["hat"] = (10, 6, -44), ["moustache"] = (0, 0, -8), ["arm-back"] = -8, ["watch"] = 20,
    };

    private static readonly Pose Checking = new() { ["arm-back"] = 14, ["head"] = 7, ["brows"] = (0, 0, -10), ["moustache"] = 4 };

    private static readonly Pose Outraged = new() { ["arm-back"] = -6, ["head"] = -3, ["jaw"] = -12, ["brows"] = (0, 0, 8), ["whistle"] = new(0, 0, -16, -0.15f) };

    private static readonly Pose Shocked = new(Tongs(16))
    {
        ["torso"] = new(2, 0, -12, -0.03f), ["head"] = 8, ["jaw"] = -14, ["brows"] = (0, 0, -14), ["moustache"] = (0, 0, -12), ["arm-back"] = 16,
    };

    /// <summary>
    /// Gives the first two links the same -48 instead of opposite angles, so the arm hangs down as
    /// one piece rather than opening.
    /// </summary>
    private static readonly Pose Flopped = new()
    {
        ["torso"] = (4, 0, 216), [FrontStep] = (-136, 206, -114), [BackStep] = (-170, 302, -98), ["arm-front"] = 44,
        ["link-a1"] = -48, ["link-b1"] = -48, ["head"] = -4, ["jaw"] = -8, ["moustache"] = -12, ["arm-back"] = -30, ["watch"] = 30,
    };

    /// <summary>
    /// Walk leans one way at 0 and the other at 0.6, with a dust cue just after each. In Entrance
    /// he bends over his watch until 2.1, then jumps to Outraged within 0.15. The attack's reach
    /// shows in the Tongs angle: 42 at 0.82, about 37 at 0.9, 42 again at 0.98, -4.2 at 1.4 and 5
    /// at 1.58, a spring that settles before the rest at 1.8. The blow falls on the first 42.
    /// </summary>
    public static readonly BossActs All = new()
    {
        Stride = Pace,
        Walk = Take.Loop(1.2f)
            .Pose(0, new Pose { ["torso"] = (-2, 0, 24), ["hat"] = -4, ["arm-front"] = -5 }).Rest(0.3f)
            .Pose(0.6f, new Pose { ["torso"] = (2, 0, 24), ["hat"] = 4, ["arm-front"] = 3 }).Rest(0.9f)
            .Stride(Pace, lift: 46, hips: (-22, 44))
            .Lag(0.1f, "hat", "arm-front").Cue(0.02f, BossJoints.Dust).Cue(0.62f, BossJoints.Dust),
        Entrance = Take.Once(3).Rest(1.1f).Pose(1.45f, Checking).Pose(2.1f, Checking * 1.15f).Pose(2.25f, Outraged, Ease.OutBack).Pose(2.75f, Outraged).Rest(3)
            .Cue(2.2f, "steam"),
        Idle = Take.Loop(2)
            .Pose(0, new Pose(Tongs(3)) { ["torso"] = (0, 0, 4), ["head"] = -2, ["arm-back"] = -3 })
            .Pose(1, new Pose(Tongs(-2)) { ["head"] = 3, ["arm-back"] = 6, ["brows"] = (0, 0, -6) })
            .Wag("watch", 10, 2).Wag("tail", 10).Turn("moustache", (0.5f, 0), (0.58f, 5), (0.66f, -4), (0.74f, 4), (0.82f, 0)).Blink(1.4f, "eyes"),
        Life = Take.Loop(0.5f).Scale("smoke", (0, 0.85f, 0.85f), (0.15f, 1.15f, 1.2f)),
        Attacks =
        [
            Take.Once(1.8f)
                .Rest(0).Pose(0.45f, WoundUp, Ease.OutCubic).Between(0.52f, 0.72f, WoundUp * 1.15f, WoundUp, 0.05f).Pose(0.82f, Punch, Ease.InQuad)
                .Pose(0.9f, Punch * 0.88f).Pose(0.98f, Punch).Pose(1.12f, Punch * 0.95f).Pose(1.4f, WoundUp * 0.6f).Pose(1.58f, Punch * 0.12f).Rest(1.8f)
                .Blow(0.82f, 0, 0).Cue(0.55f, "steam").Planted(until: 1.5f),
        ],
        Death = Take.Dying(Shocked, Flopped, 1)
            .Swap("eyes", "eyes-out", 0.9f).Hide("smoke").Lag(-0.1f, FrontStep, BackStep).Call(0, nameof(LegDefaultPoses.ResetDefaultPose)).Cue(0.05f, "steam").Cue(0.42f, "steam")
            .Lose(0.42f, "hat", 2.6f, 9).Lose(0.45f, "whistle", 0.8f, 12).Lose(1, "wheel", 1.6f, 7),
    };

    /// <summary>All links by one angle, so that their pins stay joined.</summary>
    private static Pose Tongs(float by) => new()
    {
        ["link-a1"] = -by, ["link-a2"] = 2 * by, ["link-a3"] = -2 * by, ["link-a4"] = 2 * by, ["fist"] = -by,
        ["link-b1"] = by, ["link-b2"] = -2 * by, ["link-b3"] = 2 * by, ["link-b4"] = -2 * by,
    };
}
