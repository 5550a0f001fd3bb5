/*
 * Builds the crab boss's animation data: poses hold offsets for named body parts, and the takes in
 * All set them on a timeline with cues, visibility changes and a blow. Static fields initialise
 * from top to bottom, so a pose must stand above any pose or take that reads it, or it would still
 * be null. Part names are plain strings repeated across poses and takes, so a rename has to reach
 * each use. Walk shows the mound instead of the crab, and Arrival carries out the change from one
 * to the other.
 */
using Zorvel.Gameplay.Enemies;

namespace Zorvel.Content.Motions.Bosses;

/// <summary>Old Pinchbeacon is only a lighthouse that ploughs through the sand, until he bursts out of it.</summary>
internal static class CrabActs
{
    private static readonly Pose Burrowed = new() { ["torso"] = (0, -10, 84), ["shell"] = -9, ["rod"] = 14, ["bait"] = -20 };

    private static readonly Pose Rocked = new(Burrowed) { ["torso"] = (0, -10, 92), ["shell"] = -5, ["captain"] = -5 };

    /// <summary>
    /// The third number of a tuple shifts the part vertically, negative being up. Arrival sinks the
    /// torso to 120 at 0.8 and reaches -130 here at 1.05, a rise of 250.
    /// </summary>
    private static readonly Pose Leaping = new(Legs(-30, -30))
    {
        ["torso"] = (4, 0, -130), ["shell"] = 4, ["arm-back"] = 26, ["arm-front"] = 16, ["pincer"] = 34, ["jaw"] = -10, ["captain"] = (6, 0, -10), ["captain-cap"] = (10, 0, -40),
    };

    private static readonly Pose Crouched = new(Legs(-14, -14)) { ["torso"] = (0, 0, 22), ["shell"] = -4, ["arm-front"] = 8, ["stalk-front"] = 10, ["stalk-back"] = -10 };

    private static readonly Pose Gargle = new()
    {
        ["torso"] = (5, 0, -8), ["jaw"] = -14, ["head"] = 4, ["arm-back"] = 28, ["arm-front"] = 10, ["claw"] = 14, ["pincer"] = 40, ["captain-arm"] = -22,
    };

    /// <summary>
    /// Keeps claw, head and torso from Gargle and changes what should rattle: pincer goes from 40
    /// to -24 and captain-arm from -22 to 22 when Arrival alternates the two poses.
    /// </summary>
    private static readonly Pose Clack = new(Gargle) { ["jaw"] = -6, ["arm-back"] = -14, ["pincer"] = -24, ["captain-arm"] = 22 };

    private static readonly Pose WoundUp = new()
    {
        ["torso"] = (6, 40, -14), ["arm-front"] = -8, ["forearm"] = 18, ["claw"] = -14, ["pincer"] = 38, ["jaw"] = -8, ["shell"] = -4, ["arm-back"] = 10,
        ["leg-front"] = -12, ["leg-front-2"] = -18, ["rod"] = 12, ["bait"] = -15,
    };

    private static readonly Pose Snap = new(Legs(18, 18))
    {
        ["torso"] = (-4, -110, -18), ["arm-front"] = (28, -20, 0), ["forearm"] = -12, ["claw"] = -6, ["pincer"] = -30, ["jaw"] = 5, ["shell"] = -2, ["arm-back"] = 24,
        ["captain"] = -10, ["bait"] = 30,
    };

    private static readonly Pose Shocked = new(Gargle) { ["torso"] = (3, 0, -26), ["jaw"] = -18, ["stalk-back"] = (-10, 0, -16), ["stalk-front"] = (10, 0, -16), ["shell"] = -4 };

    private static readonly Pose Beached = new()
    {
        ["torso"] = (4, 0, 50), ["shell"] = 14, ["lamp"] = 20, ["head"] = -8, ["jaw"] = -16, ["stalk-back"] = -26, ["stalk-front"] = 34, ["arm-front"] = 4, ["pincer"] = -10,
        ["arm-back"] = -12, ["leg-front"] = -50, ["leg-front-2"] = -56, ["leg-back"] = -80, ["leg-back-2"] = -45,
    };

