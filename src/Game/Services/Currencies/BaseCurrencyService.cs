using Zorvel.Modes;
using Zorvel.Progress;

namespace Zorvel.Services.Currencies;

/// <summary>The player's purse for one currency.</summary>
public abstract class BaseCurrencyService(ICurrencyProgress progress, CurrencyType currencyType, GameMode gameMode = GameMode.Classic)
{
    public event Action? OnAmountUpdated;

    public long Amount
    {
        get => progress.GetAmount(currencyType, gameMode);
        set
        {
            progress.SetAmount(currencyType, value, gameMode);
            OnAmountUpdated?.Invoke();
        }
    }

    public bool HasEnoughCurrency(long amount) => Amount >= amount;
}
