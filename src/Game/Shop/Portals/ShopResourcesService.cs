using Zorvel.Data;
using Zorvel.Services.Analytics;
using Zorvel.Services.Currencies;

namespace Zorvel.Shop.Portals;

/// <summary>Checks and takes the price of a portal.</summary>
public sealed class ShopResourcesService(GeneralCoinsService coins, HardCurrencyService gems, EvoCurrencyService evolution, AnalyticsService analytics)
{
    public bool ValidatePrice(CurrencyType currency, int price) => currency == CurrencyType.Free || WalletOf(currency)?.HasEnoughCurrency(price) == true;

    public void ProcessLootBoxPurchase(LootBoxShopData data)
    {
        var (currency, price) = data.PriceData;
        if (currency == CurrencyType.HardCurrency)
            analytics.HardOutcome(price, gems.Amount, HardCurrencyOutcomePlaces.PortalRoll);
        WalletOf(currency)?.Spend(price);
    }

    private BaseCurrencyService? WalletOf(CurrencyType currency) => currency switch
    {
        CurrencyType.Coins => coins,
        CurrencyType.HardCurrency => gems,
        CurrencyType.Evolution => evolution,
        _ => null,
    };
}
