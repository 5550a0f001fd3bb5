using Zorvel.Data;
using Zorvel.Shop.Inventory;

namespace Zorvel.Ui.Rewards;

/// <summary>A piece of hero equipment among the rewards.</summary>
public sealed class StuffRewardView : UiComponent
{
    public required PlayerStuffPicture Picture { get; init; }

    public int RarityIndex { get; private set; }

    public Color RarityColor { get; private set; } = Color.White;

    public void Initialize(PlayerStuffData data)
    {
        if (data.Config == null)
            return;
        RarityIndex = data.rarityIndex;
        RarityColor = Color.Hex(data.Rarity().color);
        Picture.Show(data);
    }
}
