using Zorvel.Data;
using Zorvel.Shop.Equipment;

namespace Zorvel.Shop.Inventory;

/// <summary>The strip with the designs that the player holds. Without any it leaves its room to the list.</summary>
public sealed class DesignsHolderUI : UiComponent
{
    [Inject] private readonly StuffDesignsService _designs = null!;

    public required IReadOnlyDictionary<PlayerStuffType, DesignItemUI> Cells { get; init; }

    /// <summary>Begins below the strip, or in its place.</summary>
    public required RectNode List { get; init; }

    public void RefreshUI()
    {
        foreach (var (kind, cell) in Cells)
            cell.SetData(_designs.GetMediumSprite(kind), _designs.GetAmount(kind));
        var hasAny = Cells.Keys.Any(kind => _designs.GetAmount(kind) != 0);
        Node.SetActive(hasAny);
        List.Filling(top: hasAny ? Rect.Size.Y : 0);
    }
}
