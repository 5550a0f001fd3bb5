/*
 * Shows the starter pack as a popup, a shop card and a home screen button, all fed by
 * StarterPackService. Popup and card fill the same StarterPackGoods tiles from the config, while
 * the product gives only the price. The button opens the popup, whose base class runs the
 * purchase.
 */
using Zorvel.Data;
using Zorvel.Framework.Panels;
using Zorvel.Services;
using Zorvel.Shop.Store;

namespace Zorvel.Offers.StarterPack;

/// <summary>The popup of the starter pack.</summary>
public sealed class StarterPackOfferPanel : OfferPanel
{
    [Inject] private readonly StarterPackService _service = null!;
    [Inject] private readonly StarterPackConfig _pack = null!;

    public required StarterPackGoods Goods { get; init; }

    /// <summary>
    /// Must not be null when the popup opens; the button sees to that in CanBeActive. OnOpened
    /// reads it once, so the purchase keeps to that product even if the time runs out meanwhile.
    /// </summary>
    protected override ShopData Product => _service.Product!;

    protected override string Placement => PurchaseConst.STARTER_PACK_POPUP;

    /// <summary>
    /// For this offer the flag means that the player opened it.
    /// </summary>
    protected override bool IsForcedOpened => IsOpenedByPlayer;

    protected override void Fill(ShopData product)
    {
        Goods.Show(_pack);
        Controls.Price.Show(product, StarterPackGoods.Worth);
        // The method is passed, not its value, since the countdown asks for the time left at every
        // update.
        Controls.Countdown.Follow(_service.GetLeftTime);
    }
}

/// <summary>The card of the starter pack.</summary>
public sealed class StarterPackOfferView : BaseOfferView
{
    [Inject] private readonly StarterPackService _service = null!;
    [Inject] private readonly StarterPackConfig _pack = null!;

    public required StarterPackGoods Goods { get; init; }

    /// <summary>
    /// Turns null when the time ends or the pack is bought; Watch sees the product id change and
    /// has the card refreshed, which hides it.
    /// </summary>
    public override ShopData? Data => _service.CanShow() ? _service.Product : null;

    protected override void Fill(ShopData product)
    {
        Goods.Show(_pack);
        Controls.Price.Show(product, StarterPackGoods.Worth);
        Controls.Countdown.Follow(_service.GetLeftTime);
    }
}

/// <summary>In the first level it comes only after its popup.</summary>
public sealed class StarterPackOfferButton : BaseOfferButton
{
    [Inject] private readonly StarterPackService _service = null!;
    [Inject] private readonly OfferPopups _popups = null!;
    [Inject] private readonly GeneralProgressService _progress = null!;
    [Inject] private readonly IGlobalRuntimeService _runtime = null!;

    public override bool CanBeActive =>
        _service.CanShow() && _service.Product != null && (_progress.LevelShowNumber > 1 || _runtime.StarterPackOfferWasShown);

    protected override TimeSpan GetLeftTime() => _service.GetLeftTime();

    /// <summary>
    /// A second tap while the popup is open does nothing, since Show returns at once for a name
    /// already open.
    /// </summary>
    protected override Task OpenOffer() => _popups.Show<StarterPackOfferPanel>(PanelName.StarterPackOfferPanel, byPlayer: true);
}

/// <summary>The tiles on which the starter pack shows what it holds.</summary>
public sealed record StarterPackGoods(CurrencyTiles Currencies, PrizeTile Designs)
{
    /// <summary>How many times its price the pack is said to be worth.</summary>
    public const float Worth = 7.5f;

    public void Show(StarterPackConfig pack)
    {
        // Rewards of the same currency add up, so 100 and 50 show as 150; a currency without a
        // reward counts 0 and its tile hides.
        Currencies.Show(pack.Rewards.OfType<CurrencyReward>().Select(static reward => (reward.CurrencyType, reward.Count)));
        // Only X of each range counts: two rewards with X of 2 and 3 show 5.
        Designs.Show(pack.Rewards.OfType<ItemDesignRewardRandomRange>().Sum(static designs => designs.ItemDesignsRange.X));
    }
}
