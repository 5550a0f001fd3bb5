using System.Globalization;

namespace Zorvel.Shop.Inventory;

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
