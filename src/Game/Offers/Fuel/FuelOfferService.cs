using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Panels;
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
        if (!config.FuelEnabled || !Data.offersKitWasShown || IsOfferActive() || CooldownEnd > world.Clock.Now)
            return;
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
        Data.LastStartActiveTime = Timeouts.ConvertToBinaryString(DateTime.MinValue);
        return new(RewardsOf(purchase.Product), FuelCurrencyIncomePlaces.OfferInApp);
    }

    private static DateTime Read(string? time) => Timeouts.ConvertToDateTime(time ?? "");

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

/// <summary>
/// Fuel with gems, on sale in windows of time with a rest between them. Each window is a step dearer than the one before if the
/// player bought in that one, and a step cheaper if he did not.
/// </summary>
public interface IFuelOfferService
{
    /// <summary>What the running window sells; none between windows.</summary>
    ShopData? Product { get; }

    bool IsOfferActive();

    TimeSpan GetLeftTime();

    /// <summary>What a product of the offer holds.</summary>
    RewardData RewardsOf(ShopData product);

    /// <summary>Opens a window if the rest is over. None opens before the player has seen the kit.</summary>
    void TryActivateTimer();

    /// <summary>Shows all ways to more fuel; ends when that has closed.</summary>
    /// <param name="needPause">The game stands still behind it.</param>
    /// <param name="isForced">The player has not asked for it.</param>
    Task ShowOffersKitPanel(bool needPause, bool isForced);
}
