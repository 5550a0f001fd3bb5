/*
 * Fixed texts that name fuel sources; FuelIncome adds "_boss" to its place in boss mode.
 */
namespace Zorvel.Services.Analytics;

/// <summary>Where fuel comes from.</summary>
public static class FuelCurrencyIncomePlaces
{
    public const string RegenerationTime = "regeneration_time";
    public const string OfferInApp = "offer_in_app";
    public const string Debug = "debug";
}
