namespace Zorvel.Ui.Rewards;

/// <summary>A picture and how much of it the player got.</summary>
public sealed class CurrencyView : UiComponent
{
    public required Image Icon { get; init; }

    public required Label Count { get; init; }

    /// <summary>Says what it is, where no heading does.</summary>
    public Label? Caption { get; init; }

    public void Refresh(Sprite icon, string count, string name = "")
    {
        Caption?.Text = name;
        Icon.Sprite = icon;
        Count.Text = count;
    }
}
