using System.Globalization;

namespace Zorvel.Ui.Widgets;

/// <summary>One reward of a tooltip or preview: an icon and its count.</summary>
public sealed class TooltipElement : UiComponent
{
    public required Label Count { get; init; }

    /// <summary>Nothing is shown for none.</summary>
    public void UpdateCountAndActiveStatus(int count)
    {
        Node.SetActive(count != 0);
        Count.Text = count.ToString(CultureInfo.InvariantCulture);
    }
}
