/*
 * Holds the coach's key poses and joins them into one BossActs with a walk, an arrival, an idle,
 * three attacks and a death. The poses are static fields and must stand above All, which reads
 * them as it is built; MastOver likewise needs MastDown before it. Step computes the poses of the
 * walk, and Planted begins the two attacks that need his hand free, putting the mast aside and
 * giving it back later. With an Arrival but no Skid, BossActs leads him from the walk to the
 * arrival and then to idle.
 */
using Zorvel.Data;

namespace Zorvel.Content.Motions.Bosses;

/// <summary>Coach Avalanche shows three exercises: with a ski lift's mast, with a snowball, and with both fists.</summary>
internal static class CoachActs
{
    private static readonly Pose Whistling = new()
    {
        ["torso"] = new(5, 0, 0, -0.03f), ["head"] = 8, ["brows"] = (0, 0, -16), ["whistle"] = 8, ["arm-back"] = 24, ["forearm-back"] = 14, ["quiff"] = 8,
    };

    /// <summary>
    /// The hips sink by 26 while both legs shift up by 26, so the feet stay on the ground. Keep the
    /// three numbers equal; a deeper crouch in the third attack does the same with 34.
    /// </summary>
    private static readonly Pose Knees = new() { ["hips"] = (0, 0, 26), ["torso"] = new(-4, 0, 0, 0.04f), ["head"] = -3, ["leg-front"] = (0, 0, -26), ["leg-back"] = (0, 0, -26) };

    private static readonly Pose MastUp = new() { ["torso"] = 6, ["head"] = 4, ["arm-front"] = (-150, 0, -20), ["forearm-front"] = -76, ["fist-front"] = 226 };

    /// <summary>
    /// Looks the same as MastOver, but a full turn apart in arm and fist. The arm swings on from
    /// -150 to -330 degrees, over his head; at the same moment, 0.9, this pose takes over with 30,
    /// so that he later returns to rest by 30 degrees instead of unwinding 330. The feet turn
    /// against the legs, 10 with -10 and -14 with 14, to keep the skis flat.
    /// </summary>
    private static readonly Pose MastDown = new()
    {
        ["hips"] = (0, -10, 6), ["torso"] = -6, ["head"] = 10, ["jaw"] = -10, ["arm-front"] = 30, ["forearm-front"] = -36, ["fist-front"] = -88, ["chair"] = 150,
        ["arm-back"] = -40, ["forearm-back"] = -10, ["leg-back"] = 10, ["foot-back"] = -10, ["leg-front"] = -14, ["foot-front"] = 14,
    };

    /// <summary>The same, reached over his head.</summary>
    private static readonly Pose MastOver = new(MastDown) { ["arm-front"] = 30 - 360, ["fist-front"] = -88 + 360 };

    private static readonly Pose BallUp = new() { ["torso"] = 6, ["head"] = 4, ["arm-front"] = (-134, 0, -20), ["forearm-front"] = -76, ["arm-back"] = 14 };

    /// <summary>
    /// Reached at 0.94, when the ball in his hand is hidden and the flying shot appears. The shot
    /// takes 0.38 seconds and hurts as it lands at 1.32, so a change to the throw must move all of
    /// these.
    /// </summary>
    private static readonly Pose Throw = new()
    {
        ["hips"] = (0, -10, 0), ["torso"] = -8, ["head"] = (-4, -10, 14), ["jaw"] = -12, ["arm-front"] = (-140, 0, -40), ["forearm-front"] = -76, ["arm-back"] = -30,
    };

    private static readonly Pose FistsUp = new()
    {
        ["torso"] = 8, ["head"] = (-6, 16, 20), ["jaw"] = -12, ["arm-front"] = (-134, 0, -30), ["forearm-front"] = -80, ["arm-back"] = (110, -70, -110), ["forearm-back"] = -20,
    };

    /// <summary>
    /// The blow falls at 1.15 with the hips still 150 up: the fists strike before he lands. The
    /// thud and the snow wait for 1.6, when his feet come down in Knees.
    /// </summary>
    private static readonly Pose Leap = new()
    {
        ["hips"] = (0, -80, -150), ["torso"] = -8, ["head"] = (16, 50, -20), ["jaw"] = -12, ["arm-front"] = (-234, -100, 100), ["forearm-front"] = -66,
        ["arm-back"] = (70, 10, 0), ["forearm-back"] = -30, ["leg-back"] = -20, ["leg-front"] = -34,
    };

    private static readonly Pose Shocked = new() { ["hips"] = (4, 0, -10), ["head"] = 10, ["jaw"] = -16, ["brows"] = (0, 0, -26), ["goggles"] = (8, 0, -30), ["arm-back"] = 30, ["arm-front"] = -14 };

    /// <summary>
    /// The hips drop by 90, so he ends on the ground. The snow is cued at 0.95, the same number
    /// that Take.Dying gets; keep the two alike.
    /// </summary>
    private static readonly Pose Sitting = new()
    {
        ["hips"] = (14, 30, 90), ["head"] = 4, ["jaw"] = -14, ["goggles"] = (14, 0, -36), ["brows"] = (0, 0, -26), ["quiff"] = -14, ["leg-back"] = (54, -30, 0),
        ["leg-front"] = (76, -50, -34), ["arm-front"] = -30, ["forearm-front"] = -20, ["fist-front"] = 40, ["arm-back"] = 20, ["forearm-back"] = -10, ["fist-back"] = 150,
    };

