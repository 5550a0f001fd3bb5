/*
 * Runs a timed fuel offer whose state lies in the saved FuelOfferData: a start time, a purchase
 * time, a step tag and whether the last window led to a purchase. TryActivateTimer opens a window
 * once the kit has been shown and the cooldown is over, and NextTag picks its step from the
 * outcome of the last one. Product and RewardsOf then say what is on sale, and Grant closes the
 * window after a purchase, which starts the cooldown.
 */
using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Panels;
using Zorvel.Meta.Fuel;
using Zorvel.Progress;
using Zorvel.Services.Analytics;
using Zorvel.Shop.Store;

namespace Zorvel.Offers.Fuel;

/// <inheritdoc cref="IFuelOfferService"/>
public sealed class FuelOfferService(World world, IConfigService config, IShopProgress shopProgress, OfferPopups popups)
    : IFuelOfferService, IPurchaseGrant
{
    private const ShopTag DefaultTag = ShopTag.Step2;

    public ShopData? Product => IsOfferActive() ? ProductOf(Data.currentOfferTag == ShopTag.None ? DefaultTag : Data.currentOfferTag) : null;

    private FuelOfferData Data => shopProgress.Model.FuelOfferData;

    private FuelOfferParamsConfig Params => config.FuelOfferConfig.Params;

    private DateTime OfferActiveStartTime => Read(Data.LastStartActiveTime);

    private DateTime OfferActiveFinishTime => OfferActiveStartTime.AddHours(Params.ActiveHours);

    /// <summary>The rest begins with the purchase, or without one with the end of the window.</summary>
    private DateTime CooldownEnd =>
        (Read(Data.OfferLastBoughtDate) is var bought && bought > OfferActiveStartTime ? bought : OfferActiveFinishTime).AddHours(Params.CooldownHours);

    public bool IsOfferActive() => config.FuelEnabled && OfferActiveFinishTime > world.Clock.Now;

    public TimeSpan GetLeftTime() => OfferActiveFinishTime - world.Clock.Now;

    public RewardData RewardsOf(ShopData product)
    {
        var row = config.FuelOfferConfig.Rewards.Find(row => row.ProductId == product.ProductId) ?? new();
        return new()
        {
            CurrencyRewards =
            [
                new() { CurrencyType = CurrencyType.Fuel, Count = row.FuelCount }, new() { CurrencyType = CurrencyType.HardCurrency, Count = row.HardCount },
            ],
        };
    }

    public void TryActivateTimer()
    {
        // With 24 active and 48 cooldown hours, a window that ends unsold lets the next one open
        // 72 hours after its start; a purchase in hour 5 moves that to hour 53.
        if (!config.FuelEnabled || !Data.offersKitWasShown || IsOfferActive() || CooldownEnd > world.Clock.Now)
            return;
        // NextTag reads the result of the last window, so it must run before the flag is cleared
        // for the new one.
        Data.currentOfferTag = NextTag();
        Data.wasOfferShowSuccessful = false;
        Data.LastStartActiveTime = Timeouts.ConvertToBinaryString(world.Clock.Now);
        shopProgress.SaveData(true);
    }

    public Task ShowOffersKitPanel(bool needPause, bool isForced)
    {
        if (!config.FuelEnabled)
            return Task.CompletedTask;
        Data.offersKitWasShown = true;
        shopProgress.SaveData(true);
        return popups.Show<FuelOffersKitPanel>(PanelName.FuelOffersKitPanel, byPlayer: !isForced, kit => kit.NeedPause = needPause);
    }

    public bool Grants(ShopType type) => type == ShopType.FuelOffer;

    public Goods Grant(Purchase purchase)
    {
        Data.wasOfferShowSuccessful = true;
        Data.OfferLastBoughtDate = Timeouts.ConvertToBinaryString(world.Clock.Now);
        // Moves the window into the far past, so IsOfferActive turns false at once and the
        // purchase time lies after the start, which makes CooldownEnd count from the purchase.
        Data.LastStartActiveTime = Timeouts.ConvertToBinaryString(DateTime.MinValue);
        return new(RewardsOf(purchase.Product), FuelCurrencyIncomePlaces.OfferInApp);
    }

    private static DateTime Read(string? time) => Timeouts.ConvertToDateTime(time ?? "");

    /// <summary>
    /// A purchase moves one step up and an unsold window one step down, within Step1 to Step6:
    /// Step2 sold gives Step3, while Step1 unsold stays.
    /// </summary>
    private ShopTag NextTag() => Data.currentOfferTag switch
    {
        ShopTag.None => DefaultTag,
        >= ShopTag.Step1 and < ShopTag.Step6 when Data.wasOfferShowSuccessful => Data.currentOfferTag + 1,
        > ShopTag.Step1 and <= ShopTag.Step6 when !Data.wasOfferShowSuccessful => Data.currentOfferTag - 1,
        var tag => tag,
    };

    private ShopData? ProductOf(ShopTag tag)
    {
        foreach (var product in config.ShopProductsConfig.Products)
        {
            if (product.Type == ShopType.FuelOffer && product.Tag == tag)
                return product;
        }
        return null;
    }
}
