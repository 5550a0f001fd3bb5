using Zorvel.Meta.Backpack;
using Zorvel.Progress;
using Zorvel.Services.Currencies;
using Zorvel.Tests.Services;

namespace Zorvel.Tests.Meta;

public sealed class BackpackTests : IDisposable
{
    private readonly ServiceBench _bench = new();

    public void Dispose() => _bench.Dispose();

    [Theory]
    [InlineData(1, 150, 10, false, 150, 20, 50, 80)]
    [InlineData(1, 0, 30, false, 100, 30, 50, 80)]
    [InlineData(1, 100, 20, true, 100, 20, 50, 80)]
    [InlineData(2, 500, 500, false, 500, 500, 80, 0)]
    public void It_grows_for_both_prices_up_to_its_last_level_and_a_gift_fills_up_only_what_is_missing(
        int level, int gems, int gears, bool canUpgrade, int gemsAfterGift, int gearsAfterGift, int capacity, int nextCapacity)
    {
        _bench.Config.BackpackConfig.Data = [new() { Level = 1, Capacity = 50 }, new() { Level = 2, GemCost = 100, GearCost = 20, Capacity = 80 }];
        _bench.Get<IHeroProgress>().BackpackLevel = level;
        var (gemBalance, gearBalance) = (_bench.Get<HardCurrencyService>(), _bench.Get<GearsCurrencyService>());
        (gemBalance.Amount, gearBalance.Amount) = (gems, gears);
        var backpack = _bench.Container.Create<BackpackService>();

        Assert.Equal((canUpgrade, capacity, nextCapacity), (backpack.CanUpgrade(), backpack.GetCapacity(next: false), backpack.GetCapacity(next: true)));

        backpack.AddCurrencyForUpgradeIfNeed();
        Assert.Equal((gemsAfterGift, gearsAfterGift), (gemBalance.Amount, gearBalance.Amount));
    }
}
