using Zorvel.Framework.Panels;
using Zorvel.Services;
using Zorvel.Services.Ads;
using Zorvel.Services.Currencies;

namespace Zorvel.Offers.Tickets;

/// <summary>Also comes once in the first level, to a player who has got far in it.</summary>
public sealed class NoAdsTicketsOfferPanelController(
    NoAdsTicketsOfferService offer, AdsHandler adsHandler, AdsTicketsCurrencyService tickets, GeneralProgressService progress, MutedPopups muted,
    OfferPopups popups, IGlobalRuntimeService runtime) : BaseTicketsPanelController(adsHandler, tickets, progress, muted, popups)
{
    private const int FarStage = 2;

    public override PopupStep Step => PopupStep.NoAdsTickets;

    public override BaseTicketsOffer Offer => offer;

    public override Task Open(bool byPlayer) =>
        Popups.Show<NoAdsTicketsOfferPanel>(PanelName.NoAdsTicketsOfferPanel, byPlayer, _ => runtime.NoAdsTicketsOfferWasShown = true);

    protected override bool TakeTurnBeforeLevel()
    {
        if (Progress.LevelShowNumber != 1 || Progress.MaxReachedLogicalStage < FarStage || offer.CurrentData.isPopUpShownAfterSecondStage)
            return base.TakeTurnBeforeLevel();
        return offer.CurrentData.isPopUpShownAfterSecondStage = true;
    }
}
