/*
 * Builds the kit's wares when the window opens and redraws them after a purchase. OnOpened spawns
 * the wares through Create into _wares, then Refresh hands the offer card and the wares their buy
 * actions. Such an action sends the purchase to the shop handler and passes its task to
 * RefreshAfter, which calls Refresh again when it has ended, unless the window is gone. The card's
 * view and the home screen button read the same IFuelOfferService, so they agree on whether the
 * offer runs.
 */
using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Meta.Fuel;
using Zorvel.Shop.Store;
using Zorvel.Shop.Window;

namespace Zorvel.Offers.Fuel;

/// <summary>All ways to more fuel at once: the offer while it runs, the gift while any is left today, and the shop's packs.</summary>
public sealed class FuelOffersKitPanel : OfferWindow
{
    [Inject] private readonly Container _container = null!;
    [Inject] private readonly IConfigService _config = null!;
    [Inject] private readonly FuelService _fuelService = null!;
    [Inject] private readonly ShopServiceHandler _shop = null!;

    private List<ShopWareView> _wares = [];

    public required FuelDailyOfferView OfferCard { get; init; }

    public required Template GiftTemplate { get; init; }

    public required Template PackTemplate { get; init; }

    /// <summary>The gift comes here, under the offer and over the packs.</summary>
    public required Node RewardedParent { get; init; }

    public required Node CurrenciesParent { get; init; }

    public required FuelCounterUI FuelCounterUI { get; init; }

    public bool NeedPause { get; set; }

    protected override bool StopsTheGame => NeedPause;

    protected override bool HoldsCloseButtonBack => false;

    protected override void OnOpened()
    {
        // Create is lazy, so Take(1) stops it after the first gift and no second one is spawned;
        // the list keeps the wares, as enumerating Create again would spawn them anew.
        _wares = [.. Create(ShopType.RewardFuel, GiftTemplate, RewardedParent).Take(1), .. Create(ShopType.FuelCurrency, PackTemplate, CurrenciesParent)];
        // Only this first pass can count as forced: later ones hand the card a buy action that
        // carries false, even if the window came up by itself.
        Refresh(isForced: !IsOpenedByPlayer);
        OfferCard.Watch(() => IsShown, () => Refresh(isForced: false));
        _wares.ForEach(static ware => ware.TrackRewardOffer());
        FuelCounterUI.Node.SetActive(_fuelService.IsFreeStart);
    }

    /// <summary>A video that is still on its way would pay for nothing.</summary>
    protected override void OnClosing()
    {
        foreach (var gift in _wares.OfType<ShopRewardedView>())
            gift.BuyCurrencyButton.StopRewardLoading();
    }

    private IEnumerable<ShopWareView> Create(ShopType type, Template template, Node parent)
    {
        foreach (var product in _config.ShopProductsConfig.GetData(type))
        {
            // A ware needs its meta row for Initialize, so a product without one gets no view.
            if (_config.ShopMetaConfig.GetMeta(product.ProductId) is not { } row)
                continue;
            var ware = _container.Spawn<ShopWareView>(template, parent);
            ware.Initialize(product, row, PlaceType.None);
            yield return ware;
        }
    }

    private void Refresh(bool isForced)
    {
        OfferCard.Refresh(offer => RefreshAfter(_shop.BuyProduct(offer.ProductId, PurchaseConst.FUEL_OFFERS_KIT, isForced)).Forget());
        foreach (var ware in _wares)
            ware.Refresh(() => RefreshAfter(_shop.ProcessPurchase(ware.Data, PurchaseConst.FUEL_OFFERS_KIT)).Forget());
        // Hides the gift's place when no gift was spawned or its button is on cooldown.
        RewardedParent.SetActive(_wares.Exists(static ware => ware is ShopRewardedView { BuyCurrencyButton.IsCooldown: false }));
    }

    private async Task RefreshAfter(Task purchase)
    {
        await purchase;
        // The window may have closed while the purchase ran, and its views must not be touched
        // then. A purchase that throws does not get here.
        if (!IsGone)
            Refresh(isForced: false);
    }
}

/// <summary>The card of the fuel offer, in the kit and in the shop.</summary>
public sealed class FuelDailyOfferView : BaseOfferView
{
    [Inject] private readonly IFuelOfferService _service = null!;

    public required CurrencyTiles Tiles { get; init; }

    public override ShopData? Data => _service.Product;

    public override PlaceType PlaceType => PlaceType.None;

    protected override void OpenIfDue() => _service.TryActivateTimer();

    protected override void Fill(ShopData product)
    {
        Tiles.Show(_service.RewardsOf(product).CurrencyRewards.Select(static reward => (reward.CurrencyType, reward.Count)));
        Controls.Price.Show(product);
        Controls.Countdown.Follow(_service.GetLeftTime);
    }
}

/// <summary>Stands on the home screen while the fuel offer runs, and opens the kit.</summary>
public sealed class FuelOfferButton : BaseOfferButton
{
    [Inject] private readonly IFuelOfferService _service = null!;

    /// <summary>
    /// False as well when fuel is switched off in the config, whatever time is left.
    /// </summary>
    public override bool CanBeActive => _service.IsOfferActive();

    protected override TimeSpan GetLeftTime() => _service.GetLeftTime();

    protected override Task OpenOffer() => _service.ShowOffersKitPanel(needPause: false, isForced: false);
}
