/*
 * Writes the no-ads bundle's tickets into a localized sentence on the offer's card.
 */
using System.Globalization;
using Zorvel.Data;
using Zorvel.Services;

namespace Zorvel.Offers.Tickets;

/// <summary>Tells its tickets in words.</summary>
public sealed class NoAdsTicketsOfferView : BaseTicketsOfferView
{
    [Inject] private readonly NoAdsTicketsOfferService _offer = null!;
    [Inject] private readonly ILocalization _localization = null!;

    public required Label TicketsRewardText { get; init; }

    protected override BaseTicketsOffer Offer => _offer;

    /// <summary>
    /// The localized text serves as the format: {0} takes the number, and a text without it would
    /// show none.
    /// </summary>
    protected override void Show(TicketsBundle bundle) =>
        TicketsRewardText.Text = string.Format(CultureInfo.InvariantCulture, _localization.Localize(Localization.Tickets.TICKETS_REWARD_DESCRIPTION), bundle.TicketsReward);
}
