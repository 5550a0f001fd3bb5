using Zorvel.Data;
using Zorvel.Shop.Store;

namespace Zorvel.Offers;

/// <summary>What an offer costs, beside what it is said to be worth.</summary>
public sealed class PriceTag : UiComponent
{
    [Inject] private readonly StoreService _store = null!;
    [Inject] private readonly ShopServiceHandler _shop = null!;

    public required Label PriceText { get; init; }

    public required Label CrossPriceText { get; init; }

    /// <param name="product">What is on sale.</param>
    /// <param name="worth">How many times its price is crossed out beside it.</param>
    public void Show(ShopData product, float? worth = null)
    {
        PriceText.Text = _store.GetPriceString(product);
        CrossPriceText.Text = worth is { } factor ? _shop.MultiplyPrice(product.ProductId, factor) : "";
        CrossPriceText.Node.SetActive(worth != null);
    }
}
