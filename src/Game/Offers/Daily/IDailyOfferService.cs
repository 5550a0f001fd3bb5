using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Shop.Store;

namespace Zorvel.Offers.Daily;

/// <summary>Sells one product a day. Each purchase climbs a step of its ladder, and a long time without one leads down again.</summary>
public interface IDailyOfferService
{
    int CurrentStep { get; }

    /// <summary>What the current step gives.</summary>
    DailyOfferReward CurrentReward { get; }

    bool CanShowOffer();

    /// <summary>The product of the current step.</summary>
    ShopData? GetShopData();

    /// <summary>For a card outside the shop, which has its own way to buy.</summary>
    Task<PurchaseStatus> BuyOffer();
}
