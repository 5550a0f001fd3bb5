namespace Zorvel.Ui.Rewards;

/// <summary>A picture and how much of it the player got.</summary>
public sealed class CurrencyView : UiComponent
{
    public required Image Icon { get; init; }

    public required Label Count { get; init; }

    public void Refresh(Sprite icon, string count)
    {
        Icon.Sprite = icon;
        Count.Text = count;
    }
}
