/*
 * Gives a walker with a pile of parcels its acts, gathered in All. The body follows the poses, and
 * the parcels get keys of their own on top, so the pile sways, jolts and at last comes down apart
 * from its bearer. The arms are left out until the fall.
 */
namespace Zorvel.Content.Motions;

/// <summary>The postman takes hurried little steps under a swaying pile, delivers it with force, and is buried by it.</summary>
public static class PostActs
{
    private static readonly Pose Step = new()
    {
        ["leg-front"] = (-12, -0.1f, 0.05f), ["leg-back"] = (12, 0.08f, 0),
        ["torso"] = new(3, 0, 0.03f, -0.02f), ["head"] = -4,
    };

    /// <summary>
    /// Sinks the torso by 0.04 between steps that lift it by 0.03. Walk mirrors this pose too, so
    /// each leg gets its own dip.
    /// </summary>
    private static readonly Pose Dip = new()
    {
        ["leg-front"] = (2, 0, 0), ["leg-back"] = (-4, 0, 0.05f),
        ["torso"] = new(-3, 0, -0.04f, 0.03f), ["head"] = 4,
    };

    private static readonly Pose PullBack = new()
    {
        ["torso"] = new(-20, 0.18f, 0.02f, 0.03f), ["head"] = -6, ["leg-front"] = -8, ["jaw"] = 4,
    };

    /// <summary>
    /// Brings the torso from 0.18 in PullBack to -0.36, and this long reach is the blow.
    /// </summary>
    private static readonly Pose Deliver = new()
    {
        ["torso"] = new(17, -0.36f, -0.04f, -0.04f), ["head"] = 10, ["leg-back"] = (14, 0.06f, 0), ["jaw"] = 16,
    };

    /// <summary>
    /// The higher the number of a parcel, the looser it sits: in Walk the second sways by 4 with a
    /// lag of 0.12, the third by 8 with 0.22. The first moves only in the fall. There the three
    /// come down one after another, at 0.62, 0.75 and 0.9 of the clip; bring these times together
    /// and the pile drops as one lump. In the attack the third also hops by 0.14 just after the
    /// blow at 0.54.
    /// </summary>
    public static readonly WalkerActs All = new()
    {
        Stride = 1,
        Walk = Clip.Loop("walk", 0.56f)
            .Pose(0, Step).Pose(0.25f, Dip).Pose(0.5f, Step.OtherSide).Pose(0.75f, Dip.OtherSide)
            .Turn("parcel-2", (0, 4), (0.5f, -4)).Turn("parcel-3", (0, 8), (0.5f, -8)).Turn("bag", (0, 9), (0.25f, -6), (0.5f, 9), (0.75f, -6))
            .Turn("cap", (0, 3), (0.5f, -3)).Lag("parcel-2", 0.12f).Lag("parcel-3", 0.22f).Lag("bag", 0.1f),
        Press = Clip.Loop("press", 1)
            .Pose(0, new Pose { ["torso"] = new(4, 0, 0, 0.02f), ["head"] = (-6, 0, 0) })
            .Pose(0.5f, new Pose { ["torso"] = new(8, -0.05f, 0, -0.02f), ["head"] = (8, 0.02f, 0.03f) })
            .Turn("parcel-2", (0, 3), (0.5f, -4)).Turn("parcel-3", (0, 7), (0.5f, -8)).Lag("parcel-3", 0.15f).Turn("jaw", (0, 0), (0.5f, 10)),
        Attack = Clip.Loop("attack", 0.6f)
            .Pose(0.36f, PullBack, Ease.OutCubic).Pose(0.54f, Deliver, Ease.InQuad).Pose(0.68f, Deliver * 0.8f).Pose(0.95f, PullBack * 0.2f)
            .Turn("parcel-2", (0.36f, -8), (0.58f, 10), (0.8f, 0)).Turn("parcel-3", (0.36f, -16), (0.6f, 20), (0.85f, 0))
            .Move("parcel-3", (0.4f, 0, 0), (0.62f, 0, 0.14f), (0.8f, 0, 0)),
        Fall = WalkerMotions.FallOver(1, -88, 0.72f)
            .Pose(0, new Pose { ["arm-front"] = 0, ["arm-back"] = 0, ["leg-back"] = 0, ["leg-front"] = 0, ["head"] = 0 })
            .Pose(0.2f, new Pose { ["arm-front"] = -40, ["arm-back"] = -50, ["leg-back"] = -10, ["leg-front"] = 0, ["head"] = -14 })
            .Pose(0.5f, new Pose { ["arm-front"] = -70, ["arm-back"] = -80, ["leg-back"] = -40, ["leg-front"] = -20, ["head"] = 8 })
            .Pose(0.8f, new Pose { ["arm-front"] = -50, ["arm-back"] = -64, ["leg-back"] = -6, ["leg-front"] = 0, ["head"] = 0 })
            .Move("parcel-1", (0, 0, 0), (0.3f, -0.05f, 0.3f), (0.62f, 0.25f, 0.05f, Ease.InQuad)).Turn("parcel-1", (0, 0), (0.62f, 14))
            .Move("parcel-2", (0, 0, 0), (0.4f, 0.1f, 0.5f), (0.75f, 0.5f, 0.1f, Ease.InQuad)).Turn("parcel-2", (0, 0), (0.75f, -60))
            .Move("parcel-3", (0, 0, 0), (0.45f, 0.1f, 0.6f), (0.9f, 0.5f, -0.1f, Ease.InQuad)).Turn("parcel-3", (0, 0), (0.9f, 120)),
    };
}
