using Zorvel.Offers.StarterPack;
using Zorvel.Offers.Tickets;

namespace Zorvel.Offers;

/// <summary>Binds what all offers share, and those that every mode has.</summary>
public sealed class OffersInstaller : IInstaller
{
    public void InstallBindings(Container container)
    {
        container.Bind<ScopeTimers>();
        container.Bind<OfferChanges>();
        container.Bind<OfferPopups>();
        container.Bind<StarterPackService>();
        container.Bind<StarterPackPopup>();
        container.Bind<NoAdsTicketsOfferService>();
        container.Bind<NoAdsTicketsOfferPanelController>();
        container.Bind<TicketsOfferService>();
        container.Bind<TicketsOfferPanelController>();
    }
}
