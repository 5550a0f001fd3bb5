/*
 * Feeds a recycling list with the unworn items, five to a row. RefreshUI takes a sorted snapshot
 * of them and of the better ones, then gives itself to the list as the source of row count,
 * heights and views. BringFirstBestNotApplied works on the same snapshot, so RefreshUI has to run
 * again after the stock changes. Taps on cells leave through OnItemClicked.
 */
using Zorvel.Data;
using Zorvel.Gameplay.Equipment;

namespace Zorvel.Shop.Inventory;

/// <summary>Lists the items that the hero does not wear.</summary>
public sealed class PlayerStuffScroller : Component, IListSource
{
    public const int CountInRow = 5;

    [Inject] private readonly PlayerStuffService _equipment = null!;
    [Inject] private readonly Container _container = null!;

    private List<PlayerStuffData> _items = [];
    private List<PlayerStuffData> _betterItems = [];

    public event Action<PlayerStuffData>? OnItemClicked;

    public required RecyclingList List { get; init; }

    public required Template RowTemplate { get; init; }

    public required float RowHeight { get; init; }

    /// <summary>Seen while there is nothing to list.</summary>
    public required Node EmptyHint { get; init; }

    public IReadOnlyList<PlayerStuffData> Items => _items;

    /// <summary>Goes back to the top.</summary>
    public void RefreshUI(SortInventoryType order)
    {
        var spare = _equipment.GetAllStuffInStock().Where(static item => !item.isApplied);
        // Each order settles ties by the other key: by kind, the highest rarityIndex leads within
        // a kind; by rarity, equal rarities are grouped by kind.
        _items = order == SortInventoryType.ByStuffType
            ? [.. spare.OrderBy(static item => item.stuffType).ThenByDescending(static item => item.rarityIndex)]
            : [.. spare.OrderByDescending(static item => item.rarityIndex).ThenBy(static item => item.stuffType)];
        _betterItems = _equipment.GetNotAppliedBestStuffList();
        EmptyHint.SetActive(_items.Count == 0);
        // Comes last because Show reads both _items and _betterItems, which must be new before the
        // list asks for rows.
        List.Source = this;
    }

    /// <summary>Scrolls to the first item that is better than the worn one of its kind.</summary>
    public PlayerStuffItemUI? BringFirstBestNotApplied()
    {
        // First in the present order, not the best of all. Index 7 lies in row 7 / 5 = 1, at cell
        // 7 % 5 = 2.
        var index = _items.FindIndex(_betterItems.Contains);
        if (index < 0)
            return null;
        List.Jump(index / CountInRow);
        return (List.ViewOf(index / CountInRow) as PlayerStuffScrollItemsRowUI)?.Items[index % CountInRow];
    }

    /// <summary>
    /// Rounds up so that a part-filled row counts: 11 items give 15 / 5 = 3 rows, 10 give 14 / 5 =
    /// 2, none give 4 / 5 = 0.
    /// </summary>
    int IListSource.CountRows() => (_items.Count + CountInRow - 1) / CountInRow;

    float IListSource.SizeOf(int row) => RowHeight;

    ListRow IListSource.Show(int row)
    {
        var view = List.Take<PlayerStuffScrollItemsRowUI>(MakeRow);
        for (var i = 0; i < CountInRow; i++)
        {
            var (cell, index) = (view.Items[i], row * CountInRow + i);
            // Set for each cell, as the view may have served another row; with 11 items, row 2
            // shows one cell and hides four.
            cell.Node.SetActive(index < _items.Count);
            if (index >= _items.Count)
                continue;
            cell.Node.Name = $"Item {index + 1}";
            cell.SetData(_items[index], _betterItems.Contains(_items[index]));
        }
        return view;
    }

    private RectNode MakeRow()
    {
        var row = _container.Spawn<PlayerStuffScrollItemsRowUI>(RowTemplate, List.Scroll.Content);
        // Subscribed when the row is made and not in Show, where a view used again would gain one
        // more handler each time.
        foreach (var cell in row.Items)
            cell.OnItemClicked += item => OnItemClicked?.Invoke(item);
        return row.Rect;
    }
}

/// <summary>One row of the inventory's list.</summary>
public sealed class PlayerStuffScrollItemsRowUI : ListRow
{
    public required IReadOnlyList<PlayerStuffItemUI> Items { get; init; }
}

/// <summary>What the inventory is ordered by first.</summary>
public enum SortInventoryType
{
    ByStuffType = 0,
    ByRarity = 1,
}
