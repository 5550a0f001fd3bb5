namespace Zorvel.Data;

/// <summary>The pages of the bottom toolbar.</summary>
public enum PageId
{
    Inventory = 0,
    Evolution = 1,
    Battle = 2,
    Events = 5,
    Shop = 6,
    None = 100,
}
