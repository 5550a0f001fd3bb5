using Zorvel.Data;
using Zorvel.Progress;
using Zorvel.Services.Analytics;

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
        Amount = With(amount);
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
    public void AddWithoutVisual(long amount) => Store(With(amount));

    public void DelayedVisualUpdateInvoke() => OnAmountUpdated?.Invoke();

    public void Reset() => Amount = 0;

    /// <summary>An amount that no number can hold ends at the highest.</summary>
    private long With(long more) => long.CreateSaturating((Int128)Amount + more);

    private void Store(long amount)
    {
        progressStorage.SetAmount(CurrencyType, amount, GameMode);
        events.Add(CurrencyType.ToString(), "amount", amount);
    }
}

/// <summary>What weapons evolve with.</summary>
public sealed class EvoCurrencyService(ICurrencyProgress progress, World world) : BaseCurrencyService(progress, world.Events)
{
    public override CurrencyType CurrencyType => CurrencyType.Evolution;
}

/// <summary>What equipment slots are raised with.</summary>
public sealed class DustCurrencyService(ICurrencyProgress progress, World world) : BaseCurrencyService(progress, world.Events)
{
    public override CurrencyType CurrencyType => CurrencyType.Dust;
}

/// <summary>What weapon levels cost beside details.</summary>
public sealed class GearsCurrencyService(ICurrencyProgress progress, World world) : BaseCurrencyService(progress, world.Events)
{
    public override CurrencyType CurrencyType => CurrencyType.Gears;
}

/// <summary>A currency whose comings and goings the analytics of the running mode hears of, with the balance before them.</summary>
public abstract class ReportedCurrencyService(
    ICurrencyProgress progress, World world, ModeAnalytics analytics,
    Func<AnalyticsService, Action<long, long, string?>> income, Func<AnalyticsService, Action<long, long, string?>> outcome)
    : BaseCurrencyService(progress, world.Events)
{
    /// <param name="place">Where it comes from, as analytics names it.</param>
    public void Add(long amount, string? place)
    {
        Tell(income, amount, place);
        Add(amount);
    }

    /// <summary>Without enough of it nothing happens.</summary>
    /// <param name="place">What it is for, as analytics names it.</param>
    public void Spend(long amount, string? place)
    {
        if (!HasEnoughCurrency(amount))
            return;
        Tell(outcome, amount, place);
        Spend(amount);
    }

    private void Tell(Func<AnalyticsService, Action<long, long, string?>> report, long amount, string? place)
    {
        if (analytics.Running is { } running)
            report(running)(amount, Amount, place);
    }
}

/// <summary>What starting a level costs.</summary>
public sealed class FuelCurrencyService(ICurrencyProgress progress, World world, ModeAnalytics analytics)
    : ReportedCurrencyService(progress, world, analytics, static to => to.FuelIncome, static to => to.FuelOutcome)
{
    public override CurrencyType CurrencyType => CurrencyType.Fuel;
}

/// <summary>Tickets that pay for a reward in place of a video.</summary>
public sealed class AdsTicketsCurrencyService(ICurrencyProgress progress, World world, ModeAnalytics analytics)
    : ReportedCurrencyService(progress, world, analytics, static to => to.TicketsIncome, static to => to.TicketsOutcome)
{
    public override CurrencyType CurrencyType => CurrencyType.AdsTickets;
}
