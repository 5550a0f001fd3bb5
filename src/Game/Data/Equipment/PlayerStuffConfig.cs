namespace Zorvel.Data;

/// <summary>What a piece of equipment of one kind and rarity improves and how it looks; pictures go by name.</summary>
public sealed class PlayerStuffConfig
{
    public BuffType buffType;
    public RarityPlayerStuffUpgradeParameters rarityParameters = new();
    public string iconPreview = "";
    public string onBigPlayerPreview = "";
    public List<string> gameplaySprites = [];
}
