/*
 * Routes one collected letter item to the service that keeps its kind, and finds the matching
 * icon. Claim and GetIcon both try the conversions AsCurrency, AsDesign and AsWeapon in turn, and
 * the first one that does not give null decides. A type that no branch matches is logged as an
 * error; Claim then gives nothing.
 */
using Zorvel.Framework.Extensions;
using Zorvel.Framework.Logging;
using Zorvel.Gameplay.Equipment;
using Zorvel.Gameplay.Weapons;
using Zorvel.Progress.Server;
using Zorvel.Services.Ads;
using Zorvel.Services.Analytics;
using Zorvel.Services.Currencies;
using Zorvel.Services.Icons;

namespace Zorvel.Gameplay.Rewards;

/// <summary>Gives and shows what letters bring.</summary>
public sealed class CollectablesResolverService(
    CurrencyRewardResolver currencies,
    AdsTicketsCurrencyService tickets,
    StuffDesignsService designs,
    WeaponDetailsCurrencyService weaponDetails,
    IIconService icons,
    NoAdsPremiumService noAdsPremium)
{
    public void Claim(CollectablesData collectablesData)
    {
        var (type, count) = (collectablesData.Type, collectablesData.Count.ConvertLongToInt());
        // NoAds ignores the count and takes its hours from the shop configuration. AdsTickets is
        // tested ahead of AsCurrency, so it goes straight to the ticket service without a place
        // name. The currency branch passes no place type, so CurrencyRewardResolver books
        // experience under PlaceType.StarterPack.
        if (type == CollectableType.NoAds)
            noAdsPremium.Activate(noAdsPremium.GetDurationFromShopConfigInHours());
        else if (type == CollectableType.AdsTickets)
            tickets.Add(count);
        else if (type.AsCurrency() is { } currencyType)
            currencies.ResolveCurrencyReward(new() { CurrencyType = currencyType, Count = count }, null, HardCurrencyIncomePlaces.MailReward);
        else if (type.AsDesign() is { } stuffType)
            designs.Add(stuffType, count);
        else if (type.AsWeapon() is { } weaponType)
            weaponDetails.Add(weaponType, count);
        else
            Log.CloudLetter.Error($"Unknown collectable type: {type}");
    }

    /// <summary>None for a type that the game does not know.</summary>
    public Sprite? GetIcon(CollectableType type)
    {
        if (type.AsCurrency() is { } currencyType)
            return icons.GetCurrencyIconForReward(currencyType);
        if (type.AsDesign() is { } stuffType)
            return icons.GetDesignSmallIcon(stuffType);
        if (type.AsWeapon() is { } weaponType)
            return icons.GetWeaponDetailIcon(weaponType);
        if (type == CollectableType.NoAds)
            return icons.GetNoAdsIcon();
        Log.CloudLetter.Error($"Unknown collectable icon type: {type}");
        return null;
    }
}
