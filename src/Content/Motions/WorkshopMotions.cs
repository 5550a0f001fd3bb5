namespace Zorvel.Content.Motions;

/// <summary>What moves in the workshop.</summary>
public static class WorkshopMotions
{
    /// <summary>A milestone flashes and swells.</summary>
    public static readonly Clip Reached = Clip.Once("reached", 0.8f)
        .Scale("Tile", (0, 1, 1), (0.2f, 1.05f, 1.12f, Ease.OutQuad), (0.45f, 0.99f, 0.97f), (0.65f, 1, 1))
        .Scale("Tile/Picture", (0, 1, 1), (0.25f, 1.35f, 1.35f, Ease.OutQuad), (0.55f, 0.95f, 0.95f), (0.75f, 1, 1))
        .Set<Image>("Tile/Flash", nameof(Image.Alpha), (0, 0), (0.1f, 0.9f), (1, 0));

    /// <summary>Pops up, stays long enough to be read, and drifts away.</summary>
    public static readonly Clip LevelUp = Clip.Once("level up", 1.5f)
        .Scale("Plate", (0, 0.3f, 0.3f), (0.1f, 1.12f, 1.12f, Ease.OutQuad), (0.17f, 1, 1))
        .Move("Plate", (0, 0, -30), (0.17f, 0, 0, Ease.OutQuad), (0.8f, 0, 8), (1, 0, 60, Ease.InQuad))
        .Set<CanvasGroup>("", nameof(CanvasGroup.Alpha), (0, 0), (0.07f, 1), (0.82f, 1), (1, 0));
}
