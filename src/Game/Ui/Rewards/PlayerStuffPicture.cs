using Zorvel.Data;

namespace Zorvel.Ui.Rewards;

/// <summary>A piece of equipment on the ground of its rarity, as it looks everywhere.</summary>
public sealed class PlayerStuffPicture : UiComponent
{
    public required Image RarityBack { get; init; }

    public required Image Preview { get; init; }

    public void Show(PlayerStuffData item)
    {
        RarityBack.Sprite = World.Drawings[item.Rarity().back].Whole;
        Preview.Sprite = World.Drawings[item.Config!.iconPreview].Whole;
    }
}
