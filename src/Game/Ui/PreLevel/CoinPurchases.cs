using Zorvel.Gameplay.Towers;
using Zorvel.Services.Analytics;
using Zorvel.Services.Currencies;

namespace Zorvel.Ui.PreLevel;

/// <summary>The one way in which the buttons of a home screen take the player's coins.</summary>
public sealed class CoinPurchases(GeneralCoinsService coins, AnalyticsService analytics, IBlocksInteractionSystem blocks)
{
    /// <summary>With what was paid for, one of <see cref="SoftCurrencyOutcomePlaces"/>, before it is delivered.</summary>
    public event Action<string>? OnPaid;

    /// <summary>Takes the price if the player has it; the caller then delivers.</summary>
    /// <param name="block">The block that will sell for more.</param>
    public bool TryPay(long price, string place, Block? block = null)
    {
        if (!coins.HasEnoughCurrency(price))
            return false;
        analytics.SoftOutcome(price, coins.Amount, place);
        coins.Spend(price);
        if (block != null)
            blocks.AddBlockCost(block, int.CreateSaturating(price));
        OnPaid?.Invoke(place);
        return true;
    }
}
