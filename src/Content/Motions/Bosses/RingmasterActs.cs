/*
 * Defines the poses and takes of the elephant on its ball, with its rider, hat and burning hoop.
 * Opposed pairs of poses do most of the work: Rolling against Treading for the walk, Tipping
 * against Braking for losing and regaining balance, WoundUp against Struck for the blow. All
 * alternates them over time and scales them down where a movement should die away. The poses must
 * stay above All, and Rolling above Treading, because static fields initialise in written order.
 */
using Zorvel.Content.Templates.Bosses;

namespace Zorvel.Content.Motions.Bosses;

/// <summary>The ringmaster's elephant treads a ball, teeters under the drum roll, and brings a burning hoop down.</summary>
internal static class RingmasterActs
{
    private static readonly Pose Rolling = new()
    {
        ["torso"] = -5, ["leg-front"] = 10, ["leg-front-2"] = (-8, 0, -10), ["leg-back"] = -16, ["leg-back-2"] = 14, ["ear"] = -12, ["rider"] = -8, ["peanut"] = -25,
    };

    /// <summary>
    /// Exchanges the angles of the two legs in each pair, so the feet tread in turn, and keeps the
    /// rider and the peanut as Rolling has them.
    /// </summary>
    private static readonly Pose Treading = new(Rolling)
    {
        ["torso"] = (-4, 0, -6), ["leg-front"] = (-8, 0, -10), ["leg-front-2"] = 10, ["leg-back"] = 14, ["leg-back-2"] = -16, ["ear"] = 4, ["trunk-2"] = 6,
    };

    private static readonly Pose Braking = new()
    {
        ["ball"] = (0, -24, 0), ["torso"] = (13, 8, -8), ["leg-front"] = (8, 6, 0), ["leg-front-2"] = (6, 6, 0), ["leg-back"] = -22, ["leg-back-2"] = -30, ["head"] = 6,
        ["jaw"] = -14, ["trunk"] = -6, ["rider"] = -6, ["rider-jaw"] = -12, ["arm-front"] = 20, ["hat"] = (-10, -10, -24),
    };

    private static readonly Pose Tipping = new()
    {
        ["ball"] = (0, 20, 0), ["torso"] = (-9, -6, 0), ["leg-front"] = -7, ["leg-front-2"] = -6, ["leg-back"] = 20, ["leg-back-2"] = -34, ["ear"] = 16, ["trunk"] = 10,
        ["rider"] = 10, ["rider-jaw"] = -12, ["arm-front"] = -26,
    };

    private static readonly Pose TaDa = new()
    {
        ["torso"] = (5, 0, -6), ["head"] = 8, ["jaw"] = -16, ["trunk"] = 8, ["trunk-2"] = 12, ["leg-back"] = 20, ["leg-back-2"] = -30, ["rider"] = -4, ["rider-jaw"] = -12,
        ["arm-front"] = -30, ["hat"] = (35, 70, -70),
    };

    private static readonly Pose WoundUp = new()
    {
        ["ball"] = (0, -10, 0), ["torso"] = 8, ["head"] = 7, ["trunk"] = 8, ["trunk-2"] = 12, ["trunk-3"] = 12, ["rider"] = 8, ["arm-back"] = 14, ["leg-back"] = 20,
    };

    private static readonly Pose Struck = new()
    {
        ["ball"] = (0, 12, 0), ["torso"] = (-3, 22, 0), ["head"] = -4, ["trunk"] = -20, ["trunk-2"] = -52, ["trunk-3"] = -42, ["hoop"] = -14, ["jaw"] = -16, ["ear"] = -14,
        ["rider"] = -8, ["rider-jaw"] = -12, ["arm-back"] = -10, ["peanut"] = 24, ["hat"] = (10, 4, -26), ["leg-back"] = -10, ["leg-back-2"] = -24,
    };

