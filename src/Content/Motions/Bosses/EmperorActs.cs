/*
 * Defines the poses and timed takes of the emperor boss, from his walk and entrance to his scythe
 * attack and death. Legs builds the eight-legged stances from two leg sets, and All combines them
 * with the fixed poses. Initialisation runs from top to bottom: Deposed calls Legs while the class
 * is still being set up, so both leg arrays must stay above it, and All must stay below the poses
 * it reads. Two takes also call methods of the spawning component by name, which ties the timing
 * of spawns to the animation.
 */
using Zorvel.Data;
using Zorvel.Gameplay.Enemies;

namespace Zorvel.Content.Motions.Bosses;

/// <summary>The hive emperor ripples in behind his escort, thinks hard, and brings both scythes down.</summary>
internal static class EmperorActs
{
    /// <summary>
    /// Takes alternate legs on the front side and the opposite ones at the back, so neighbouring
    /// legs fall into different sets and move against each other. A leg belongs in one array only,
    /// since the second loop in Legs would overwrite the first.
    /// </summary>
    private static readonly string[] FirstLegs = ["leg-front", "leg-front-3", "leg-back-2", "leg-back-4"];
    private static readonly string[] OtherLegs = ["leg-front-2", "leg-front-4", "leg-back", "leg-back-3"];

    private static readonly Pose Raised = new()
    {
        ["torso"] = 6, ["head"] = 4, ["jaw"] = -12, ["brows"] = (0, 0, -8), ["wing-front"] = -20, ["wing-back"] = -10, ["cow"] = 10,
        ["arm-front"] = 200, ["forearm-front"] = -125, ["scythe-front"] = 75, ["arm-back"] = 55, ["forearm-back"] = -55, ["scythe-back"] = 130,
    };

    private static readonly Pose Struck = new()
    {
        ["torso"] = -12, ["head"] = 6, ["jaw"] = -16, ["wing-front"] = -10, ["tail"] = -10, ["cow"] = 14,
        ["arm-front"] = 52, ["forearm-front"] = -48, ["scythe-front"] = 32, ["arm-back"] = 58, ["forearm-back"] = -36, ["scythe-back"] = 32,
    };

    private static readonly Pose Command = new()
    {
        ["torso"] = 4, ["head"] = 6, ["jaw"] = -18, ["brows"] = (0, 0, -10), ["wing-front"] = -24, ["wing-back"] = -14, ["arm-back"] = 40, ["forearm-back"] = -40, ["scythe-back"] = 80,
    };

    /// <summary>
    /// Built on Command, so the raised back arm and spread wings carry over from the gesture he
    /// makes in Entrance.
    /// </summary>
    private static readonly Pose Shocked = new(Command) { ["torso"] = (6, 0, -12), ["jaw"] = -24, ["arm-front"] = 40, ["scythe-front"] = 40, ["moustache"] = (0, 0, -8) };

    private static readonly Pose Deposed = new(Legs(80, 80, 0))
    {
        ["hips"] = (0, 0, 36), ["torso"] = 14, ["head"] = 14, ["jaw"] = -22, ["moustache"] = -8, ["tail"] = 20, ["wing-front"] = -4, ["wing-back"] = 20, ["dome"] = 70,
        ["arm-front"] = -14, ["forearm-front"] = -20, ["scythe-front"] = 70, ["arm-back"] = -20, ["forearm-back"] = -50, ["scythe-back"] = 60,
    };

    /// <summary>
    /// Walk lifts each leg set while it swings forward: the others rise at 0.11 between -22 and 24,
    /// the first set at 0.33. The hips rise at the same two moments. Entrance forces the spawn at
    /// 1.9, just after Command is reached at 1.85. The attack lands its blow with Struck at 0.88
    /// and fires ShotEvent at 1.4, during the recovery. In Death the cow drifts up and away,
    /// gaining speed until 2.6.
    /// </summary>
    public static readonly BossActs All = new()
    {
        Stride = 1.1f,
        Walk = Take.Loop(0.44f).Pose(0, Legs(24, -22, 0)).Pose(0.11f, Legs(0, 0, -10)).Pose(0.22f, Legs(-22, 24, 0)).Pose(0.33f, Legs(0, 0, 10))
            .Move("hips", (0, 0, 2), (0.11f, 0, -3), (0.22f, 0, 2), (0.33f, 0, -3)).Wag("torso", 1.5f).Wag("tail", -3).Wag("wing-front", 4),
        Entrance = Take.Once(3)
            .Rest(1.5f).Pose(1.85f, Command, Ease.OutBack).Between(1.95f, 2.7f, new Pose(Command) { ["wing-front"] = -8, ["wing-back"] = 4 }, Command, 0.05f).Rest(3)
            .Call(1.9f, nameof(BossDistanceSpawningAttackComponent.ForceSpawn)).Sound(1.85f, SoundType.MushroomBossAttackInsects),
        Idle = Take.Loop(2)
            .Pose(0, new Pose { ["torso"] = -2, ["head"] = -2, ["tail"] = 3, ["wing-front"] = 3, ["arm-front"] = 3 })
            .Pose(1, new Pose { ["torso"] = (2, 0, -4), ["head"] = 2, ["tail"] = -3, ["wing-front"] = -6, ["wing-back"] = -4, ["brows"] = (0, 0, -7), ["arm-back"] = 4 })
            .Wag("scythe-front", 5, 3).Wag("scythe-back", -5, 3).Wag("cow", 5).Blink(1.5f, "eyes").Lag(0.2f, "head", "wing-front"),
        Life = Take.Loop(0.8f).Scale("brain", (0, 1, 1), (0.2f, 1.05f, 1.07f)),
        Attacks =
        [
            Take.Once(1.9f)
                .Rest(0).Pose(0.52f, Raised, Ease.InOutSine).Pose(0.73f, new Pose(Raised) { ["torso"] = (10, 0, -12), ["wing-front"] = -28 }).Pose(0.88f, Struck, Ease.InCubic)
                .Pose(0.97f, Struck * 0.93f).Pose(1.16f, Struck).Pose(1.6f, Command * 0.2f).Rest(1.9f).Blow(0.88f, 0, 2)
                .Call(1.4f, nameof(BossDistanceSpawningAttackComponent.ShotEvent)),
        ],
        Death = Take.Dying(Shocked, Deposed, 1)
            .Swap("eyes", "eyes-out", 0.9f).Lose(0.16f, "monocle", -2, 5).Lose(0.85f, "crown", 1, 7)
            .Turn("cow", (0.4f, 0), (1, -34)).Move("cow", (0.4f, 0, 0), (2.6f, -500, -1300, Ease.InQuad)),
    };

    /// <param name="lift">Raises the first four legs, or below 0 the others.</param>
    private static Pose Legs(float first, float other, float lift)
    {
        var pose = new Pose();
        // Up is negative, so a positive lift is negated and a negative one is clamped to 0 here.
        // Legs(0, 0, 10) raises this set by 10 and leaves the others down.
        foreach (var leg in FirstLegs)
            pose[leg] = (first, 0, -Math.Max(lift, 0));
        // The lift is already negative when it applies to this set, so it is used as it is:
        // Legs(0, 0, -10) gives -10 here and no lift above.
        foreach (var leg in OtherLegs)
            pose[leg] = (other, 0, Math.Min(lift, 0));
        return pose;
    }
}
