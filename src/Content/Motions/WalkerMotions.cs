namespace Zorvel.Content.Motions;

/// <summary>How enemies on legs move. They look to the left, so forward is to the left and a negative turn.</summary>
public static class WalkerMotions
{
    private static readonly Pose Contact = new()
    {
        ["leg-front"] = (-9, -0.15f, 0.01f), ["leg-back"] = (15, 0.15f, 0.05f),
        ["torso"] = (4, -0.01f, -0.03f), ["arm-front"] = 9, ["arm-back"] = -8, ["head"] = -3,
    };

    private static readonly Pose Passing = new()
    {
        ["leg-front"] = 0, ["leg-back"] = (5, 0, 0.1f),
        ["torso"] = (-2, 0.01f, 0.04f), ["arm-front"] = 0, ["arm-back"] = 0, ["head"] = 2,
    };

    private static readonly Pose DrawnBack = new()
    {
        ["torso"] = new(-9, 0.05f, -0.03f, 0.05f), ["head"] = -10, ["jaw"] = 4,
        ["arm-front"] = -30, ["arm-back"] = -26, ["leg-front"] = -6,
    };

    private static readonly Pose Struck = new()
    {
        ["torso"] = new(15, -0.16f, -0.02f, -0.05f), ["head"] = 8, ["jaw"] = 16,
        ["arm-front"] = 22, ["arm-back"] = 18, ["leg-back"] = 12,
    };

    /// <summary>Two steps.</summary>
    public static readonly Clip Walk = Clip.Loop("walk", 0.8f)
        .Pose(0, Contact).Pose(0.25f, Passing).Pose(0.5f, Contact.OtherSide).Pose(0.75f, Passing.OtherSide)
        .Turn("jaw", (0, 0), (0.3f, 9), (0.6f, 2))
        .Lag("head", 0.08f).Lag("jaw", 0.1f).Lag("arm-front", 0.06f).Lag("arm-back", 0.06f);

    public static readonly Clip Idle = Clip.Loop("idle", 1.8f)
        .Pose(0, new Pose { ["torso"] = new(0, 0, 0, 0.015f), ["arm-front"] = 3, ["arm-back"] = -3, ["head"] = -2 })
        .Pose(0.5f, new Pose { ["torso"] = new(-2, 0, 0, -0.02f), ["arm-front"] = -5, ["arm-back"] = 4, ["head"] = 4 })
        .Turn("jaw", (0, 0), (0.45f, 0), (0.6f, 8), (0.75f, 0))
        .Lag("head", 0.1f).Lag("arm-front", 0.12f);

    /// <summary>Draws back, strikes, and shakes out; the blow lands as the arms come down.</summary>
    public static Clip Strike(string blow) => Clip.Once("attack", 0.7f)
        .Rest(0).Pose(0.38f, DrawnBack, Ease.OutCubic)
        .Pose(0.52f, Struck, Ease.InQuad).Pose(0.62f, Struck * 0.85f).Rest(1)
        .Call(0.5f, blow);
}
