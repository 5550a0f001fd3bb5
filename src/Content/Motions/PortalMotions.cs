/*
 * Plays a portal's two appearances, each of which opens and shuts within its one clip, under the
 * names that Portal gives them.
 */
using Zorvel.Gameplay.Towers;

namespace Zorvel.Content.Motions;

/// <summary>How a portal bursts open, whirls, and shuts again behind the hero.</summary>
public static class PortalMotions
{
    private const string Figure = "Figure";

    /// <summary>
    /// Bursts to 0.7 at 0.24 seconds, settles near 0.6, and swells once more to 0.66 before it
    /// shrinks to nothing. Swirl and ring turn opposite ways.
    /// </summary>
    private static readonly Clip Open = Clip.Once(Portal.OpenClip, 1.5f)
        .Scale(Figure, (0, 0, 0), (0.16f, 0.7f, 0.62f), (0.24f, 0.56f, 0.6f), (0.34f, 0.6f, 0.58f), (0.7f, 0.58f, 0.6f), (0.8f, 0.66f, 0.66f), (1, 0, 0))
        .Turn("swirl", (0, 0), (1, -520, Ease.Linear))
        .Turn("ring", (0, 0), (1, 40));

    /// <summary>It stands on the road.</summary>
    private static readonly Clip Close = Clip.Once(Portal.CloseClip, 2)
        .Move(Figure, (0, 0, PortalLeap.FinishHeight))
        .Scale(Figure, (0, 0, 0), (0.12f, 0.86f, 0.76f), (0.2f, 0.74f, 0.8f), (0.3f, 0.78f, 0.78f), (0.62f, 0.76f, 0.78f), (0.72f, 0.92f, 0.92f), (0.9f, 0, 0), (1, 0, 0))
        .Turn("swirl", (0, 0), (1, -700, Ease.Linear))
        .Turn("ring", (0, 0), (1, 50));

    public static readonly IReadOnlyList<Clip> All = [Open, Close];
}
