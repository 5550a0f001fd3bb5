using Zorvel.Config;
using Zorvel.Services.Ads;
using Zorvel.Services.Energy;
using Zorvel.Tests.Services;

namespace Zorvel.Tests.Abilities;

public sealed class EnergyTests : IDisposable
{
    private readonly ServiceBench _bench = new ServiceBench().Start();

    public EnergyTests()
    {
        var config = _bench.Config.EnergyConfig;
        (config.Cost, config.MagicCoef, config.EnergyResourceRewardButton) = (100, 1.5f, 30);
        config.Levels = [new() { Level = 1, Cost = 7, EnergyPerSec = 0.5f }, new() { Level = 2, Cost = 5_000_000_000, EnergyPerSec = 200 }];
    }

    private ResourceSpawnService Energy => _bench.Get<ResourceSpawnService>();

    public void Dispose() => _bench.Dispose();

    /// <summary>
    /// By formula the price is 100 * 1.5^level cut to a whole number, so level 3 gives 337, and
    /// from level 42 on it stops at int.MaxValue. The speed is 0.18 + 0.02 * level. The table's
    /// prices may exceed that limit, and level 9, beyond its two rows, takes the last one.
    /// </summary>
    [Theory]
    [InlineData(false, 1, 150, 0.2f)]
    [InlineData(false, 3, 337, 0.24f)]
    [InlineData(false, 42, int.MaxValue, 1.02f)]
    [InlineData(false, 500, int.MaxValue, 10.18f)]
    [InlineData(true, 1, 7, 0.5f)]
    [InlineData(true, 9, 5_000_000_000, 200)]
    public void Price_and_speed_follow_the_table_or_the_formulas_and_the_price_never_turns_over(bool usesTable, int level, long price, float speed)
    {
        var energy = new EnergyService(StandIn.For<IConfigService>(
            ("get_EnergyLevelsEnabled", () => usesTable), ("get_EnergyConfig", () => _bench.Config.EnergyConfig)));

        Assert.Equal(price, energy.GetCurrentPrice(level));
        Assert.Equal(speed, energy.GetEnergyPerSec(level), 0.0001f);
    }

    /// <summary>
    /// Level 10,000 makes about 200 units a second, more than one per frame, yet each frame adds
    /// one. The handler sees the count before the addition, hence 0, 1, 2. Stopping also clears the
    /// progress.
    /// </summary>
    [Fact]
    public void A_frame_brings_one_unit_at_most_and_none_after_the_stop()
    {
        List<int> countsBefore = [];
        Energy.OnAddEnergy += _ => countsBefore.Add(Energy.ResourceCount);
        Energy.ResourceRefillLevel = 10_000;

        Energy.StartProduceResource();
        for (var frame = 0; frame < 3; frame++)
            _bench.World.Frame();
        Energy.StopProduceResource();
        _bench.Play(1);

        Assert.Equal([0, 1, 2], countsBefore);
        Assert.Equal((3, 0), (Energy.ResourceCount.Value, Energy.NextResourceProgress.Value));
    }

    /// <summary>
    /// The speed is multiplied by the 30 from the config: level 1 gives 0.2 * 30 = 6, raised to 10,
    /// and level 92 gives 2.02 * 30 = 60.6, cut to 60. Active premium lowers that to 44.
    /// </summary>
    [Theory]
    [InlineData(1, false, 10)]
    [InlineData(92, false, 60)]
    [InlineData(92, true, 44)]
    public void A_video_brings_half_a_minute_of_energy_and_ten_at_least(int level, bool isPremium, int reward)
    {
        Energy.ResourceRefillLevel = level;
        if (isPremium)
            _bench.Get<NoAdsPremiumService>().Activate(24);

        Assert.Equal(reward, Energy.ResourceRewardCount);
    }
}
