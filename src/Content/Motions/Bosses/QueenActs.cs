/*
 * Defines the spider queen's poses and takes: a mincing walk, a haughty entrance, idle knitting, a
 * stab with both needles and a folding death. Stepping computes the four walk poses for her eight
 * legs, while the other poses are written out by hand. All sets them in time and calls the
 * spawning component's ShotEvent by name during the attack. The static poses must stay above All,
 * which reads them as it is initialised.
 */
using Zorvel.Content.Templates.Bosses;
using Zorvel.Gameplay.Enemies;

namespace Zorvel.Content.Motions.Bosses;

/// <summary>The spider queen minces in, knits, and rears up to stab with both needles; then she lets a child out.</summary>
internal static class QueenActs
{
    private static readonly Pose Rearing = new()
    {
        ["hips"] = (12, 14, -14), ["torso"] = 6, ["jaw"] = -14, ["tail"] = -14, ["head"] = -4,
        ["arm-front"] = -45, ["forearm-front"] = 45, ["needle-front"] = -25, ["arm-back"] = 30, ["needle-back"] = -60,
        ["leg-front"] = 14, ["shin-front"] = 20, ["leg-back"] = 10, ["shin-back"] = 24,
        ["leg-front-3"] = -12, ["leg-front-4"] = -12, ["leg-back-3"] = -12, ["leg-back-4"] = -12,
    };

    private static readonly Pose Stab = new()
    {
        ["hips"] = (0, -8, 8), ["torso"] = -10, ["head"] = 6, ["jaw"] = -18, ["tail"] = -8, ["knitting"] = 26,
        ["arm-front"] = 72, ["forearm-front"] = -66, ["needle-front"] = -23, ["arm-back"] = 8, ["forearm-back"] = 26, ["needle-back"] = -107,
    };

    private static readonly Pose Haughty = new() { ["torso"] = 5, ["head"] = 9, ["jaw"] = -4, ["spectacles"] = (0, -4, 16), ["arm-back"] = 16 };

    /// <summary>
    /// Scales Rearing first and overrides afterwards, so jaw is exactly -26 and not a scaled value,
    /// while hips keep 0.6 of the rearing tilt, 7.2 instead of 12.
    /// </summary>
    private static readonly Pose Shocked = new(Rearing * 0.6f) { ["head"] = 12, ["jaw"] = -26, ["spectacles"] = (6, 0, -22), ["hair"] = (0, 0, -16) };

    private static readonly Pose Folded = new()
    {
        ["hips"] = (0, 0, 100), ["torso"] = 12, ["head"] = 16, ["jaw"] = -24, ["arm-front"] = -20, ["arm-back"] = -30, ["spectacles"] = (-8, -4, 12),
        ["leg-front"] = 25, ["shin-front"] = 30, ["leg-back"] = 25, ["shin-back"] = 30, ["leg-front-2"] = 20, ["shin-front-2"] = 50, ["leg-back-2"] = 20, ["shin-back-2"] = 50,
        ["leg-front-3"] = -25, ["shin-front-3"] = -45, ["leg-back-3"] = -25, ["shin-back-3"] = -75,
        ["leg-front-4"] = -20, ["shin-front-4"] = -30, ["leg-back-4"] = -20, ["shin-back-4"] = -30,
    };

    /// <summary>
    /// Walk steps through a cycle in quarters of 0.14: ahead runs 1, 0, -1, 0 while lifted runs 0,
    /// 1, 0, -1, so the legs bend midway between the two extremes. The needles wag by opposite
    /// amounts in Idle, which makes them knit against each other. In the attack the blow and the
    /// dust share 0.75 with Stab and must move with it; ShotEvent waits until 1.2, when she is
    /// already drawing back.
    /// </summary>
    public static readonly BossActs All = new()
    {
        Stride = 1.4f,
        Walk = Take.Loop(0.56f).Pose(0, Stepping(1, 0)).Pose(0.14f, Stepping(0, 1)).Pose(0.28f, Stepping(-1, 0)).Pose(0.42f, Stepping(0, -1))
            .Wag("head", 1.5f, 2).Wag("tail", 3).Wag("needle-front", 5, 2).Wag("needle-back", -5, 2),
        Entrance = Take.Once(3).Rest(1.6f).Pose(1.95f, Haughty, Ease.OutBack).Pose(2.7f, Haughty * 1.1f).Rest(3),
        Idle = Take.Loop(2)
            .Pose(0, new Pose { ["torso"] = -2, ["head"] = -3, ["tail"] = 2, ["hips"] = (0, 0, 3) })
            .Pose(1, new Pose { ["torso"] = 1.5f, ["head"] = 2, ["tail"] = -2, ["hips"] = (0, 0, -2), ["jaw"] = -5 })
            .Wag("needle-front", 6, 6).Wag("needle-back", -6, 6).Wag("forearm-back", 3, 6).Wag("page", 5, 2).Blink(1.3f, "eyes").Lag(0.15f, "head"),
        Attacks =
        [
            Take.Once(1.7f)
                .Rest(0).Pose(0.45f, Rearing, Ease.OutCubic).Pose(0.63f, Rearing * 1.1f).Pose(0.75f, Stab, Ease.InCubic).Pose(0.84f, Stab * 0.94f).Pose(1.02f, Stab)
                .Pose(1.4f, Rearing * 0.15f).Rest(1.7f)
                .Blow(0.75f, 0, 1).Cue(0.75f, BossJoints.Dust).Call(1.2f, nameof(BossDistanceSpawningAttackComponent.ShotEvent)),
        ],
        Death = Take.Dying(Shocked, Folded, 1)
            .Swap("eyes", "eyes-out", 0.9f)
            .Lose(0.16f, "teeth", -2.5f, 6).Lose(0.5f, "crown", 1.5f, 7).Lose(1, "page", 0.8f, 7),
    };

    /// <summary>Four legs against the other four: how far the first set is ahead, and how high it is lifted.</summary>
    private static Pose Stepping(float ahead, float lifted)
    {
        // The absolute value raises the hips by 5 at both midway poses, whichever set is bent, and
        // leaves them level at the extremes.
        var pose = new Pose { ["hips"] = (0, 0, -5 * MathF.Abs(lifted)) };
        (string Leg, int Set, int Side)[] legs =
            [("front", 1, 1), ("back-2", 1, 1), ("front-3", 1, -1), ("back-4", 1, -1), ("back", -1, 1), ("front-2", -1, 1), ("back-3", -1, -1), ("front-4", -1, -1)];
        // The names lack their prefix, so each entry drives both a leg and a shin part. Set says
        // which group moves together, and Side flips the bend for the legs numbered 3 and 4.
        foreach (var (leg, set, side) in legs)
        {
            // Bends one set at a time, as the clamp zeroes the other. With lifted 1, back (set -1,
            // side 1) gets up 1, so leg 12 and shin -10; back-3 gets -12 and 10; front stays at 0.
            var up = Math.Max(-lifted * set, 0) * side;
            pose["leg-" + leg] = 12 * up;
            // The swing sits in the shin alone: at ahead 1 the first set gets 11 and the second
            // -11, with no bend, because lifted is 0 there.
            pose["shin-" + leg] = 11 * ahead * set - 10 * up;
        }
        return pose;
    }
}
