namespace Zorvel.Data;

/// <summary>The rarities of hero equipment, which also number the pictures of a kind.</summary>
public enum ItemRarity
{
    Common = 0,
    Great = 1,
    Excellent = 2,
    Rare = 3,
    Unique = 4,
    Epic = 5,
    Legendary = 6,
    Eternal = 7,
    Supreme = 8,
    Mythic = 9,
    Immortal = 10,
    None = 100,
}
