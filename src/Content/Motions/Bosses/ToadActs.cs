/*
 * Builds the clips of a hopping boss: walk, arrival, idle, three attacks and death. Poses are
 * scaled by factors to get wind-ups, bounces and settling without new data, and Take turns them
 * into tracks. The second and third attacks start from Woken, which writes the ringing and the
 * opened eyes up to 0.58 s; the caller then adds its own later keys to the same Take. Parts such
 * as eyes, tongue and bubble are switched on and off beside the poses, at times that have to match
 * them.
 */
using Zorvel.Data;

namespace Zorvel.Content.Motions.Bosses;

/// <summary>The toad king hops in asleep. His crown does the fighting, and wakes him when it needs his breath or tongue.</summary>
internal static class ToadActs
{
    /// <summary>
    /// The fourth number is the squash: 0.09 makes the torso 1.09 wide and 0.91 high. A negative
    /// factor turns the crouch into a stretch, so Arrival's Crouch * -0.4f gives 0.964 wide and
    /// 1.036 high, 2.4 pixels up instead of 6 down.
    /// </summary>
    private static readonly Pose Crouch = new() { ["torso"] = new(0, 0, 6, 0.09f), ["crown"] = -5, ["root"] = -10 };

    private static readonly Pose Hop = new()
    {
        ["torso"] = new(10, 0, -150, -0.04f), ["arm-front"] = 34, ["arm-back"] = 30, ["leg-front"] = -50, ["foot"] = -20, ["leg-back"] = -40, ["crown"] = 8, ["root"] = 14,
    };

    private static readonly Pose WoundUp = new() { ["torso"] = 3, ["crown"] = 14, ["root"] = 34, ["fist"] = 24, ["crown-jaw"] = -8 };

    private static readonly Pose Slam = new() { ["torso"] = -3, ["crown"] = -12, ["root"] = 34, ["root-2"] = -34, ["fist"] = -52, ["crown-jaw"] = -10 };

    private static readonly Pose Ringing = new() { ["root-back"] = -10, ["clock"] = 14, ["crown"] = 4, ["crown-jaw"] = -10 };

    private static readonly Pose Awake = new() { ["torso"] = new(2, 0, 0, -0.05f), ["head"] = 5, ["jaw"] = new(5, 0, 0, -0.08f), ["crown"] = (-4, 0, -14) };

    private static readonly Pose Breath = new() { ["torso"] = new(-2, -10, 0, 0.03f), ["head"] = 14, ["jaw"] = -13, ["crown"] = -14 };

    /// <summary>
    /// Gives the tongue a turn but no squash, because the third attack stretches it with its own
    /// Scale track, and a joint may not get its scale from both.
    /// </summary>
    private static readonly Pose Whip = new() { ["head"] = 10, ["jaw"] = -14, ["crown"] = -6, ["tongue"] = -17, ["tongue-tip"] = (73, -180, 96) };

    /// <summary>
    /// Starts from Awake, but the new jaw value replaces the whole bend, so Awake's jaw squash is
    /// gone while its torso and crown stay. The clock must not be named here or in Asleep, since
    /// Death throws it off with Lose.
    /// </summary>
    private static readonly Pose Shocked = new(Awake) { ["jaw"] = -12, ["head"] = 12, ["crown-jaw"] = -14, ["root"] = 30, ["root-back"] = -20, ["arm-front"] = 16 };

    /// <summary>
    /// Serves as the fallen pose of Death: Dying reaches it at 1.1 s, eases it to 0.86 of itself at
    /// 1.23 s for the bounce, and is back at the full pose at 1.38 s.
    /// </summary>
    private static readonly Pose Asleep = new()
    {
        ["torso"] = new(0, 0, 6, 0.12f), ["head"] = -4, ["jaw"] = -5, ["arm-front"] = 30, ["arm-back"] = 30, ["crown"] = (38, 20, 20), ["crown-jaw"] = -12,
        ["root"] = -15, ["root-2"] = -70, ["fist"] = -75, ["root-back"] = 40,
    };

