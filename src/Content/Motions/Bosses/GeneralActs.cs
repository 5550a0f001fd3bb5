/*
 * Defines the general's poses and takes: a stomping walk, a tantrum, two bursts of fire around a
 * stamp, and a collapse. Firing builds both shooting attacks from a stance and a time window,
 * while the other takes are written out in All. The step entries in Sitting and Death come from
 * TwoLegs and drive the feet apart from the named body parts. Poses must stay above All, because
 * static fields initialise in the order they are written.
 */
using Zorvel.Content.Templates.Bosses;
using Zorvel.Gameplay.Enemies;
using static Zorvel.Content.Motions.Bosses.TwoLegs;

namespace Zorvel.Content.Motions.Bosses;

/// <summary>General Tantrum storms in, rages on his books, fires crayons and stamps the tower with a no.</summary>
internal static class GeneralActs
{
    /// <summary>
    /// Feeds both the Stride property and the Stride call inside Walk, so the speed and the step
    /// length cannot drift apart.
    /// </summary>
    private const float Pace = 3.7f;

    private static readonly Pose Squat = new() { ["hips"] = (0, 0, 22), ["torso"] = -6, ["arm-front"] = -10, ["gun"] = 7, ["arm-back"] = 14 };

    private static readonly Pose Raking = new() { ["hips"] = (0, 0, 12), ["torso"] = 3, ["arm-back"] = 14, ["general"] = -8, ["jaw"] = -14, ["baton"] = -20 };

    private static readonly Pose Raging = new() { ["general"] = (-6, 0, -34), ["jaw"] = -16, ["baton"] = 30, ["hat"] = (8, 0, -22), ["arm-back"] = 18, ["torso"] = 2 };

    private static readonly Pose Fuming = new() { ["general"] = new(3, 0, 0, 0.08f), ["baton"] = -10, ["arm-back"] = 6, ["torso"] = -1 };

    private static readonly Pose StampUp = new() { ["torso"] = 10, ["arm-back"] = 24, ["forearm-back"] = -22, ["fist"] = 14, ["head"] = 8, ["general"] = -8 };

    private static readonly Pose StampDown = new()
    {
        ["hips"] = (0, -44, 34), ["torso"] = -13, ["arm-back"] = -34, ["forearm-back"] = -38, ["fist"] = 68, ["general"] = 12, ["hat"] = (8, 0, -26), ["jaw"] = -14,
        ["arm-front"] = -16, ["gun"] = 10,
    };

    /// <summary>
    /// Setting hat to 0 cancels the tossed hat that Raging would otherwise bring along.
    /// </summary>
    private static readonly Pose Shocked = new(Raging) { ["hips"] = (0, 0, -8), ["torso"] = 6, ["gun"] = 20, ["hat"] = 0, ["general"] = (0, 0, -20) };

    private static readonly Pose Sitting = new()
    {
        [FrontStep] = (80, -230, -8), [BackStep] = (74, -136, -21),
        ["hips"] = (0, 0, 136), ["torso"] = 8, ["arm-back"] = -10, ["forearm-back"] = -36, ["fist"] = 10, ["gun"] = 10, ["belt"] = -70, ["jaw"] = -12,
    };

    /// <summary>
    /// Walk is built on quarters of 0.17, with the thuds half a loop apart at 0.01 and 0.35, when
    /// the hips are low. In Life the key's vertical scale runs from 1 to -1 and back, which reads
    /// as turning, while the hamster hops four times a loop. The stamp strikes at 0.8 and leaves
    /// its mark at 1, while the fist is still down. Death resets the leg defaults at 0, before the
    /// steps move towards Sitting.
    /// </summary>
    public static readonly BossActs All = new()
    {
        Stride = Pace,
        Walk = Take.Loop(0.68f)
            .Between(0, 0.51f, new Pose { ["hips"] = (0, 0, 16), ["torso"] = -5 }, new Pose { ["hips"] = (0, 0, -4), ["torso"] = -2 }, 0.17f)
            .Stride(Pace, lift: 50, hips: (-57, 33))
            .Wag("arm-back", 12).Wag("gun", 4, 2).Wag("general", 5, 2).Thud(0.01f).Thud(0.35f),
        Entrance = Take.Loop(0.3f).Scale("steam", (0, 1, 1), (0.15f, 1.6f, 1.6f)),
        Arrival = Take.Once(1.5f).Rest(0).Pose(0.16f, Squat, Ease.OutQuad).Between(0.4f, 1.24f, Raging, Fuming, 0.12f).Rest(1.5f).Thud(0.14f),
        Idle = Take.Loop(2)
            .Pose(0, Fuming * 0.3f).Between(0.5f, 1.25f, Raging * 0.5f, Fuming * 0.6f, 0.15f).Pose(1.6f, new Pose { ["arm-back"] = 10, ["torso"] = (0, 0, 4) })
            .Wag("moustache", 4, 4).Wag("gun", 2).Blink(1.7f, "eyes"),
        Life = Take.Loop(1).Scale("key", (0, 1, 1), (0.5f, 1, -1)).Move("hamster", (0, 0, 0), (0.12f, 0, -4), (0.25f, 0, 0), (0.37f, 0, -4), (0.5f, 0, 0), (0.62f, 0, -4), (0.75f, 0, 0), (0.87f, 0, -4))
            .Scale("smoke", (0, 0.85f, 0.85f), (0.5f, 1.15f, 1.15f)),
        Attacks =
        [
            Firing(Raking, 0.7f, 1.65f),
            Take.Once(1.8f)
                .Rest(0).Pose(0.48f, StampUp, Ease.OutCubic).Pose(0.68f, StampUp * 1.15f).Pose(0.8f, StampDown, Ease.InCubic).Pose(0.92f, StampDown * 0.96f)
                .Pose(1.1f, StampDown).Pose(1.5f, StampUp * 0.25f).Rest(1.8f).Lag(0.06f, "general", "hat").Blow(0.8f, 0, 1).Cue(1, "mark").Planted(until: 1.5f),
            Firing(Squat, 0.5f, 1.35f),
        ],
        Death = Take.Dying(Shocked, Sitting, 1)
            .Swap("eyes", "eyes-out", 0.58f).Hide("steam").Lag(-0.08f, FrontStep, BackStep).Call(0, nameof(LegDefaultPoses.ResetDefaultPose))
            .Lose(0.56f, "hat", 1, 10).Lose(0.58f, "general", -2.4f, 8).Lose(1, "key", 1, 8),
    };

    /// <summary>
    /// The times hang on the window: Firing(Raking, 0.7, 1.65) lasts 2.2, shows the trigger from
    /// 0.7 to 1.65 and shakes the barrels in that span. Aiming is at full weight from 0.3 to 1.75
    /// and back to 0 at 2.15, before the take ends. Keep from above 0.35, where the stance is
    /// reached, or the keys would fall out of order.
    /// </summary>
    private static Take Firing(Pose stance, float from, float until) => Take.Once(until + 0.55f)
        .Rest(0).Pose(0.35f, stance, Ease.OutCubic)
        .Between(from, until, stance, new Pose(stance) { ["barrels"] = (0, 12, 0), ["whole"] = (0.4f, 5, 0), ["belt"] = -12, ["jaw"] = -4 }, 0.05f).Rest(until + 0.55f)
        .Set<Aiming>("aim", nameof(Aiming.Weight), (0, 0), (0.3f, 1), (until + 0.1f, 1), (until + 0.5f, 0)).Show("trigger", from, until).Planted(until + 0.2f);
}
