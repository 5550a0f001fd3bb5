using Zorvel.Data;

namespace Zorvel.Shop.Portals;

/// <summary>One rarity and its chance; pale if it has none.</summary>
public sealed class RarityInfoItem : UiComponent
{
    public required Label ChanceText { get; init; }

    public required Label NameText { get; init; }

    public required Image Picture { get; init; }

    /// <summary>As long as the chance is high.</summary>
    public required ProgressBar Bar { get; init; }

    public required Graphic BarFill { get; init; }

    public void Setup(string rarityName, float dropChance, RarityConfig rarity)
    {
        (NameText.Text, ChanceText.Text) = (rarityName, $"{dropChance: 0.##}%");
        (Picture.Sprite, BarFill.Color) = (World.Drawings[rarity.back].Whole, Color.Hex(rarity.color));
        Node.Need<CanvasGroup>().Alpha = dropChance > 0 ? 1 : 0.45f;
        World.Tweens.Kill(Bar);
        Bar.TweenTo(dropChance / 100, 0.2f).InRealTime();
    }
}
