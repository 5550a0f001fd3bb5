namespace Zorvel.Data;

/// <summary>The sizes in which a portal is opened.</summary>
public enum LootBoxSizeType
{
    Small = 0,
    Big = 1,
    X100 = 2,
    X1000 = 3,
}
