/*
 * Provides the two clips of a reward chest: Open plays once, from the drop to the bursting lid,
 * and Idle then loops with the lid hovering and the light pulsing.
 */
using Zorvel.Ui.Rewards;

namespace Zorvel.Content.Motions;

/// <summary>How the chests of the reward window behave.</summary>
public static class ChestMotions
{
    /// <summary>
    /// A fraction of the clip: 0.62 of 1.1 s is about 0.68 s. Body, lid, light and the call to
    /// Burst share it, so they move together. Keep it above 0.56 and below 0.7, the fixed keys
    /// around it, or the keys fall out of order.
    /// </summary>
    private const float Opening = 0.62f;

    /// <summary>Falls in, swells with what is inside, rattles ever more, and bursts open.</summary>
    private static readonly Clip Open = Clip.Once(RewardPanelChest.OpenClip, 1.1f)
        .Move("Body", (0, 0, 560), (0.2f, 0, 0, Ease.InQuad), (0.27f, 0, 22, Ease.OutQuad), (0.33f, 0, 0, Ease.InQuad), (1, 0, 0))
        .Scale("Body",
            (0, 0.9f, 1.12f), (0.2f, 0.96f, 1.06f), (0.235f, 1.2f, 0.76f), (0.3f, 0.95f, 1.06f), (0.36f, 1, 1),
            (Opening - 0.06f, 1.13f, 0.86f), (Opening, 0.9f, 1.16f, Ease.OutQuad), (0.74f, 1.05f, 0.96f), (0.86f, 1, 1))
        .Turn("Body", (0, -7), (0.2f, 0), (0.36f, 0), (0.4f, 4), (0.44f, -5), (0.48f, 6), (0.52f, -7), (0.56f, 5), (Opening, 0))
        .Move("lid", (0, 0, 0), (0.2f, 0, 0), (0.23f, 0, 9), (0.28f, 0, 0), (0.4f, 0, 0), (0.44f, 0, 7), (0.48f, 0, 0), (0.52f, 0, 10), (0.56f, 0, 0),
            (Opening, 0, 0), (0.7f, 6, 84, Ease.OutQuad), (0.8f, 6, 58), (0.9f, 6, 66))
        .Turn("lid", (0, 0), (Opening, 0), (0.7f, 15, Ease.OutQuad), (0.82f, 6), (0.92f, 9))
        .Scale("light", (0, 0, 0), (Opening, 0, 0), (0.72f, 1.75f, 2.3f, Ease.OutQuad), (0.9f, 1.5f, 1.9f))
        .Call(Opening, nameof(RewardPanelChest.Burst));

    /// <summary>
    /// Its first keys repeat the last ones of Open (lid at 6, 66 and 9 degrees, light at 1.5 by
    /// 1.9, body at 1), so the change of clip shows no jump. Change both together.
    /// </summary>
    private static readonly Clip Idle = Clip.Loop(RewardPanelChest.IdleClip, 1.8f)
        .Move("lid", (0, 6, 66), (0.5f, 6, 72))
        .Turn("lid", (0, 9), (0.5f, 7))
        .Scale("light", (0, 1.5f, 1.9f), (0.5f, 1.62f, 2.05f))
        .Scale("Body", (0, 1, 1), (0.5f, 1.015f, 0.985f));

    /// <summary>
    /// Must stay below both clips: static fields are set from top to bottom, and higher up the list
    /// would hold nulls.
    /// </summary>
    public static readonly IReadOnlyList<Clip> All = [Open, Idle];
}
