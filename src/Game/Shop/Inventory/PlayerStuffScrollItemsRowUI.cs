namespace Zorvel.Shop.Inventory;

/// <summary>One row of the inventory's list.</summary>
public sealed class PlayerStuffScrollItemsRowUI : ListRow
{
    public required IReadOnlyList<PlayerStuffItemUI> Items { get; init; }
}
