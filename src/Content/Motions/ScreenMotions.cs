using Zorvel.Ui.Battle;
using Zorvel.Ui.Buffs;
using Zorvel.Ui.PreLevel;

namespace Zorvel.Content.Motions;

/// <summary>How the pieces of the screens come, call and go.</summary>
public static class ScreenMotions
{
    public static readonly Clip Pop = Clip.Once("pop", 0.25f).Scale("", (0, 0), (0.55f, 1.14f, Ease.OutQuad), (0.8f, 0.96f), (1, 1));

    /// <summary>A hand that lifts something and puts it down higher.</summary>
    public static readonly Clip Carry = Clip.Loop("carry", 1.6f)
        .Move("Hand", (0, 0, -30), (0.15f, 0, -30), (0.6f, 0, 150, Ease.InOutSine), (0.85f, 0, 150), (1, 0, -30))
        .Scale("Hand", (0, 1.15f), (0.12f, 0.95f), (0.6f, 0.95f), (0.7f, 1.15f), (1, 1.15f));

    /// <summary>Drops in, stays long enough to be read, and leaps off.</summary>
    public static readonly Clip NewStage = Clip.Once(NewStageUI.Clip, 2)
        .Active("Title", (0, true), (1, false))
        .Scale("Title", (0, 0), (0.1f, 1.25f, Ease.OutQuad), (0.16f, 0.94f), (0.22f, 1), (0.82f, 1.04f), (0.88f, 1.16f), (1, 0, Ease.InQuad))
        .Turn("Title", (0, -9), (0.1f, 4), (0.16f, -2), (0.22f, 0), (1, 0));

    /// <summary>A band snaps open, the boss's face storms in and throbs, and all folds away.</summary>
    public static readonly Clip BossComing = Clip.Once(BossComingPanel.Clip, 2.8f)
        .Active("Banner", (0, true), (1, false))
        .Scale("Banner", (0, 1, 0), (0.05f, 1, 1.15f, Ease.OutQuad), (0.09f, 1, 1), (0.92f, 1, 1), (0.95f, 1, 1.1f), (1, 1, 0, Ease.InQuad))
        .Move("Banner/Face", (0, 1300, 0), (0.04f, 1300, 0), (0.15f, -30, 0, Ease.OutQuad), (0.2f, 0, 0), (1, 0, 0))
        .Scale("Banner/Face", (0, 1), (0.3f, 1), (0.34f, 1.16f), (0.44f, 1), (0.5f, 1), (0.54f, 1.16f), (0.64f, 1), (0.7f, 1), (0.74f, 1.16f), (0.84f, 1), (1, 1))
        .Scale("Banner/Title", (0, 0), (0.12f, 0), (0.2f, 1.2f, Ease.OutQuad), (0.25f, 0.96f), (0.3f, 1), (1, 1));

    private static readonly Clip BackpackComes = Clip.Once(BackpackPreLevelEffectView.AppearClip, 0.5f)
        .Scale("Pack", (0, 0, 0), (0.4f, 1.2f, 1.1f, Ease.OutQuad), (0.6f, 1.06f, 0.86f), (0.8f, 0.97f, 1.05f), (1, 1, 1));

    private static readonly Clip BackpackGoes = Clip.Once(BackpackPreLevelEffectView.HideClip, 0.3f)
        .Scale("Pack", (0, 1, 1), (0.3f, 1.12f, 0.9f), (1, 0, 0));

    public static readonly IReadOnlyList<Clip> Backpack = [BackpackComes, BackpackGoes];
}

/// <summary>What moves in the inventory.</summary>
public static class InventoryMotions
{
    /// <summary>The arrow on what can be improved hops now and then.</summary>
    public static readonly Clip Beckon = Clip.Loop("beckon", 1.4f).Move("better", (0, 0, 0), (0.15f, 0, 8, Ease.OutQuad), (0.3f, 0, 0, Ease.InQuad), (0.9f, 0, 0));
}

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

/// <summary>How the cards of an evolution come and go.</summary>
public static class BuffCardMotions
{
    public static readonly IReadOnlyList<Clip> Card =
    [
        Clip.Once(ChooseBuffButton.WaitingClip, 0.1f).Scale("Card", (0, 0), (1, 0)),
        WindowMotions.Dealt,
        Clip.Once(ChooseBuffButton.TakenClip, 0.35f).Scale("Card", (0, 1), (0.35f, 1.16f, Ease.OutQuad), (1, 1.2f)),
        Clip.Once(ChooseBuffButton.LeftClip, 0.18f).Scale("Card", (0, 1), (1, 0, Ease.InQuad)),
    ];

    /// <summary>The picture on a card bobs and tilts.</summary>
    public static readonly Clip Float = Clip.Loop("float", 2.4f)
        .Scale("", (0, 1), (0.5f, 1.06f, Ease.InOutSine), (1, 1, Ease.InOutSine))
        .Turn("", (0, -3), (0.5f, 3, Ease.InOutSine), (1, -3, Ease.InOutSine));
}