    /// <summary>
    /// The torso drops by 300 because the ball no longer carries it; Death rolls the ball out from
    /// under him before this pose is reached.
    /// </summary>
    private static readonly Pose Flat = new()
    {
        ["torso"] = (0, 10, 300), ["leg-front"] = (76, -10, 326), ["leg-front-2"] = (-116, 0, 326), ["leg-back"] = 36, ["leg-back-2"] = -40, ["head"] = -4,
        ["trunk"] = -20, ["trunk-2"] = -50, ["trunk-3"] = -20, ["jaw"] = -10, ["ear"] = 20, ["rider"] = -14, ["rider-head"] = 18, ["arm-front"] = 60,
    };

    private static readonly Pose Shocked = new()
    {
        ["torso"] = (8, 0, -8), ["head"] = 10, ["jaw"] = -20, ["trunk"] = 10, ["trunk-2"] = 16, ["ear"] = -18, ["leg-back"] = 26, ["leg-back-2"] = -34, ["rider-jaw"] = -16,
        ["arm-front"] = -34,
    };

    /// <summary>
    /// Skid holds Tipping, and Arrival starts from it, so the two join without a jump. The
    /// teetering then fades: the ball shifts by 20, -24, 16, -12 and 6 before TaDa at 1.18. Idle
    /// reuses the same pair at 0.28 and 0.2, and sets rider-jaw to 0 in the first so the mouth from
    /// Tipping does not hang open. In the attack the hoop lags by 0.03 behind Struck at 0.8, which
    /// is why the blow and the sparks come at 0.82. In Death the ball backs off by 20 before it
    /// shoots away to 760, and the flames go out at 1.
    /// </summary>
    public static readonly BossActs All = new()
    {
        Stride = 1.3f,
        Walk = Take.Loop(0.44f).Pose(0, Rolling).Pose(0.22f, Treading).Lag(0.06f, "ear", "trunk-2"),
        Skid = Take.Once(0.1f).Pose(0, Tipping),
        Arrival = Take.Once(2)
            .Pose(0, Tipping).Pose(0.25f, Braking, Ease.OutQuad).Pose(0.55f, Tipping * 0.8f).Pose(0.8f, Braking * 0.5f).Pose(1, Tipping * 0.3f)
            .Pose(1.18f, TaDa, Ease.OutBack).Pose(1.6f, TaDa).Rest(2).Cue(0.05f, BossJoints.Dust).Cue(1.15f, "confetti"),
        Idle = Take.Loop(2)
            .Pose(0, new Pose(Tipping * 0.28f) { ["rider-jaw"] = 0, ["trunk-3"] = -5 }).Pose(1, new Pose(Braking * 0.2f) { ["hat"] = 3, ["trunk-3"] = 5, ["ear"] = -6 })
            .Wag("arm-back", 5, 2).Blink(0.7f, "eyes").Blink(1.5f, "rider-eyes").Lag(0.18f, "rider", "trunk", "trunk-3", "ear"),
        Life = Take.Loop(0.3f).Scale("flames", (0, 1.06f, 0.97f), (0.1f, 0.97f, 1.08f), (0.2f, 1, 1)).Wag("flames", 3),
        Attacks =
        [
            Take.Once(1.8f)
                .Rest(0).Pose(0.48f, WoundUp, Ease.OutCubic).Pose(0.64f, WoundUp * 1.25f).Pose(0.8f, Struck, Ease.InCubic).Pose(0.92f, Struck * 0.92f).Pose(1.08f, Struck)
                .Pose(1.5f, WoundUp * 0.4f).Rest(1.8f).Lag(0.03f, "trunk-3", "hoop").Lag(0.07f, "hat", "ear")
                .Blow(0.82f, 0, 1).Show("sparks", 0.82f, 1.7f),
        ],
        Death = Take.Dying(Shocked, Flat, 1)
            .Move("ball", (0.4f, 0, 0), (0.6f, -20, 0), (1.4f, 760, 0, Ease.OutSine))
            .Swap("eyes", "eyes-shut", 0.95f).Swap("rider-eyes", "rider-eyes-shut", 0.95f).Hide("flames", 1)
            .Lose(0.75f, "hat", 1.2f, 7).Cue(1, "confetti"),
    };
}
