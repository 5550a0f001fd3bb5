using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Logging;
using Zorvel.Progress;
using Zorvel.Services.Ads;
using Zorvel.Shop.Store;

namespace Zorvel.Offers.Tickets;

/// <summary>An offer of tickets. It runs in windows, one after the other, each with the product of a step of its price ladder.</summary>
public abstract class BaseTicketsOffer(
    World world, ScopeTimers timers, IConfigService config, IShopProgress shopProgress, AdsTicketsService tickets)
    : IInitializable, IPurchaseGrant
{
    private const float CheckPause = 1;

    public abstract TicketsOfferRecord CurrentData { get; }

    public abstract TicketsOfferParam OfferParam { get; }

    /// <summary>Whether a window is open.</summary>
    public bool IsAvailable => CurrentData.isActivated;

    /// <summary>What is on sale now; nothing if a damaged save has lost what it gives.</summary>
    public ShopData? Product => IsAvailable && CurrentData.Bundle != null && tickets.AdsTicketsEnabled ? CurrentData.currentTargetShopData : null;

    public DateTime Now => world.Clock.Now;

    protected abstract ShopType Type { get; }

    protected abstract ShopTag TopStep { get; }

    protected abstract IEnumerable<TicketsBundle> Bundles { get; }

    /// <summary>Whether the next window is due, if none is open.</summary>
    protected abstract bool MayOpen { get; }

    protected AdsTicketsOfferConfig Config => config.AdsTicketsOfferConfig;

    protected ShopModel Progress => shopProgress.Model;

    public void Initialize() => timers.Every(CheckPause, KeepTime);

    public TimeSpan GetLeftTime() => CurrentData.timeToRefresh - Now;

    public void Save() => shopProgress.SaveData(true);

    public bool Grants(ShopType type) => type == Type;

    public Goods Grant(Purchase purchase)
    {
        CurrentData.isActivated = false;
        return Sold(new RewardData
        {
            CurrencyRewards =
            [
                .. from reward in (BundleOf(purchase.Product) ?? CurrentData.Bundle)?.Contents() ?? []
                   where reward.Count > 0
                   select new CurrencyReward { CurrencyType = reward.Currency, Count = reward.Count },
            ],
        }, purchase);
    }

    /// <summary>Marks what follows from a purchase, which has closed the window.</summary>
    protected abstract Goods Sold(RewardData rewards, Purchase purchase);

    /// <summary>Sets the step of a window that is about to open.</summary>
    protected abstract void PrepareWindow();

    /// <summary>Whether so many popups were closed that the price should change; if so, the count starts over.</summary>
    protected bool TakeRefusals()
    {
        if (CurrentData.viewedPopUPCounter < OfferParam.PopUpShowCountToDowngrade)
            return false;
        CurrentData.viewedPopUPCounter = 0;
        return true;
    }

    protected void MoveStep(int by) =>
        CurrentData.currentPriceMultiplierTag = (ShopTag)Math.Clamp((int)CurrentData.currentPriceMultiplierTag + by, (int)ShopTag.Step1, (int)TopStep);

    protected void KeepTime()
    {
        if (IsAvailable && Now >= CurrentData.timeToRefresh)
        {
            CurrentData.isActivated = false;
            Save();
        }
        if (!IsAvailable && MayOpen && tickets.AdsTicketsEnabled)
            Activate();
    }

    private void Activate()
    {
        CurrentData.FirstInit(Now);
        PrepareWindow();
        ResolveProductAndContainer();
        CurrentData.timeToRefresh = Now.AddHours(OfferParam.OfferValidityPeriod);
        CurrentData.isActivated = true;
        Save();
    }

    /// <summary>A step that the tables cannot fill goes on selling what the one before sold.</summary>
    private void ResolveProductAndContainer()
    {
        var products = config.ShopProductsConfig.GetData(Type);
        if (products.FindLast(product => product.Tag == CurrentData.currentPriceMultiplierTag) is { } found && BundleOf(found) is { } bundle)
            (CurrentData.currentTargetShopData, CurrentData.Bundle) = (found, bundle);
    }

    private TicketsBundle? BundleOf(ShopData product)
    {
        var bundle = Bundles.FirstOrDefault(bundle => bundle.LinkedProduct == product.ProductId);
        if (bundle == null)
            Log.Shop.Error($"No offer container for product: {product.ProductId}");
        return bundle;
    }
}
