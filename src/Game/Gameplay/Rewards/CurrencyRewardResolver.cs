/*
 * Adds one currency reward to the service that holds its currency. Coins and hard currency are
 * also reported to analytics here, while fuel and ad tickets hand the place on to their own
 * services. GlobalRewardsService calls this for each currency of a bundle, and
 * CollectablesResolverService for a single letter item.
 */
using Zorvel.Data;
using Zorvel.Framework.Logging;
using Zorvel.Services.Analytics;
using Zorvel.Services.Currencies;

namespace Zorvel.Gameplay.Rewards;

/// <summary>Gives currencies and tells analytics where they come from.</summary>
public sealed class CurrencyRewardResolver(
    GeneralCoinsService coins,
    HardCurrencyService gems,
    BossKeysCurrencyService bossKeys,
    EvoCurrencyService evolution,
    DustCurrencyService dust,
    GearsCurrencyService gears,
    FuelCurrencyService fuel,
    AdsTicketsCurrencyService tickets,
    AnalyticsService analytics,
    IExperience experience)
{
    public void ResolveCurrencyReward(CurrencyReward currencyReward, PlaceType? expPlaceType, string? place)
    {
        var count = currencyReward.Count;
        switch (currencyReward.CurrencyType)
        {
            case CurrencyType.Coins:
                // Reported before the add, so Amount is still the old balance: with 100 coins and
                // a reward of 50, analytics gets 50 and 100.
                analytics.SoftIncome(count, coins.Amount, Named(place) ?? SoftCurrencyIncomePlaces.SomeReward);
                coins.Add(count);
                break;
            case CurrencyType.HardCurrency:
                analytics.HardIncome(count, gems.Amount, Named(place) ?? HardCurrencyIncomePlaces.AfterLevelReward);
                gems.Add(count);
                break;
            case CurrencyType.Free: Log.Rewards.Error("Not Implemented Free reward"); break;
            case CurrencyType.BossKey: bossKeys.Add(count); break;
            case CurrencyType.Evolution: evolution.Add(count); break;
            case CurrencyType.Dust: dust.Add(count); break;
            case CurrencyType.Gears: gears.Add(count); break;
            case CurrencyType.Fuel: fuel.Add(count, place); break;
            case CurrencyType.AdsTickets: tickets.Add(count, place); break;
            // AddExp reads 0 as what the place gives by itself, so a count of 0 or less is dropped
            // here instead of paying that.
            case CurrencyType.Exp when count > 0: experience.AddExp(expPlaceType ?? PlaceType.StarterPack, count); break;
        }
    }

    /// <summary>
    /// Turns an empty name into null, so that ?? in the coin and gem cases falls back to the
    /// default place.
    /// </summary>
    private static string? Named(string? place) => string.IsNullOrEmpty(place) ? null : place;
}

/// <summary>The experience of the player's profile.</summary>
public interface IExperience
{
    /// <summary>Returns what was added.</summary>
    /// <param name="count">0 for what the place gives by itself.</param>
    int AddExp(PlaceType placeType, int count = 0);
}
