/*
 * Fixed texts that name the offers tickets come from; TicketsIncome adds "_boss" to its place in
 * boss mode.
 */
namespace Zorvel.Services.Analytics;

/// <summary>Where tickets come from.</summary>
public static class TicketCurrencyIncomePlaces
{
    public const string ForTicketsCurrencyOffer = "for_currency_pack_offer";
    public const string ForTicketsOffer = "for_tickets_offer";
    public const string ForNoAdsTicketsOffer = "for_no_ads_tickets_offer";
}
