using Zorvel.Data;
using Zorvel.Progress;

namespace Zorvel.Services.Currencies;

/// <summary>The balance of one currency. What flies to its counter first is stored without a word, and told when it lands.</summary>
public abstract class BaseCurrencyService(ICurrencyProgress progressStorage, EventLog events)
{
    /// <summary>The counters are to show the balance anew.</summary>
    public event Action? OnAmountUpdated;

    /// <summary>Raised with the amount that was spent.</summary>
    public event Action<long>? OnAfterSpend;

    /// <summary>Raised with the amount that was added.</summary>
    public event Action<long>? OnAfterAdd;

    public abstract CurrencyType CurrencyType { get; }

    public virtual GameMode GameMode => GameMode.Classic;

    public long Amount
    {
        get => progressStorage.GetAmount(CurrencyType, GameMode);
        set
        {
            Store(value);
            DelayedVisualUpdateInvoke();
        }
    }

    public void Add(long amount)
    {
        Amount += amount;
        OnAfterAdd?.Invoke(amount);
    }

    /// <summary>Without enough currency nothing happens.</summary>
    public void Spend(long amount)
    {
        if (!HasEnoughCurrency(amount))
            return;
        Amount -= amount;
        OnAfterSpend?.Invoke(amount);
    }

    public bool HasEnoughCurrency(long amount) => Amount >= amount;

    /// <summary>The counters learn of it from <see cref="DelayedVisualUpdateInvoke"/>.</summary>
    public void AddWithoutVisual(long amount) => Store(Amount + amount);

    public void DelayedVisualUpdateInvoke() => OnAmountUpdated?.Invoke();

    public void Reset() => Amount = 0;

    private void Store(long amount)
    {
        progressStorage.SetAmount(CurrencyType, amount, GameMode);
        events.Add(CurrencyType.ToString(), "amount", amount);
    }
}
