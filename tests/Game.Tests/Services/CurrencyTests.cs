using System.Numerics;
using Zorvel.Data;
using Zorvel.Progress;
using Zorvel.Services.Currencies;

namespace Zorvel.Tests.Services;

public class CurrencyTests
{
    [Fact]
    public void Spending_more_than_there_is_changes_nothing_and_spending_all_tells_the_counters_first()
    {
        using var bench = new ServiceBench();
        var dust = bench.Get<DustCurrencyService>();
        dust.Add(5);
        var heard = new List<string>();
        dust.OnAmountUpdated += () => heard.Add($"now {dust.Amount}");
        dust.OnAfterSpend += amount => heard.Add($"spent {amount}");

        dust.Spend(6);
        Assert.Equal((5L, 0), (dust.Amount, heard.Count));
        dust.Spend(5);
        Assert.Equal(["now 0", "spent 5"], heard);
    }

    [Fact]
    public void Only_coins_differ_between_the_modes()
    {
        using var bench = new ServiceBench(GameMode.Boss);
        bench.Get<GeneralCoinsService>().Add(7);
        bench.Get<GearsCurrencyService>().Add(3);

        var stored = bench.Get<ICurrencyProgress>();
        Assert.Equal((0L, 7L), (stored.GetAmount(CurrencyType.Coins, GameMode.Classic), stored.GetAmount(CurrencyType.Coins, GameMode.Boss)));
        Assert.Equal(3, stored.GetAmount(CurrencyType.Gears, GameMode.Classic));
    }

    [Fact]
    public void The_counter_of_flying_coins_changes_when_they_land()
    {
        using var bench = new ServiceBench();
        var coins = bench.Get<GeneralCoinsService>();
        var updates = 0;
        coins.OnAmountUpdated += () => updates++;

        coins.AddWithoutVisual(20);
        coins.SpawnCoinAfterLevel(default, 20, null, PositionType.localInHolder);
        Assert.Equal((20L, 0), (coins.Amount, updates));
        bench.LandAll();

        Assert.Equal(1, updates);
        Assert.Equal(("soft_income", 20L, 20L, "after_level_reward"), Event(bench));
    }

    [Theory]
    [InlineData(10, 3)]
    [InlineData(7, 3)]
    [InlineData(1, 1)]
    [InlineData(0, 0)]
    public void Every_third_gem_of_a_quest_flies_and_the_first_one_counts(int price, int flying)
    {
        using var bench = new ServiceBench().Start();
        var gems = bench.Get<HardCurrencyService>();
        var updates = 0;
        gems.OnAmountUpdated += () => updates++;

        gems.SpawnGemForQuest(Vector2.One, price);
        bench.Play(0.1f);

        Assert.Equal(flying, bench.Flights.Count);
        bench.LandAll();
        Assert.Equal(Math.Min(flying, 1), updates);
        Assert.Equal(Math.Min(flying, 1), bench.Kit.Tracked.Count(tracked => tracked.Name == "hard_income"));
    }

    [Fact]
    public async Task The_shop_never_lets_more_than_eighteen_gems_or_thirty_keys_fly()
    {
        using var bench = new ServiceBench();
        var gems = bench.Get<HardCurrencyService>().SpawnGemForShop(default, 100);
        var keys = bench.Get<BossKeysCurrencyService>().SpawnKeysForShop(default, 50);
        bench.Play(2);
        await Task.WhenAll(gems, keys);

        Assert.Equal(18, bench.Flights.Count(flight => flight.CoinType == CoinType.hardShop));
        Assert.Equal(30, bench.Flights.Count(flight => flight.CoinType == CoinType.bossKey));
    }

    private static (string, object?, object?, object?) Event(ServiceBench bench)
    {
        var (name, parameters) = Assert.Single(bench.Kit.Tracked);
        return (name, parameters[0], parameters[1], parameters[2]);
    }
}