    /// <summary>
    /// The first attack strikes floor 3 alone, the breath floors 0 to 2, the tongue floor 0. The
    /// tongue is at double length from 0.9 to 1.12 s, and its Blow runs from 0.9 s for the default
    /// 0.24 s, so change both together. The second number given to Woken is when the eyes close
    /// again; it must be below the clip's length, or Switch writes no key to swap them back. The
    /// thud in Walk shares 0.72 s with the landing pose.
    /// </summary>
    public static readonly BossActs All = new()
    {
        Stride = 3.9f,
        // He is carried along evenly; this holds him back while he sits, and lets him catch up in the air.
        Walk = Take.Loop(0.8f).Pose(0, Crouch).Pose(0.14f, Crouch * 0.7f).Pose(0.44f, Hop, Ease.OutQuad).Pose(0.72f, new Pose { ["torso"] = -3, ["crown"] = 6 }, Ease.InQuad)
            .Move("whole", (0.16f, 58, 0, Ease.Linear), (0.72f, -58, 0, Ease.Linear)).Lag(0.06f, "crown", "root").Thud(0.72f).Sound(0.56f, SoundType.MushroomBossAttackCommon),
        Arrival = Take.Once(0.7f).Pose(0, Crouch).Pose(0.14f, Crouch * 1.3f).Pose(0.34f, Crouch * -0.4f).Pose(0.5f, Crouch * 0.25f).Rest(0.7f).Lag(0.06f, "crown", "root"),
        Idle = Take.Loop(2)
            .Pose(0, new Pose { ["torso"] = new(Squash: 0.015f), ["crown"] = -3, ["root"] = -4, ["fist"] = 6 })
            .Pose(1.1f, new Pose { ["torso"] = new(Squash: -0.02f), ["head"] = 1.5f, ["jaw"] = new(Squash: -0.03f), ["crown"] = 3, ["root"] = 6, ["crown-jaw"] = -5 })
            .Scale("bubble", (0, 1.25f, 1.25f), (1.1f, 0.4f, 0.4f)).Wag("root-back", 4).Blink(0.5f, "crown-eyes").Lag(0.2f, "crown", "root"),
        Attacks =
        [
            Take.Once(1.6f)
                .Rest(0).Pose(0.45f, WoundUp, Ease.OutCubic).Pose(0.62f, WoundUp * 1.15f).Pose(0.75f, Slam, Ease.InCubic).Pose(0.84f, Slam * 0.9f).Pose(1, Slam)
                .Pose(1.35f, WoundUp * 0.2f).Rest(1.6f).Blow(0.75f, 3, 3),
            Woken(2.3f, 1.85f)
                .Pose(0.95f, Awake * 1.7f).Pose(1.08f, Breath, Ease.InQuad).Between(1.16f, 1.64f, Breath * 0.88f, Breath, 0.08f).Pose(2, Crouch * 0.4f).Rest(2.3f)
                .Hide("tongue-tip", 1, 1.8f).Cue(1.05f, "spores").Hurt(1.35f, 0, 2, 0.2f),
            Woken(1.8f, 1.45f)
                .Pose(0.8f, Awake * 1.3f).Pose(0.9f, Whip, Ease.InQuad).Pose(1.12f, Whip).Pose(1.26f, Crouch * 0.5f).Rest(1.8f)
                .Show("tongue", 0.82f, 1.24f).Scale("tongue", (0.8f, 1, 1), (0.9f, 2, 1, Ease.InQuad), (1.12f, 2, 1), (1.26f, 1, 1)).Blow(0.9f, 0, 0),
        ],
        Death = Take.Dying(Shocked, Asleep, 1.1f)
            .Hide("eyes").Show("eyes-awake", 0, 1).Show("eyes-out", 1).Swap("crown-eyes", "crown-eyes-out", 1).Hide("bubble")
            .Lose(0.3f, "clock", 0.6f, 8).Sound(0.93f, SoundType.MushroomBossAttackCommon),
    };

    /// <summary>The alarm clock rings, and his eyes fly open.</summary>
    private static Take Woken(float seconds, float dozesOff) => Take.Once(seconds)
        .Rest(0).Between(0.12f, 0.47f, Ringing, new Pose(Ringing) { ["clock"] = -14, ["root-back"] = -14 }, 0.05f).Pose(0.58f, Awake, Ease.OutBack)
        .Swap("eyes", "eyes-awake", 0.5f, dozesOff).Hide("bubble", 0.5f);
}
