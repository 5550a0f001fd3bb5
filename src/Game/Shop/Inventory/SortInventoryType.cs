namespace Zorvel.Shop.Inventory;

/// <summary>What the inventory is ordered by first.</summary>
public enum SortInventoryType
{
    ByStuffType = 0,
    ByRarity = 1,
}
