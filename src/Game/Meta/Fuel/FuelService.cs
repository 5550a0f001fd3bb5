using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Extensions;
using Zorvel.Progress;
using Zorvel.Services.Analytics;
using Zorvel.Services.Currencies;

namespace Zorvel.Meta.Fuel;

/// <summary>What starting a classic level costs, and how the tank fills up again.</summary>
public sealed class FuelService(
    World world, IConfigService config, IBattleProgress battleProgress, FuelCurrencyService fuel, IFuelOfferService fuelOfferService)
    : IInitializable, IDisposable
{
    private const float SecondsBetweenLooks = 0.5f;

    private CancellationTokenSource? _loop;

    /// <summary>Twice a second while the tank is filling, with <see cref="TimeBeforeNextFuel"/>.</summary>
    public event Action<TimeSpan>? OnTimerUpdated;

    /// <summary>Below zero when it is due, or when none is coming.</summary>
    public TimeSpan TimeBeforeNextFuel => NextGetTime - world.Clock.Now;

    /// <summary>Time fills the tank up to here; what is bought may exceed it.</summary>
    public long MaxAmount => config.FuelConfig.MaxFuelDefault;

    public int AmountForStart => config.FuelConfig.FuelForStart;

    public bool TimerWasSet => !string.IsNullOrEmpty(Data.LastFuelReceivedTime);

    /// <summary>No start costs anything; fuel then only pays for checkpoints.</summary>
    public bool IsFreeStart => config.FuelConfig.IsFreeStart != 0;

    /// <summary>Fuel is in the game, and starts are not free.</summary>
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

    /// <summary>Takes what a start costs, if it costs something. A player with too little is shown where to get more.</summary>
    /// <returns>Whether the level may start.</returns>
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

    /// <summary>Gives what the next start will take.</summary>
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
