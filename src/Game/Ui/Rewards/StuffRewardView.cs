using Zorvel.Data;

namespace Zorvel.Ui.Rewards;

/// <summary>A piece of hero equipment in the colour of its rarity.</summary>
public sealed class StuffRewardView : UiComponent
{
    public required Image RarityBack { get; init; }

    public required Image Preview { get; init; }

    public int RarityIndex { get; private set; }

    public Color RarityColor { get; private set; } = Color.White;

    /// <param name="kind">Stands for the kind of equipment.</param>
    public void Initialize(PlayerStuffData data, Sprite kind)
    {
        if (data.Config is not { } config)
            return;
        RarityIndex = data.rarityIndex;
        RarityColor = Color.Hex(config.rarityParameters.configsList.GetConfig(data.rarityIndex).color);
        RarityBack.Color = RarityColor;
        Preview.Sprite = kind;
    }
}
