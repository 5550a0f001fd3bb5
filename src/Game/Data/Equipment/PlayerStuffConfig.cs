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

/// <summary>The pieces of one equipment kind, by rarity.</summary>
public sealed record PlayerStuffConfigList(PlayerStuffType StuffType, IReadOnlyList<PlayerStuffConfig> Configs);

/// <summary>Every piece of hero equipment.</summary>
public sealed record AllPlayerStuffConfigLists(IReadOnlyList<PlayerStuffConfigList> Lists);

/// <summary>How the rarities of one equipment kind are described.</summary>
public sealed class RarityPlayerStuffUpgradeParameters
{
    public string description = "";
    public PlayerStuffType StuffType;
    public RarityConfigsList configsList = new();
}

/// <summary>The rarities of one equipment kind in rising order.</summary>
public sealed class RarityConfigsList
{
    public List<RarityConfig> configs = [];

    public RarityConfig GetConfig(int index) => configs[Math.Clamp(index, 0, configs.Count - 1)];
}

/// <summary>Name, colour and background of one rarity.</summary>
public sealed class RarityConfig
{
    public string back = "";
    public string name = "";
    public RarityType RarityType;
    public string color = "";
}

/// <summary>The rarities as the inventory shows them.</summary>
public enum RarityType
{
    None = 0,
    Common = 1,
    Great = 2,
    Excellent = 3,
    Rare = 4,
    Unique = 5,
    Epic = 6,
    Legendary = 7,
    Eternal = 8,
    Supreme = 9,
    Mythic = 10,
    Immortal = 11,
}
