/*
 * Sorts the offer services by lifetime: BindApplication binds the starter pack's config and what
 * outlives the modes, InstallBindings what is made for a mode.
 */
using Zorvel.Data;
using Zorvel.Offers.StarterPack;
using Zorvel.Offers.Tickets;
using Zorvel.Ui.Flights;
using Zorvel.Ui.PreLevel;

namespace Zorvel.Offers;

/// <summary>Binds what all offers share, and those that every mode has.</summary>
public sealed class OffersInstaller : IInstaller
{
    /// <summary>What outlives the modes.</summary>
    public static void BindApplication(Container container, StarterPackConfig starterPack)
    {
        // Bound as a ready instance, which the starter pack's popup and card get injected to fill
        // their tiles.
        container.BindInstance(starterPack);
        container.Bind<MutedPopups>();
        container.Bind<TicketFlight>();
    }

    public void InstallBindings(Container container)
    {
        // ScopeTimers and OfferChanges end their waits in Dispose, so bound for longer they would
        // keep working into the next mode.
        container.Bind<ScopeTimers>();
        container.Bind<OfferChanges>();
        container.Bind<OfferPopups>();
        container.Bind<StarterPackService>();
        container.Bind<NoAdsTicketsOfferService>();
        container.Bind<NoAdsTicketsOfferPanelController>();
        container.Bind<TicketsOfferService>();
        container.Bind<TicketsOfferPanelController>();
    }
}
