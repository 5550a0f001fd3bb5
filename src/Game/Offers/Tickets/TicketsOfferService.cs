using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Progress;
using Zorvel.Services.Ads;
using Zorvel.Services.Analytics;
using Zorvel.Shop.Store;
using Zorvel.Ui.Flights;

namespace Zorvel.Offers.Tickets;

/// <summary>Follows the bought no-ads tickets offer, for ever. It climbs a step with each purchase, and comes down when it is refused.</summary>
public sealed class TicketsOfferService(
    World world, ScopeTimers timers, IConfigService config, IShopProgress shopProgress, AdsTicketsService tickets, TicketFlight flight)
    : BaseTicketsOffer(world, timers, config, shopProgress, tickets)
{
    public override TicketsOfferData CurrentData => Progress.TicketsOfferData;

    public override TicketsOfferParam OfferParam => Config.TicketsParam;

    protected override ShopType Type => ShopType.TicketsOffer;

    protected override ShopTag TopStep => ShopTag.Step6;

    protected override IEnumerable<TicketsBundle> Bundles => Config.TicketsConfig.Rewards;

    protected override bool MayOpen => HasTakenOver && Now >= CurrentData.timeToRefresh;

    private bool HasTakenOver => Progress.NoAdsTicketsOfferData.isBought;

    /// <summary>Ends the wait for the next window, for a player who has run out of tickets.</summary>
    public void OpenEarly()
    {
        if (IsAvailable || !HasTakenOver)
            return;
        CurrentData.timeToRefresh = CurrentData.nextAvailablePopUpTime = Now.AddSeconds(-1);
        KeepTime();
    }

    protected override void PrepareWindow()
    {
        CurrentData.isActivatedOnce = true;
        if (CurrentData.isPreviousBought)
            MoveStep(+1);
        CurrentData.isPreviousBought = false;
        if (TakeRefusals())
            MoveStep(-1);
    }

    protected override Goods Sold(RewardData rewards, Purchase purchase)
    {
        CurrentData.isPreviousBought = true;
        CurrentData.AllowPopups(Now);
        return new(rewards, TicketCurrencyIncomePlaces.ForTicketsOffer) { Claimed = () => flight.Fly(purchase.Page, isHeard: false) };
    }
}