    /// <summary>
    /// The walk has a key at each quarter of 0.76 seconds, and its second half repeats the first
    /// with the legs exchanged. Step(24, -20, 0, 0) lowers the hips by 8 and turns the torso by 44
    /// / 15, about 2.9 degrees; with a foot lifted the hips rise by 4 instead. The step sounds
    /// follow just after the wide poses at 0 and 0.38. Every attack must do its harm before
    /// BossActs lets a laugh cut in, past 0.7 of the clip: the snowball is the latest, at 1.32 of
    /// 2.1, about 0.63. Poses added after Planted belong later than its crouch at 0.2.
    /// </summary>
    public static readonly BossActs All = new()
    {
        Stride = 1.9f,
        Walk = Take.Loop(0.76f)
            .Pose(0, Step(24, -20, 0, 0)).Pose(0.19f, Step(0, 8, 0, -26)).Pose(0.38f, Step(-20, 24, 0, 0)).Pose(0.57f, Step(8, 0, -26, 0))
            .Wag("arm-back", 10).Wag("arm-front", -4).Wag("head", 2, 2)
            .Sound(0.01f, SoundType.WinterBossStep1).Sound(0.39f, SoundType.WinterBossStep2).Cue(0.01f, "snow").Cue(0.39f, "snow"),
        Arrival = Take.Once(1.5f)
            .Rest(0).Pose(0.2f, Knees).Pose(0.42f, Whistling, Ease.OutBack).Between(0.48f, 0.9f, new Pose(Whistling) { ["whistle"] = -6, ["head"] = 9 }, Whistling, 0.06f)
            .Pose(1.15f, Knees).Rest(1.5f).Thud(0.12f).Cue(0.42f, "whistle blast"),
        Idle = Take.Loop(1.8f)
            .Pose(0, Whistling * 0.25f).Pose(0.45f, Knees * 0.7f).Pose(0.9f, Whistling * 0.5f).Pose(1.35f, Knees * 0.7f).Lag(0.1f, "head", "quiff", "arm-back"),
        Attacks =
        [
            Take.Once(1.9f)
                .Rest(0).Pose(0.5f, MastUp, Ease.InOutSine).Pose(0.72f, new Pose(MastUp) { ["torso"] = 10, ["fist-front"] = 240 }).Pose(0.9f, MastOver, Ease.InQuad)
                .Pose(0.9f, MastDown).Pose(0.98f, MastDown * 0.93f).Pose(1.16f, MastDown).Pose(1.6f, Knees * 0.6f).Rest(1.9f).Lag(0.08f, "chair").Blow(0.9f, 0, 1).Cue(0.9f, "snow"),
            Planted(2.1f, 1.8f)
                .Pose(0.62f, BallUp, Ease.InOutSine).Pose(0.82f, new Pose(BallUp) { ["torso"] = 9 }).Pose(0.94f, Throw, Ease.InQuad)
                .Pose(1.15f, new Pose(Throw) { ["torso"] = -12, ["arm-front"] = (-170, -20, -20) }).Pose(1.8f, Knees).Rest(2.1f)
                .Show("ball", 0.22f, 0.94f).Show("shot", 0.94f, 1.32f).Turn("shot", (0.94f, 0), (1.32f, -260, Ease.Linear))
                .Move("shot", (0.94f, 0, 0), (1.13f, -240, 160, Ease.Linear), (1.32f, -440, 550, Ease.Linear))
                .Hurt(1.32f, 1, 1).Cue(1.32f, "splat").Thud(1.32f),
            Planted(2.4f, 2.1f)
                .Pose(0.6f, FistsUp, Ease.InOutSine).Pose(0.85f, new Pose(FistsUp) { ["hips"] = (0, 10, 34), ["leg-front"] = (0, 0, -34), ["leg-back"] = (0, 0, -34) })
                .Pose(1.04f, new Pose(FistsUp) { ["hips"] = (0, -40, -190), ["leg-back"] = -10, ["leg-front"] = -20 }, Ease.OutQuad).Pose(1.15f, Leap, Ease.InQuad)
                .Pose(1.34f, new Pose(Leap) { ["hips"] = (0, -70, -136) }).Pose(1.6f, new Pose(Knees) { ["arm-front"] = -120, ["forearm-front"] = -60, ["arm-back"] = 30 }, Ease.InQuad)
                .Pose(2.1f, Knees * 0.6f).Rest(2.4f).Hide("thumb", 0.3f, 2).Blow(1.15f, 2, 3).Thud(1.6f).Cue(1.6f, "snow").Sound(1.58f, SoundType.WinterBossStep1),
        ],
        Death = Take.Dying(Shocked, Sitting, 0.95f).Swap("eyes", "eyes-out", 0.1f).Lag(-0.08f, "leg-front", "leg-back").Lose(0.16f, "whistle", -2, 7).Cue(0.95f, "snow"),
    };

    /// <summary>He sticks the mast into the snow to have his hand free.</summary>
    private static Take Planted(float seconds, float takenUp) => Take.Once(seconds)
        .Rest(0).Pose(0.2f, Knees).Swap("mast", "mast-planted", 0.2f, takenUp).Swap("chair", "chair-planted", 0.2f, takenUp).Cue(0.2f, "snow")
        .Turn("mast-planted", (0.2f, 8), (0.4f, -4), (0.6f, 2), (0.8f, 0));

    /// <summary>The skis stay flat.</summary>
    private static Pose Step(float front, float back, float frontLift, float backLift) => new()
    {
        ["leg-front"] = (front, 0, frontLift), ["foot-front"] = -front, ["leg-back"] = (back, 0, backLift), ["foot-back"] = -back,
        ["hips"] = (0, 0, frontLift + backLift == 0 ? 8 : -4), ["torso"] = (front - back) / 15,
    };
}
