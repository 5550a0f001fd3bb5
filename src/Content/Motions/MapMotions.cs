/*
 * Holds the road map's clips: the one-time changes of an island, and the loops that keep floating
 * things, the pin and the flag alive. Parts are found by name, so "Island", "Thing", "Pin" and
 * "cloth" must match what the clips are played on.
 */
using Zorvel.Meta.Roadmap;

namespace Zorvel.Content.Motions;

/// <summary>What moves on the road map.</summary>
public static class MapMotions
{
    /// <summary>The flag shoots up, and the island feels it.</summary>
    private static readonly Clip Completed = Clip.Once(ElementView.CompletedClip, 0.9f)
        .Scale("Flag", (0, 0, 0), (0.3f, 0.8f, 1.5f, Ease.OutQuad), (0.45f, 1.15f, 0.85f), (0.6f, 0.96f, 1.06f), (0.7f, 1, 1))
        .Turn("cloth", (0, 0), (0.3f, -30), (0.5f, 18), (0.7f, -8), (1, 0))
        .Scale("Island", (0, 1, 1), (0.3f, 1.06f, 0.93f), (0.45f, 0.97f, 1.04f), (0.6f, 1, 1));

    /// <summary>The fog parts to both sides.</summary>
    private static readonly Clip Open = Clip.Once(ElementView.OpenClip, 1.6f)
        .Move("Fog left", (0, 0, 0), (0.5f, -330, 40, Ease.InQuad), (1, -330, 40))
        .Move("Fog right", (0, 0, 0), (0.5f, 330, 30, Ease.InQuad), (1, 330, 30))
        .Set<Image>("Fog left", nameof(Image.Alpha), (0, 1), (0.2f, 1), (0.5f, 0))
        .Set<Image>("Fog right", nameof(Image.Alpha), (0, 1), (0.2f, 1), (0.5f, 0))
        .Scale("Island", (0, 1, 1), (0.4f, 0.94f, 0.94f), (0.48f, 1.14f, 1.14f, Ease.OutQuad), (0.56f, 0.98f, 0.98f), (0.64f, 1, 1));

    public static readonly IReadOnlyList<Clip> Island = [Completed, Open];

    /// <summary>
    /// The loops last 5, 7 and 9 seconds, so things started together on different clips are all
    /// back at their beginnings only after 315 seconds and do not seem to move in step.
    /// </summary>
    public static readonly IReadOnlyList<Clip> Floating =
    [
        Clip.Loop("up", 5).Move("Thing", (0, 0, 0), (0.5f, 6, 26)).Turn("Thing", (0, -6), (0.5f, 6)),
        Clip.Loop("round", 7).Move("Thing", (0, 0, 0), (0.25f, 16, 10), (0.5f, 0, 22), (0.75f, -16, 10)),
        Clip.Loop("slow", 9).Move("Thing", (0, 0, 0), (0.5f, -20, 14)).Turn("Thing", (0, 8), (0.5f, -10)),
    ];

    /// <summary>
    /// Rises slowing and drops gathering speed, like a ball. The last key repeats the first place
    /// because the drop needs an ease of its own.
    /// </summary>
    public static readonly Clip Pin = Clip.Loop("pin", 1.1f)
        .Move("Pin", (0, 0, 0), (0.5f, 0, 22, Ease.OutQuad), (1, 0, 0, Ease.InQuad))
        .Scale("Pin", (0, 1.05f, 0.94f), (0.15f, 0.98f, 1.03f), (0.5f, 1, 1), (0.9f, 0.98f, 1.03f));

    public static readonly Clip Flag = Clip.Loop("wave", 1.4f).Turn("cloth", (0, -3), (0.5f, 4)).Scale("cloth", (0, 1, 1), (0.5f, 0.94f, 1.03f));
}
