using Zorvel.Meta.Fuel;
using Zorvel.Progress.Local;
using Zorvel.Services.Currencies;
using Zorvel.Tests.Services;

namespace Zorvel.Tests.Meta;

public sealed class FuelTests : IDisposable
{
    private readonly ServiceBench _bench = new();

    private FuelCurrencyService Fuel => _bench.Get<FuelCurrencyService>();

    public void Dispose() => _bench.Dispose();

    [Theory]
    [InlineData(59, 2, 1)]
    [InlineData(150, 4, 30)]
    [InlineData(-30, 2, 60)]
    [InlineData(6000, 10, null)]
    public void Time_away_fills_the_tank_up_to_its_cap_and_no_minute_is_lost(int minutesAway, long fuel, int? minutesToNext)
    {
        var service = BeginMode();
        Fuel.Spend(8);

        service.Dispose();
        _bench.World.Clock.Shift(TimeSpan.FromMinutes(minutesAway));
        _bench.Container.Create<StoredMoments>().Watch();
        service = BeginMode();

        Assert.Equal((fuel, minutesToNext), (Fuel.Amount, service.TimerWasSet ? (int)service.TimeBeforeNextFuel.TotalMinutes : (int?)null));
    }

    [Fact]
    public void The_timer_begins_when_the_tank_falls_below_its_cap_and_later_starts_do_not_set_it_back()
    {
        var service = BeginMode();
        Fuel.Add(3);
        service.ResolveFuelForStart();
        Pass(hours: 5);
        Assert.Equal((11, false), (Fuel.Amount, service.TimerWasSet));

        service.ResolveFuelForStart();
        Pass(hours: 0.9);
        service.ResolveFuelForStart();
        Assert.Equal(7, Fuel.Amount);
        Pass(hours: 0.1);
        Assert.Equal(8, Fuel.Amount);
    }

    [Fact]
    public void An_empty_tank_that_was_saved_without_its_timer_still_fills()
    {
        Fuel.Amount = 0;
        BeginMode();
        Pass(hours: 1);
        Assert.Equal(1, Fuel.Amount);
    }

    [Theory]
    [InlineData(1, 0, 2, true, 0)]
    [InlineData(1, 0, 1, false, 1)]
    [InlineData(1, 1, 1, true, 1)]
    [InlineData(0, 0, 1, true, 1)]
    public void A_start_takes_its_price_or_nothing(int isEnabled, int isFree, int held, bool starts, long left)
    {
        var service = BeginMode(isEnabled, isFree);
        Fuel.Amount = held;
        Assert.Equal((starts, left), (service.ResolveFuelForStart(), Fuel.Amount));
    }

    private FuelService BeginMode(int isEnabled = 1, int isFree = 0)
    {
        _bench.Kit.GameConfig["game_config"] = $$"""{"FuelEnabled":{{isEnabled}}}""";
        var config = _bench.Config.FuelConfig;
        (config.FuelForStart, config.MaxFuelDefault, config.StartFuelAmount, config.TimeToRegenerate, config.IsFreeStart) = (2, 10, 10, 1, isFree);
        _bench.Container.Create<StartingPurse>().Fill();
        var service = _bench.Container.Create<FuelService>(StandIn.For<IFuelOfferService>());
        service.Initialize();
        return service;
    }

    private void Pass(double hours)
    {
        _bench.World.Clock.Shift(TimeSpan.FromHours(hours));
        _bench.Play(0.6f);
    }
}
