using Zorvel.Data;
using Zorvel.Services;

namespace Zorvel.Ui.Rewards;

/// <summary>What the currencies are called on a reward.</summary>
internal static class CurrencyNames
{
    public static string NameOf(this ILocalization localization, CurrencyType currency) => KeyOf(currency) is { } key ? localization.Localize(key) : "";

    private static string? KeyOf(CurrencyType currency) => currency switch
    {
        CurrencyType.Coins => Localization.NoAdsOffer.COINS,
        CurrencyType.HardCurrency => Localization.Reward.GEMS,
        CurrencyType.BossKey => Localization.Reward.KEYS,
        CurrencyType.Fuel => Localization.Reward.FUEL,
        CurrencyType.AdsTickets => Localization.Reward.TICKETS,
        CurrencyType.Energy => Localization.MainUI.ENERGY,
        CurrencyType.Dust => Localization.Reward.DUST,
        CurrencyType.Gears => Localization.Reward.GEARS,
        CurrencyType.Evolution => Localization.Reward.EVOLUTION,
        CurrencyType.Exp => Localization.Reward.EXPERIENCE,
        CurrencyType.GunDetails => Localization.Reward.DETAILS,
        _ => null,
    };
}
