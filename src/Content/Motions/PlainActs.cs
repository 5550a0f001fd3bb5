/*
 * Gives a limping, biting walker its acts, gathered in All from the poses above it. Walk pairs two
 * different poses, Lurch and Drag, and never mirrors either, which is what makes the gait uneven.
 * Attack swings from WideOpen to Bite, and Press and Fall bring their own poses.
 */
namespace Zorvel.Content.Motions;

/// <summary>The one in the raincoat drags a leg behind, lolls its head, and bites into whatever it meets as into a snack.</summary>
public static class PlainActs
{
    private static readonly Pose Lurch = new()
    {
        ["leg-back"] = (-14, -0.2f, 0.02f), ["leg-front"] = (10, 0.12f, 0),
        ["torso"] = new(9, -0.03f, -0.05f, 0.03f), ["arm-front"] = 12, ["arm-back"] = -6, ["head"] = -8,
    };

    /// <summary>
    /// Takes the bad leg from -0.2 to 0.1 while the torso lifts from -0.05 to 0.02, so the body
    /// heaves itself up over the leg it pulls.
    /// </summary>
    private static readonly Pose Drag = new()
    {
        ["leg-back"] = (10, 0.1f, 0), ["leg-front"] = (-6, -0.06f, 0.03f),
        ["torso"] = new(-5, 0.02f, 0.02f, -0.03f), ["arm-front"] = -10, ["arm-back"] = 8, ["head"] = 7,
    };

    private static readonly Pose WideOpen = new()
    {
        ["torso"] = new(-24, 0.16f, 0.02f, -0.05f), ["head"] = -26, ["jaw"] = 20, ["arm-front"] = -52, ["arm-back"] = -46, ["leg-back"] = -12,
    };

    /// <summary>
    /// The jaw goes from 20 in WideOpen to -8 here, and the torso from 0.16 to -0.3, so the mouth
    /// shuts as the body lunges.
    /// </summary>
    private static readonly Pose Bite = new()
    {
        ["torso"] = new(20, -0.3f, -0.05f, 0.06f), ["head"] = 18, ["jaw"] = -8, ["arm-front"] = 4, ["arm-back"] = 14, ["leg-back"] = 16,
    };

    /// <summary>
    /// The attack of 0.62 seconds bites at about 0.29, eases to 0.8 of the bite at 0.37 and bites
    /// again at 0.43, which reads as chewing. The blink in Walk takes 0.08 seconds, from 0.86 to
    /// 0.94 of a one-second loop. In the fall the eyes widen first and stay nearly shut from 0.45.
    /// </summary>
    public static readonly WalkerActs All = new()
    {
        Stride = 0.85f,
        Walk = Clip.Loop("walk", 1)
            .Pose(0, Lurch).Pose(0.3f, Lurch * 0.3f).Pose(0.55f, Drag).Pose(0.8f, Drag * 0.2f)
            .Turn("tie", (0, 14), (0.5f, -12)).Turn("jaw", (0, 2), (0.4f, 10), (0.7f, 0))
            .Scale("eyes", (0, 1, 1), (0.86f, 1, 1), (0.9f, 1, 0.15f), (0.94f, 1, 1))
            .Lag("head", 0.1f).Lag("tie", 0.12f).Lag("arm-front", 0.06f),
        Press = Clip.Loop("press", 1.1f)
            .Pose(0, new Pose { ["torso"] = new(10, -0.05f, -0.02f, 0.02f), ["arm-front"] = -12, ["arm-back"] = -4, ["leg-back"] = (12, 0.08f, 0), ["head"] = -6 })
            .Pose(0.5f, new Pose { ["torso"] = new(14, -0.08f, 0, -0.02f), ["arm-front"] = 8, ["arm-back"] = 12, ["leg-back"] = (16, 0.12f, 0), ["head"] = 4 })
            .Turn("jaw", (0, 0), (0.4f, 8)).Lag("head", 0.12f),
        Attack = Clip.Loop("attack", 0.62f)
            .Pose(0.3f, WideOpen, Ease.OutCubic).Pose(0.46f, Bite, Ease.InQuad).Pose(0.6f, Bite * 0.8f).Pose(0.7f, Bite).Pose(0.9f, WideOpen * 0.3f)
            .Turn("tie", (0.3f, -20), (0.6f, 24)),
        Fall = WalkerMotions.FallOver(0.9f, -92, 0.88f)
            .Pose(0, new Pose { ["arm-front"] = 0, ["arm-back"] = 0, ["leg-back"] = 0, ["leg-front"] = 0, ["head"] = 0 })
            .Pose(0.2f, new Pose { ["arm-front"] = -40, ["arm-back"] = -55, ["leg-back"] = -20, ["leg-front"] = 8, ["head"] = -14 })
            .Pose(0.5f, new Pose { ["arm-front"] = 10, ["arm-back"] = 4, ["leg-back"] = -42, ["leg-front"] = -16, ["head"] = 12 })
            .Pose(0.75f, new Pose { ["arm-front"] = -6, ["arm-back"] = -10, ["leg-back"] = -8, ["leg-front"] = 0, ["head"] = -4 })
            .Scale("eyes", (0, 1, 1), (0.1f, 1.2f, 1.25f), (0.45f, 1, 0.1f)).Turn("jaw", (0, 0), (0.4f, 18)),
    };
}
