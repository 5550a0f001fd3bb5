/*
 * Holds the clips for the tutorial's leading hand and for its narrator. Living names its parts
 * from "Figure" downwards, while the Speech clips begin one level lower, at "head" and "arm", so
 * they have to be played from different places in the tree. Living shifts the head and the Speech
 * clips turn it, so the two can run at once without fighting over a value.
 */
using Zorvel.Ui.Tutorials;

namespace Zorvel.Content.Motions;

/// <summary>How the narrator lives, and the hand that leads the player.</summary>
public static class LessonMotions
{
    public static readonly Clip Pointing = Clip.Loop("pointing", 0.7f).Move("Hand", (0, 0, -16), (0.5f, 0, 14, Ease.InOutSine));

    /// <summary>
    /// Shows a press, a drag and a release: the hand shrinks to 0.9 by 0.2 seconds, travels from
    /// 0.3 to 1.6 seconds, and grows again only after 1.7. Keep the travel inside the shrunken
    /// span, or it seems to drag without touching.
    /// </summary>
    public static readonly Clip Aiming = Clip.Loop("aiming", 2)
        .Scale("Hand", (0, 1.1f), (0.1f, 0.9f), (0.85f, 0.9f))
        .Move("Hand", (0, 0, 0), (0.15f, 0, 0), (0.45f, 0.2f, 1, Ease.InOutSine), (0.8f, 0, -0.3f, Ease.InOutSine));

    public static readonly Clip Shining = Clip.Loop("shining", 1.4f).Scale("Glow", (0, 0.92f), (0.5f, 1.08f, Ease.InOutSine));

    /// <summary>She bobs up behind her name, and the bubble swells from her mouth.</summary>
    public static readonly Clip Entrance = Clip.Once("entrance", 0.35f)
        .Scale("Granny", (0, 1.06f, 0.86f), (0.5f, 0.98f, 1.05f, Ease.OutQuad), (1, 1, 1))
        .Scale("Bubble", (0, 0.5f), (0.55f, 1.04f, Ease.OutQuad), (1, 1));

    /// <summary>She breathes and blinks, and her tea steams.</summary>
    public static readonly Clip Living = Clip.Loop("living", 3.2f)
        .Scale("Figure/body", (0, 1, 1), (0.5f, 1.008f, 1.02f, Ease.InOutSine))
        .Move("Figure/head", (0, 0, 0), (0.55f, 0, 4, Ease.InOutSine))
        .Active("Figure/head/eyes", (0, true), (0.42f, false), (0.46f, true), (0.88f, false), (0.91f, true))
        .Active("Figure/head/eyes-shut", (0, false), (0.42f, true), (0.46f, false), (0.88f, true), (0.91f, false))
        .Scale("Figure/arm/steam", (0, 1, 0.85f), (0.25f, 0.9f, 1.15f), (0.5f, 1.05f, 0.9f), (0.75f, 0.9f, 1.2f))
        .Turn("Figure/arm/steam", (0, -7), (0.5f, 7, Ease.InOutSine));

    /// <summary>Her finger jabs along with her words.</summary>
    private static readonly Clip Talk = Clip.Loop(NarrativeTutorialItem.TalkClip, 0.6f)
        .Active("head/mouth", (0, true), (0.2f, false), (0.32f, true), (0.58f, false), (0.68f, true), (0.88f, false))
        .Active("head/mouth-shut", (0, false), (0.2f, true), (0.32f, false), (0.58f, true), (0.68f, false), (0.88f, true))
        .Turn("head", (0, 0), (0.3f, -3), (0.65f, 1.5f))
        .Turn("arm", (0, -2), (0.35f, -13, Ease.OutQuad));

    /// <summary>She has spoken, and points again now and then.</summary>
    private static readonly Clip Smile = Clip.Loop(NarrativeTutorialItem.SmileClip, 2.6f)
        .Active("head/mouth", (0, false))
        .Active("head/mouth-shut", (0, true))
        .Turn("head", (0, 0), (0.55f, 0), (0.66f, -3), (0.86f, -3))
        .Turn("arm", (0, -2), (0.55f, -2), (0.63f, -14, Ease.OutQuad), (0.7f, -8), (0.77f, -14, Ease.OutQuad));

    /// <summary>
    /// Both clips switch "mouth" and "mouth-shut" in opposite ways at the same moments, so exactly
    /// one shows. Their names come from NarrativeTutorialItem, which keeps the two sides in
    /// agreement.
    /// </summary>
    public static readonly IReadOnlyList<Clip> Speech = [Talk, Smile];
}
