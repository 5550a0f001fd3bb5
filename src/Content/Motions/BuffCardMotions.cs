using Zorvel.Gameplay.Abilities.Buffs;

namespace Zorvel.Content.Motions;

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