    /// <summary>
    /// In Arrival the crab stays hidden until 0.86, so it appears after the deepest crouch, already
    /// on its way up. The mound lasts longer and flattens to nothing at 1.3, together with the
    /// landing pose and its thud, so these times must move together. In the attack the pincer is
    /// held open at 40 until 1.29 and shuts to -30 by 1.34, around the blow at 1.33. In Death the
    /// captain's loss and the sand cue share the 0.95 given to Dying.
    /// </summary>
    public static readonly BossActs All = new()
    {
        Stride = 1.6f,
        Walk = Take.Loop(0.32f).Pose(0, Burrowed).Pose(0.16f, Rocked).Hide("crab").Show("mound").Scale("mound", (0, 1, 1.08f), (0.16f, 1.04f, 0.94f)),
        Arrival = Take.Once(4)
            .Between(0, 0.6f, Burrowed, Rocked, 0.06f).Pose(0.8f, new Pose(Burrowed) { ["torso"] = (0, -10, 120) }).Pose(1.05f, Leaping, Ease.OutCubic)
            .Pose(1.3f, Crouched, Ease.InQuad).Between(1.5f, 2.5f, Gargle, Clack, 0.14f).Rest(2.8f)
            .Between(3, 3.75f, new Pose(Legs(-22, 6)) { ["torso"] = (3, 8, -6) }, new Pose(Legs(6, -22)) { ["torso"] = (-3, -8, -6) }, 0.25f).Rest(4)
            .Hide("crab", 0, 0.86f).Show("mound", 0, 1.3f).Scale("mound", (0.6f, 1, 1), (0.84f, 1.05f, 1.3f), (1.3f, 1.2f, 0))
            .Call(0.05f, nameof(BossAnimator.LongTrillShakeCamera)).Cue(0.3f, "sand").Cue(0.8f, "breakout").Thud(1.3f),
        Idle = Take.Loop(2)
            .Pose(0, new Pose(Legs(3, -3)) { ["torso"] = (-1, 0, 4), ["shell"] = 2, ["stalk-front"] = 6, ["stalk-back"] = -3, ["arm-back"] = -5, ["pincer"] = -4 })
            .Pose(1, new Pose(Legs(-3, 3)) { ["torso"] = (1, 0, -4), ["shell"] = -2, ["stalk-front"] = -5, ["stalk-back"] = 6, ["arm-back"] = 5, ["pincer"] = 14, ["jaw"] = -4 })
            .Wag("captain-arm", 20, 4).Wag("rod", 4, 2).Blink(0.5f, "eye-front").Blink(0.7f, "eye-back").Lag(0.2f, "shell", "stalk-front"),
        Attacks =
        [
            Take.Once(2.3f)
                .Rest(0).Pose(0.45f, WoundUp, Ease.OutCubic).Between(0.58f, 0.97f, new Pose(WoundUp) { ["pincer"] = -20 }, WoundUp, 0.13f).Pose(1.16f, WoundUp * 1.2f)
                .Pose(1.29f, new Pose(Snap) { ["pincer"] = 40 }, Ease.InCubic).Pose(1.34f, Snap).Pose(1.6f, Snap * 0.94f).Pose(2, WoundUp * 0.2f).Rest(2.3f)
                .Blow(1.33f, 0, 1).Cue(1.2f, "sand"),
        ],
        Death = Take.Dying(Shocked, Beached, 0.95f)
            .Swap("eye-front", "eye-front-dead", 0.85f).Swap("eye-back", "eye-back-dead", 0.85f)
            .Lose(0.2f, "captain-cap", 0.6f, 8).Lose(0.9f, "rod", -1, 5).Lose(0.95f, "captain", -2.6f, 7).Cue(0.95f, "sand"),
    };

    /// <summary>
    /// Pairs the legs crosswise, front with back-2 and front-2 with back, and turns each shin back
    /// by half its leg's angle so that the limb bends. Legs(-22, 6) gives leg-front -22, shin-front
    /// 11, leg-front-2 6 and shin-front-2 -3; swapping the arguments gives the opposite step.
    /// </summary>
    private static Pose Legs(float one, float other) => new()
    {
        ["leg-front"] = one, ["shin-front"] = -one / 2, ["leg-back-2"] = one, ["shin-back-2"] = -one / 2,
        ["leg-front-2"] = other, ["shin-front-2"] = -other / 2, ["leg-back"] = other, ["shin-back"] = -other / 2,
    };
}
