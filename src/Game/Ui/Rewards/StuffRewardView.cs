/*
 * Fills one reward view from a piece of equipment: picture, names and rarity, the last also kept
 * for readers of the view.
 */
using Zorvel.Data;
using Zorvel.Services;
using Zorvel.Shop.Inventory;

namespace Zorvel.Ui.Rewards;

/// <summary>A piece of hero equipment among the rewards.</summary>
public sealed class StuffRewardView : UiComponent
{
    [Inject] private readonly ILocalization _localization = null!;

    public required PlayerStuffPicture Picture { get; init; }

    public Label? KindText { get; init; }

    public Label? RarityText { get; init; }

    public int RarityIndex { get; private set; }

    public Color RarityColor { get; private set; } = Color.White;

    public void Initialize(PlayerStuffData data)
    {
        // Picture.Show needs the config. Without one the view stays as it was, at first with index
        // 0 and white.
        if (data.Config == null)
            return;
        RarityIndex = data.rarityIndex;
        RarityColor = Color.Hex(data.Rarity().color);
        Picture.Show(data);
        KindText?.Text = _localization.NameOf(data.stuffType);
        RarityText?.Text = _localization.GetStuffLocalization(data.stuffType, data.Rarity().RarityType);
    }
}
