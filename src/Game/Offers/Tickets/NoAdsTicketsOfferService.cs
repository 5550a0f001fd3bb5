using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Progress;
using Zorvel.Services.Ads;
using Zorvel.Services.Analytics;
using Zorvel.Shop.Store;
using Zorvel.Ui.Flights;

namespace Zorvel.Offers.Tickets;

/// <summary>Sells, once, tickets and the end of the ads between levels. A player who keeps refusing is offered the next step.</summary>
public sealed class NoAdsTicketsOfferService(
    World world, ScopeTimers timers, IConfigService config, IShopProgress shopProgress, AdsTicketsService tickets, TicketFlight flight)
    : BaseTicketsOffer(world, timers, config, shopProgress, tickets)
{
    public override NoAdsTicketsOfferData CurrentData => Progress.NoAdsTicketsOfferData;

    public override TicketsOfferParam OfferParam => Config.NoAdsParam;

    protected override ShopType Type => ShopType.NoAdsTicketsOffer;

    protected override ShopTag TopStep => ShopTag.Step3;

    protected override IEnumerable<TicketsBundle> Bundles => Config.NoAdsConfig.Rewards;

    protected override bool MayOpen => !CurrentData.isBought;

    protected override void PrepareWindow()
    {
        if (TakeRefusals())
            MoveStep(+1);
        CurrentData.AllowPopups(Now);
    }

    /// <summary>The tickets offer takes over when this window would have ended.</summary>
    protected override Goods Sold(RewardData rewards, Purchase purchase)
    {
        var successor = Progress.TicketsOfferData;
        if (!CurrentData.isBought)
            successor.timeToRefresh = successor.nextAvailablePopUpTime = CurrentData.timeToRefresh;
        CurrentData.isBought = true;
        return new(rewards, TicketCurrencyIncomePlaces.ForNoAdsTicketsOffer) { Claimed = () => flight.Fly(purchase.Page) };
    }
}
