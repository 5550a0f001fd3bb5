using System.Globalization;
using System.Text.RegularExpressions;
using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Logging;
using Zorvel.Framework.Network;
using Zorvel.Framework.Panels;
using Zorvel.Framework.Ui;
using Zorvel.Services.Analytics;

namespace Zorvel.Shop.Store;

/// <summary>Where everything is bought that costs money.</summary>
public sealed partial class ShopServiceHandler(
    IPanelService panels, StoreService store, IConfigService config, PurchaseDelivery delivery, AnalyticsService analytics,
    IConnectionChecker connectionChecker) : IPurchaseEvents
{
    private bool _isBuying;

    public event Action<float>? OnPurchaseCompleted;

    /// <summary>When it answers with success, the product's <see cref="IPurchaseGrant"/> has run and the player has seen his goods.</summary>
    /// <param name="isForcedOpened">For analytics: whether the offer came by itself.</param>
    /// <param name="experience">The kind that the purchase brings.</param>
    public async Task<PurchaseStatus> BuyProduct(string productId, string placement, bool isForcedOpened, PlaceType experience = PlaceType.None)
    {
        analytics.TrackIapAttempt(productId, isForcedOpened);
        var result = _isBuying ? PurchaseResult.Unavailable() : await Pay(productId, placement);
        analytics.TrackIapResult(productId, isForcedOpened, result.Status);
        if (result.Purchase is { } paid)
        {
            OnPurchaseCompleted?.Invoke(store.GetPriceFloat(productId));
            await delivery.Deliver(paid, placement, experience);
        }
        return result.Status;
    }

    /// <summary>What the button of a ware does; whether the player got it. A free take or a video has paid for a gift already.</summary>
    public async Task<bool> ProcessPurchase(ShopData product, string placement, PlaceType experience = PlaceType.None)
    {
        if (!product.IsReward())
            return await BuyProduct(product.ProductId, placement, isForcedOpened: false, experience) == PurchaseStatus.Successful;
        await delivery.Deliver(new Purchase(product, placement), experience);
        return true;
    }

    /// <summary>The price text with another number, such as the crossed-out price of an offer.</summary>
    public string MultiplyPrice(string productId, float multiplier)
    {
        if (store.GetProduct(productId) == null)
            return StoreService.NoPrice;
        var price = Math.Round((double)multiplier * store.GetPriceFloat(productId), 2);
        return RegexToParsePrice().Replace(store.GetPriceString(productId), price.ToString(CultureInfo.InvariantCulture));
    }

    private async Task<PurchaseResult> Pay(string productId, string placement)
    {
        var isOnSale = config.ShopProductsConfig.GetData(productId) is { } product && delivery.CanDeliver(product);
        var result = isOnSale ? await AskStore(productId) : PurchaseResult.Unavailable();
        if (result.Error)
            ReportFailure(result);
        else
            ReportSuccess(productId, placement);
        return result;
    }

    private async Task<PurchaseResult> AskStore(string productId)
    {
        _isBuying = true;
        try
        {
            var panel = await panels.GetPanel<LoadingProcessPanel>(PanelName.LoadingProcessPanel);
            panel.ShowImmediately();
            panel.Active();
            return await store.BuyProduct(productId);
        }
        finally
        {
            _isBuying = false;
            panels.DestroyPanel<LoadingProcessPanel>();
        }
    }

    private void ReportFailure(PurchaseResult result)
    {
        Log.Shop.Error($"{result.Status}: {result.Message}");
        if (result.Status == PurchaseStatus.NoConnection)
            connectionChecker.ShowNoConnection();
    }

    private void ReportSuccess(string productId, string placement)
    {
        Log.Shop.Info("{0}: {1}", PurchaseStatus.Successful, productId);
        if (store.GetProduct(productId) is { } product)
            analytics.TrackPurchase(product.Definition, placement);
    }

    [GeneratedRegex(@"(\d+([.,]\d+)?)")]
    private static partial Regex RegexToParsePrice();
}

/// <summary>Tells of what the player buys for money.</summary>
public interface IPurchaseEvents
{
    /// <summary>Raised with the price.</summary>
    event Action<float>? OnPurchaseCompleted;
}

/// <summary>Where in the game a purchase was started, as analytics names it.</summary>
public static class PurchaseConst
{
    public const string STARTER_PACK_POPUP = "starter_pack_popup";
    public const string EVOLUTION_PACK_POPUP = "evolution_pack_popup";
    public const string GAME_BOOST_POPUP = "game_boost_popup";
    public const string DAILY_OFFER = "daily_offer";
    public const string SHOP_WINDOW = "shop_window";
    public const string WEAPON_LEVELING_WINDOW = "weapon_leveling_window";
    public const string NO_ADS_TICKETS_OFFER_POPUP = "no_ads_tickets_offer_popup";
    public const string TICKETS_OFFER_POPUP = "tickets_offer_popup";
    public const string FUEL_OFFERS_KIT = "fuel_offers_kit";
}

/// <summary>Keeps all taps from the game while the store works.</summary>
public sealed class LoadingProcessPanel : BaseWindow
{
    public void Active() => Node.SiblingIndex = int.MaxValue;
}
