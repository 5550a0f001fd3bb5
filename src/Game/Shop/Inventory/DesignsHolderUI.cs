using System.Globalization;
using Zorvel.Data;
using Zorvel.Gameplay.Equipment;

namespace Zorvel.Shop.Inventory;

/// <summary>The strip with the designs that the player holds. It follows the last row of the list, and rests at the foot of a short one.</summary>
public sealed class DesignsHolderUI : UiComponent, ILateUpdate
{
    [Inject] private readonly StuffDesignsService _designs = null!;

    public required IReadOnlyDictionary<PlayerStuffType, DesignItemUI> Cells { get; init; }

    public required RecyclingList List { get; init; }

    /// <summary>Before the list is filled, which has to make room for it.</summary>
    public void RefreshUI()
    {
        foreach (var (kind, cell) in Cells)
            cell.SetData(_designs.GetMediumSprite(kind), _designs.GetAmount(kind));
        var hasAny = Cells.Keys.Any(kind => _designs.GetAmount(kind) != 0);
        Node.SetActive(hasAny);
        List.EndPadding = hasAny ? Rect.Size.Y : 0;
    }

    public void LateUpdate()
    {
        var stillToScroll = List.Scroll.Content.Size.Y - List.Scroll.Viewport.Size.Y - List.Position;
        Rect.AnchoredPosition = Rect.AnchoredPosition with { Y = -Math.Max(stillToScroll, 0) };
    }
}

/// <summary>A number of designs of one kind; not seen while there are none.</summary>
public sealed class DesignItemUI : UiComponent
{
    public required Image Preview { get; init; }

    public required Label CountText { get; init; }

    public void SetData(Sprite icon, int count)
    {
        Node.SetActive(count != 0);
        Preview.Sprite = icon;
        CountText.Text = count.ToString(CultureInfo.InvariantCulture);
    }
}
