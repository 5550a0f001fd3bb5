using Zorvel.Ui.Rewards;

namespace Zorvel.Content.Motions;

/// <summary>How the pieces of the windows after a battle come.</summary>
public static class WindowMotions
{
    /// <summary>The pile is there first, the backpack drops in beside it, and the button waits until all coins are over.</summary>
    public static readonly Clip Conversion = Clip.Once(ConversionPanel.BackpackClip, 2)
        .Scale("Banner", (0, 0, 0), (0.1f, 1.1f, 1.1f, Ease.OutQuad), (0.15f, 0.97f, 0.97f), (0.2f, 1, 1))
        .Scale("Pile", (0, 0, 0), (0.08f, 0, 0), (0.18f, 1.2f, 0.9f, Ease.OutQuad), (0.24f, 0.92f, 1.08f), (0.3f, 1, 1))
        .Move("Backpack", (0, 0, 1300), (0.3f, 0, 1300), (0.4f, 0, 0, Ease.InQuad), (1, 0, 0))
        .Scale("Backpack", (0, 0.9f, 1.12f), (0.4f, 0.92f, 1.1f), (0.43f, 1.2f, 0.8f, Ease.OutQuad), (0.48f, 0.94f, 1.07f), (0.53f, 1, 1))
        .Scale("Claim", (0, 0, 0), (0.9f, 0, 0), (0.96f, 1.1f, 1.1f, Ease.OutQuad), (1, 1, 1));

    /// <summary>A few things that come, stay and are gone again.</summary>
    public static readonly Clip Visit = Clip.Once("visit", 1.8f)
        .Scale("Slots", (0, 0, 0), (0.12f, 1.15f, 1.15f, Ease.OutQuad), (0.18f, 1, 1), (0.9f, 1, 1), (1, 0, 0, Ease.InQuad));

    /// <summary>Slams onto the picture and keeps beating.</summary>
    public static readonly Clip Triumph = Clip.Once("triumph", 2)
        .Scale("Title", (0, 2.6f, 2.6f), (0.1f, 0.9f, 0.9f, Ease.InQuad), (0.15f, 1.08f, 1.08f, Ease.OutQuad), (0.2f, 1, 1), (0.4f, 1.05f, 1.05f), (0.6f, 1, 1), (0.8f, 1.05f, 1.05f), (1, 1, 1))
        .Turn("Title", (0, -14), (0.1f, 3, Ease.InQuad), (0.16f, -2), (0.22f, 0), (1, 0));

    /// <summary>The medal spins in and lands, and its ribbon unrolls above it.</summary>
    public static readonly Clip LevelUp = Clip.Once("Level Up", 0.8f)
        .Scale("Medal", (0, 0.1f, 0.1f), (0.4f, 1.3f, 1.3f, Ease.OutQuad), (0.55f, 0.94f, 0.9f, Ease.InQuad), (0.75f, 1.04f, 1.05f), (1, 1, 1))
        .Turn("Medal", (0, -40), (0.4f, 8, Ease.OutQuad), (0.6f, -3), (0.8f, 0), (1, 0))
        .Scale("Banner", (0, 0.3f, 0.8f), (0.25f, 1.08f, 1, Ease.OutQuad), (0.4f, 1, 1), (1, 1, 1));

    /// <summary>A tick is stamped on what was bought.</summary>
    public static readonly Clip Sold = Clip.Once("sold", 0.6f)
        .Scale("Glow", (0, 0.3f), (0.3f, 1.1f, Ease.OutQuad), (1, 0.9f))
        .Scale("Rays", (0, 0.2f), (0.3f, 1.1f, Ease.OutQuad), (1, 0.95f))
        .Scale("check", (0, 2.4f), (0.2f, 0.85f, Ease.InQuad), (0.35f, 1.12f, Ease.OutQuad), (0.5f, 1), (1, 1))
        .Turn("check", (0, -30), (0.2f, 6, Ease.InQuad), (0.5f, 0), (1, 0));

    /// <summary>A card is dealt: it spins in and lands.</summary>
    public static readonly Clip Dealt = Clip.Once("dealt", 0.4f)
        .Scale("Card", (0, 0.1f, 0.3f), (0.4f, 1.16f, 1.12f, Ease.OutQuad), (0.7f, 0.95f, 0.97f), (1, 1, 1))
        .Turn("Card", (0, 24), (0.4f, -5, Ease.OutQuad), (0.7f, 2), (1, 0));

    /// <summary>Beats like a heart, to be pressed.</summary>
    public static readonly Clip Beckon = Clip.Loop("beckon", 1.3f)
        .Scale("", (0, 1, 1), (0.12f, 1.05f, 1.05f), (0.24f, 0.99f, 0.99f), (0.36f, 1.03f, 1.03f), (0.5f, 1, 1));
}
