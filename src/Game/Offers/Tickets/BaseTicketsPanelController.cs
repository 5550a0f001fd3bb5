using Zorvel.Data;
using Zorvel.Framework.Panels;
using Zorvel.Services;
using Zorvel.Services.Ads;
using Zorvel.Services.Currencies;
using Zorvel.Ui.PreLevel;

namespace Zorvel.Offers.Tickets;

/// <summary>
/// Brings the popup of an offer of tickets to a player who has none: after some videos in a row, and when he has spent his last. Each
/// popup that he refuses is followed by a pause.
/// </summary>
public abstract class BaseTicketsPanelController(
    AdsHandler adsHandler, AdsTicketsCurrencyService tickets, MutedPopups muted, OfferPopups popups) : IInitializable, IDisposable
{
    public abstract PopupStep Step { get; }

    public abstract BaseTicketsOffer Offer { get; }

    /// <summary>Whether the player is without tickets, and no pause since the last popup holds this one back.</summary>
    public bool IsPopupAvailable => Offer.Product != null && tickets.Amount <= 0 && Offer.Now > Data.nextAvailablePopUpTime;

    protected OfferPopups Popups => popups;

    private TicketsOfferRecord Data => Offer.CurrentData;

    public void Initialize()
    {
        adsHandler.OnAdsReceived += TryTriggerByAds;
        tickets.OnAfterSpend += OnTicketSpent;
    }

    public void Dispose()
    {
        adsHandler.OnAdsReceived -= TryTriggerByAds;
        tickets.OnAfterSpend -= OnTicketSpent;
    }

    /// <summary>Ends when the popup is gone.</summary>
    public abstract Task Open(bool byPlayer);

    /// <summary>A popup that came by itself is closed; it counts unless a purchase has ended the window.</summary>
    public void PopupShown()
    {
        if (!Offer.IsAvailable)
            return;
        var cooldowns = Offer.OfferParam.PopUpCooldowns;
        Data.viewedPopUPCounter++;
        Data.nextAvailablePopUpTime = Offer.Now.AddMinutes(cooldowns.Take(Data.popUpCooldownIndex + 1).LastOrDefault());
        Data.popUpCooldownIndex = Math.Max(0, Math.Min(Data.popUpCooldownIndex + 1, cooldowns.Length - 1));
        Offer.Save();
    }

    protected virtual void TryTriggerByLastTicketSpend()
    {
        if (IsPopupAvailable)
            RequestPopup();
    }

    protected void RequestPopup()
    {
        if (Offer.Product != null && !muted.Contains(Step) && !popups.WouldDisturb)
            Open(byPlayer: false).Forget();
    }

    private void OnTicketSpent(long spent)
    {
        if (tickets.Amount == 0)
            TryTriggerByLastTicketSpend();
    }

    /// <summary>The first video of a count never brings the popup. One that a ticket stands for is reported while the ticket is still held.</summary>
    private void TryTriggerByAds(bool isRewarded)
    {
        if (!isRewarded || !IsPopupAvailable)
            return;
        var isFirst = Data.viewedAdsCounter == 0;
        if (isFirst || Offer.Now - Data.firstViewedAdsTime > TimeSpan.FromMinutes(Offer.OfferParam.PeriodForViewedAds))
            (Data.viewedAdsCounter, Data.firstViewedAdsTime) = (0, Offer.Now);
        var isDue = ++Data.viewedAdsCounter >= Offer.OfferParam.ViewedAdsToShowPopup && !isFirst;
        if (isDue)
            Data.viewedAdsCounter = 0;
        Offer.Save();
        if (isDue)
            RequestPopup();
    }
}

/// <summary>Brings the no-ads tickets offer, and remembers that the player has met it.</summary>
public sealed class NoAdsTicketsOfferPanelController(
    NoAdsTicketsOfferService offer, AdsHandler adsHandler, AdsTicketsCurrencyService tickets, MutedPopups muted, OfferPopups popups,
    IGlobalRuntimeService runtime) : BaseTicketsPanelController(adsHandler, tickets, muted, popups)
{
    public override PopupStep Step => PopupStep.NoAdsTickets;

    public override BaseTicketsOffer Offer => offer;

    public override Task Open(bool byPlayer) =>
        Popups.Show<NoAdsTicketsOfferPanel>(PanelName.NoAdsTicketsOfferPanel, byPlayer, _ => runtime.NoAdsTicketsOfferWasShown = true);
}

/// <summary>Does not let a player who has spent his last ticket wait for the next window.</summary>
public sealed class TicketsOfferPanelController(
    TicketsOfferService offer, AdsHandler adsHandler, AdsTicketsCurrencyService tickets, MutedPopups muted, OfferPopups popups)
    : BaseTicketsPanelController(adsHandler, tickets, muted, popups)
{
    public override PopupStep Step => PopupStep.Tickets;

    public override BaseTicketsOffer Offer => offer;

    public override Task Open(bool byPlayer) => Popups.Show<TicketsOfferPanel>(PanelName.TicketsOfferPanel, byPlayer);

    protected override void TryTriggerByLastTicketSpend()
    {
        if (offer.IsAvailable)
        {
            base.TryTriggerByLastTicketSpend();
            return;
        }
        offer.OpenEarly();
        RequestPopup();
    }
}
