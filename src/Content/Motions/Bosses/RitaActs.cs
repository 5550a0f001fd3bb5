/*
 * Builds one boss's walk, entrance, idle, attack and death clips from a few whole-body poses. The
 * poses are plain data; All hands them to Take, which stores them as timed keys and writes the
 * tracks joint by joint when it turns into a Clip. A joint named in one key but left out of
 * another is at rest in the other, so neighbouring poses must repeat whatever should hold. A joint
 * driven by Wag or thrown off by Lose must stay out of the poses of that clip.
 */
using Zorvel.Content.Templates;

namespace Zorvel.Content.Motions.Bosses;

/// <summary>Grim Rita scolds all the way, revs the reel and leans it into the tower.</summary>
internal static class RitaActs
{
    private static readonly Pose Shout = new() { ["wife"] = -6, ["head"] = -3, ["jaw"] = -16, ["brows"] = (0, 0, 6), ["arm-front"] = -8, ["pin"] = -18 };

    private static readonly Pose Breath = new() { ["wife"] = -2, ["head"] = 3, ["jaw"] = 3, ["arm-front"] = 8, ["pin"] = 14 };

    private static readonly Pose WoundUp = new()
    {
        ["whole"] = (0, 30, 0), ["torso"] = 4, ["boom"] = (0, 30, 0), ["wife"] = 6, ["head"] = 8, ["jaw"] = -12, ["arm-front"] = 12, ["pin"] = 14, ["cow"] = -8,
    };

    private static readonly Pose Thrust = new()
    {
        ["whole"] = (0, -30, 0), ["torso"] = -2, ["boom"] = (8, -140, -14), ["wife"] = -8, ["head"] = -4, ["jaw"] = -14, ["arm-back"] = 8, ["arm-front"] = -4,
        ["pin"] = 8, ["cow"] = 14,
    };

    /// <summary>
    /// Copies Thrust and replaces six joints; whole, head and both arms keep Thrust's values.
    /// Without the copy those four would snap back to rest at every second key of the grinding.
    /// </summary>
    private static readonly Pose Grind = new(Thrust)
    {
        ["torso"] = (-1.2f, 0, -4), ["boom"] = (6.5f, -128, -12), ["wife"] = -6.5f, ["jaw"] = -6, ["pin"] = -10, ["cow"] = 8,
    };

    private static readonly Pose Shocked = new()
    {
        ["torso"] = (-2, 0, -14), ["wife"] = (3, 0, -12), ["head"] = 10, ["jaw"] = -24, ["hair"] = (6, 0, -30), ["arm-front"] = 14, ["arm-back"] = 40, ["boom"] = 6,
    };

    private static readonly Pose Wrecked = new()
    {
        ["torso"] = (7, 0, 62), ["wife"] = (10, 0, 60), ["head"] = 18, ["jaw"] = -22, ["hair"] = (14, 0, -30), ["arm-front"] = 35, ["pin"] = 20, ["arm-back"] = 35,
        ["boom"] = (-7, -20, -34), ["pipe"] = 30, ["cow"] = -18,
    };

    /// <summary>
    /// Static fields are set from top to bottom, so this must stay below the poses. In the attack,
    /// Between writes 12 keys from 0.9 to 1.56 s and ends on Thrust, while Blow starts with the
    /// thrust at 0.84 s and lasts 0.72 s, so the harm to floors 0 and 1 also stops at 1.56 s: shift
    /// these times together. In Death the body lands at 0.95 s and the reel runs down to 0 at 1 s.
    /// </summary>
    public static readonly BossActs All = new()
    {
        Stride = 1.1f,
        Walk = Take.Loop(0.44f)
            .Pose(0, new Pose { ["torso"] = (0.8f, 0, -5), ["wife"] = -1.5f, ["cow"] = 4, ["boom"] = 1 })
            .Pose(0.22f, new Pose { ["torso"] = (-0.8f, 0, 3), ["wife"] = (1.5f, 0, 5), ["cow"] = -4, ["boom"] = -1 })
            .Lag(0.07f, "wife", "boom"),
        Entrance = Take.Once(3).Rest(1.3f).Between(1.55f, 2.75f, Shout, Breath, 0.15f).Rest(3),
        Idle = Take.Loop(2)
            .Pose(0, new Pose { ["wife"] = -2, ["head"] = -3, ["arm-front"] = -3, ["arm-back"] = -4 })
            .Pose(1, new Pose { ["wife"] = (2, 0, -5), ["head"] = 3, ["arm-front"] = 4, ["arm-back"] = 4, ["brows"] = (0, 0, -6) })
            .Wag("pin", 9, 3).Wag("cow", 4).Wag("jaw", 3, 5).Blink(0.6f, "eyes").Lag(0.15f, "head"),
        Attacks =
        [
            Take.Once(2.2f)
                .Rest(0).Pose(0.5f, WoundUp, Ease.OutCubic).Pose(0.7f, WoundUp * 1.1f).Pose(0.84f, Thrust, Ease.InCubic)
                .Between(0.9f, 1.56f, Grind, Thrust, 0.06f).Pose(1.9f, WoundUp * 0.3f).Rest(2.2f)
                .Set<Whirling>("reel", nameof(Whirling.Speed), (0, 140), (0.6f, 900), (1.5f, 700), (2.2f, 140))
                .Blow(0.84f, 0, 1, seconds: 0.72f).Cue(0.1f, "exhaust").Cue(0.84f, "grinding"),
        ],
        Death = Take.Dying(Shocked, Wrecked, 0.95f)
            .Swap("eyes", "eyes-out", 0.85f).Set<Whirling>("reel", nameof(Whirling.Speed), (0, 600), (1, 0))
            .Lose(0.7f, "wheel-front", -3.4f, 7).Lose(0.7f, "wheel-back", -1, 13),
    };
}
