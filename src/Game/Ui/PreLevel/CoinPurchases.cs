using Zorvel.Gameplay.Towers;
using Zorvel.Services.Analytics;
using Zorvel.Services.Currencies;

namespace Zorvel.Ui.PreLevel;

/// <summary>The one way in which the buttons of a home screen take the player's coins.</summary>
public sealed class CoinPurchases(GeneralCoinsService coins, AnalyticsService analytics)
{
    /// <summary>With what was paid for, one of <see cref="SoftCurrencyOutcomePlaces"/>, before it is delivered.</summary>
    public event Action<string>? OnPaid;

    public event Action? OnCoinsUpdated
    {
        add => coins.OnAmountUpdated += value;
        remove => coins.OnAmountUpdated -= value;
    }

    public bool CanPay(long price) => coins.HasEnoughCurrency(price);

    /// <summary>Takes the price if the player has it; the caller then delivers.</summary>
    /// <param name="block">The block that will sell for more. It is saved with what it gets.</param>
    public bool TryPay(long price, string place, Block? block = null)
    {
        if (!CanPay(price))
            return false;
        analytics.SoftOutcome(price, coins.Amount, place);
        coins.Spend(price);
        if (block != null)
            block.BlockData.cost += int.CreateSaturating(price);
        OnPaid?.Invoke(place);
        return true;
    }
}
