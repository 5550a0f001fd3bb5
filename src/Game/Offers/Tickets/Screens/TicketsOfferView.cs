using Zorvel.Data;

namespace Zorvel.Offers.Tickets;

/// <summary>Shows its tickets and what comes with them on tiles.</summary>
public sealed class TicketsOfferView : BaseTicketsOfferView
{
    [Inject] private readonly TicketsOfferService _offer = null!;

    public required CurrencyTiles Tiles { get; init; }

    protected override BaseTicketsOffer Offer => _offer;

    protected override void Show(TicketsBundle bundle) => Tiles.Show(bundle.Contents());
}
