using Zorvel.Data;
using Zorvel.Services.Analytics;
using Zorvel.Shop.Store;

namespace Zorvel.Offers;

/// <summary>
/// The popup of an offer with one product. It sells what it shows, whatever the offer does behind it. It closes when that is bought,
/// and stays open when the purchase fails.
/// </summary>
public abstract class OfferPanel : OfferWindow
{
    [Inject] private readonly ShopServiceHandler _shop = null!;
    [Inject] private readonly AnalyticsService _analytics = null!;

    public required OfferControls Controls { get; init; }

    /// <summary>What is on sale; asked when it opens.</summary>
    protected abstract ShopData Product { get; }

    protected abstract string Placement { get; }

    /// <summary>For analytics, where it means "came by itself" for some offers and "opened by the player" for others.</summary>
    protected abstract bool IsForcedOpened { get; }

    /// <summary>Whether analytics hears of the showing too, and not only of the purchase.</summary>
    protected virtual bool IsShowingTracked => true;

    /// <summary>Whether what it sells is shown on the rewards screen.</summary>
    protected virtual bool HasRewards => true;

    protected abstract void Fill(ShopData product);

    protected sealed override void OnOpened()
    {
        var product = Product;
        Fill(product);
        Controls.BuyButton.OnClicked += () => Buy(product).Forget();
        if (IsShowingTracked)
            _analytics.TrackIapOffer(product.ProductId, IsForcedOpened);
    }

    /// <summary>It is locked meanwhile, since taps reach it before the rewards have come and while they fade.</summary>
    private async Task Buy(ShopData product)
    {
        IsLocked = true;
        _shop.OnPurchaseCompleted += Vanish;
        try
        {
            if (await _shop.BuyProduct(product.ProductId, Placement, IsForcedOpened) != PurchaseStatus.Successful)
                return;
            if (!HasRewards)
                await Controls.Stamp();
            Close();
        }
        finally
        {
            _shop.OnPurchaseCompleted -= Vanish;
            if (Exists(this))
                IsLocked = false;
        }
    }

    /// <summary>Unseen, it holds the game and the next popup back until the rewards are taken.</summary>
    private void Vanish(float price)
    {
        if (HasRewards && Exists(this))
            CanvasGroup.TweenAlpha(0, HideDuration).InRealTime();
    }
}
