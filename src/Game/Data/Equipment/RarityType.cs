namespace Zorvel.Data;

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
