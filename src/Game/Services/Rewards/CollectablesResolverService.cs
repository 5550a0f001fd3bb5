/*
 * Pays a collectable into the service that keeps its kind, and finds the picture that stands for
 * it. Claim names the currencies and the no-ads premium case by case and tries to convert the rest
 * to a design, then to a weapon; GetIcon relies on the same conversions, plus one for currencies.
 * A type that fits nowhere is logged as an error without an exception, so Claim adds nothing and
 * GetIcon returns null. A new kind has to be covered in both methods.
 */
using Zorvel.Framework.Extensions;
using Zorvel.Framework.Logging;
using Zorvel.Gameplay.Weapons;
using Zorvel.Offers.NoAds;
using Zorvel.Progress.Server;
using Zorvel.Services.Analytics;
using Zorvel.Services.Currencies;
using Zorvel.Services.Icons;
using Zorvel.Shop.Equipment;

namespace Zorvel.Services.Rewards;

public sealed class CollectablesResolverService(
    HardCurrencyService gems,
    BossKeysCurrencyService bossKeys,
    EvoCurrencyService evolution,
    DustCurrencyService dust,
    GearsCurrencyService gears,
    FuelCurrencyService fuel,
    AdsTicketsCurrencyService tickets,
    StuffDesignsService designs,
    WeaponDetailsCurrencyService weaponDetails,
    AnalyticsService analytics,
    IIconService icons,
    INoAdsPremiumService noAdsPremium) : ICollectablesResolverService
{
    public void Claim(CollectablesData collectablesData)
    {
        var (type, count) = (collectablesData.Type, collectablesData.Count);
        switch (type)
        {
            case CollectableType.HardCurrency:
                // Must come before the gems are added, so that the amount reported is the one
                // before the income: 20 gems claimed on top of 100 are reported as 20 and 100.
                analytics.HardIncome(count, gems.Amount, HardCurrencyIncomePlaces.MailReward);
                gems.Add(count);
                break;
            case CollectableType.BossKeys: bossKeys.Add(count); break;
            case CollectableType.EvolutionCurrency: evolution.Add(count); break;
            case CollectableType.Dust: dust.Add(count); break;
            case CollectableType.Gears: gears.Add(count); break;
            case CollectableType.FuelCurrency: fuel.Add(count, FuelCurrencyIncomePlaces.MailReward); break;
            case CollectableType.AdsTickets: tickets.Add(count); break;
            // The count plays no part here: the duration comes from the shop configuration, so a
            // count of 3 activates the same hours as a count of 1.
            case CollectableType.NoAds: noAdsPremium.Activate(noAdsPremium.GetDurationFromShopConfigInHours()); break;
            default:
                // Designs and weapon details are added as int, hence the conversion of the count,
                // which the currencies above take as it is.
                if (type.AsDesign() is { } stuffType)
                    designs.Add(stuffType, count.ConvertLongToInt());
                else if (type.AsWeapon() is { } weaponType)
                    weaponDetails.Add(weaponType, count.ConvertLongToInt());
                else
                    Log.CloudLetter.Error($"Unknown collectable type: {type}");
                break;
        }
    }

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
