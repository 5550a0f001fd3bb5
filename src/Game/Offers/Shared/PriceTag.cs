namespace Zorvel.Offers;

/// <summary>What an offer costs, beside what it is said to be worth.</summary>
public sealed class PriceTag : UiComponent
{
    public required Label PriceText { get; init; }

    public required Label CrossPriceText { get; init; }

    public void Show(string price, string crossPrice = "")
    {
        PriceText.Text = price;
        CrossPriceText.Text = crossPrice;
        CrossPriceText.Node.SetActive(crossPrice != "");
    }
}
