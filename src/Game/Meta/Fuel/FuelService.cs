using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Extensions;
using Zorvel.Offers.Fuel;
using Zorvel.Progress;
using Zorvel.Services.Analytics;
using Zorvel.Services.Currencies;
using Zorvel.Ui.Widgets;

namespace Zorvel.Meta.Fuel;

/// <inheritdoc cref="IFuelService"/>
public sealed class FuelService(
    World world, IConfigService config, IBattleProgress battleProgress, FuelCurrencyService fuel, IFuelOfferService fuelOfferService)
    : IFuelService, IInitializable, IDisposable
{
    private const float SecondsBetweenLooks = 0.5f;

    private CancellationTokenSource? _loop;

    public event Action<TimeSpan>? OnTimerUpdated;

    public TimeSpan TimeBeforeNextFuel => NextGetTime - world.Clock.Now;

    public long MaxAmount => config.FuelConfig.MaxFuelDefault;

    public int AmountForStart => config.FuelConfig.FuelForStart;

    public bool TimerWasSet => !string.IsNullOrEmpty(Data.LastFuelReceivedTime);

    public bool IsFreeStart => config.FuelConfig.IsFreeStart != 0;

    public bool ChargesStarts => config.FuelEnabled && !IsFreeStart;

    private FuelData Data => battleProgress.Model.FuelData;

    private bool IsFull => fuel.Amount >= MaxAmount;

    private TimeSpan Period => TimeSpan.FromMilliseconds(Math.Round(config.FuelConfig.TimeToRegenerate * (double)TimeSpan.MillisecondsPerHour));

    private DateTime NextGetTime => TimerWasSet ? Timeouts.ConvertToDateTime(Data.LastFuelReceivedTime!) + Period : DateTime.MinValue;

    public void Initialize()
    {
        if (!config.FuelEnabled)
            return;
        fuel.OnAmountUpdated += FollowBalance;
        FollowBalance();
        _loop = new CancellationTokenSource();
        Regenerate(_loop.Token).Forget();
    }

    public void Dispose()
    {
        fuel.OnAmountUpdated -= FollowBalance;
        _loop.CancelAndDisposeSafe();
    }

    public bool ResolveFuelForStart()
    {
        if (!ChargesStarts)
            return true;
        if (!fuel.HasEnoughCurrency(AmountForStart))
        {
            fuelOfferService.ShowOffersKitPanel(needPause: false, isForced: true).Forget();
            return false;
        }
        fuel.Spend(AmountForStart, FuelCurrencyOutcomePlaces.LevelStart);
        return true;
    }

    public void CompensateFreeStart()
    {
        if (ChargesStarts)
            fuel.Add(AmountForStart);
    }

    private async Task Regenerate(CancellationToken token)
    {
        while (true)
        {
            AddPassedTime();
            if (TimerWasSet)
                OnTimerUpdated?.Invoke(TimeBeforeNextFuel);
            await world.Waits.Seconds(SecondsBetweenLooks, token);
        }
    }

    /// <summary>Each unit counts from when it was due, so that no time is lost between two looks.</summary>
    private void AddPassedTime()
    {
        while (TimerWasSet && !IsFull && NextGetTime <= world.Clock.Now)
        {
            CountFrom(NextGetTime);
            fuel.Add(1, FuelCurrencyIncomePlaces.RegenerationTime);
        }
    }

    /// <summary>The timer runs exactly while the tank is not full.</summary>
    private void FollowBalance()
    {
        if (IsFull == TimerWasSet)
            CountFrom(IsFull ? null : world.Clock.Now);
    }

    private void CountFrom(DateTime? time)
    {
        Data.LastFuelReceivedTime = time is { } stamp ? Timeouts.ConvertToBinaryString(stamp) : null;
        battleProgress.SaveData(true);
    }
}
