using Zorvel.Meta.Events;
using Zorvel.Progress;
using Zorvel.Services.Currencies;

namespace Zorvel.Tests.Services;

public sealed class BossKeysTests : IDisposable
{
    private readonly ServiceBench _bench = new();

    public BossKeysTests()
    {
        var config = _bench.Config.SoftCurrencyBossConfig;
        (config.KeysCountPerDay, config.RewardedAdsCount) = (3, 2);
        _bench.Container.Bind<BossModeService>();
        _bench.Container.Bind<BossModeKeysRule>();
        Clock.Shift(Clock.Today.AddHours(23).AddMinutes(59) - Clock.Now);
        _bench.Start();
    }

    private Clock Clock => _bench.World.Clock;

    private BossKeysCurrencyService Keys => _bench.Get<BossKeysCurrencyService>();

    private IBossProgress Progress => _bench.Get<IBossProgress>();

    public void Dispose() => _bench.Dispose();

    [Theory]
    [InlineData(0, 3)]
    [InlineData(2, 3)]
    [InlineData(7, 7)]
    public void Each_midnight_tops_the_keys_up_and_allows_videos_anew(int held, int then)
    {
        Assert.Equal(3, Keys.Amount);
        for (var day = 0; day < 2; day++)
        {
            (Keys.Amount, Progress.AdsWatchedCount) = (held, 2);
            _bench.Play(1);
            Assert.Equal((held, 2), (Keys.Amount, Progress.AdsWatchedCount));

            Clock.Shift(day == 0 ? TimeSpan.FromMinutes(1) : TimeSpan.FromDays(1));
            _bench.Play(0.3f);
            Assert.Equal((then, 0), (Keys.Amount, Progress.AdsWatchedCount));
        }
    }

    [Theory]
    [InlineData(1, 2, 0, false, BossButtonType.Keys)]
    [InlineData(0, 2, 0, true, BossButtonType.Keys)]
    [InlineData(0, 1, 0, false, BossButtonType.Ads)]
    [InlineData(0, 1, 1, false, BossButtonType.AdsWithTickets)]
    [InlineData(0, 2, 1, false, BossButtonType.Timer)]
    public void The_way_to_the_boss_is_the_cheapest_one_left(int keys, int watched, int tickets, bool isNewDay, BossButtonType way)
    {
        (Keys.Amount, Progress.AdsWatchedCount, _bench.Get<AdsTicketsCurrencyService>().Amount) = (keys, watched, tickets);
        Clock.Shift(TimeSpan.FromMinutes(isNewDay ? 1 : 0));

        Assert.Equal(way, _bench.Get<IBossModeService>().GetButtonType());
    }

    [Fact]
    public void The_countdown_ends_with_the_rule()
    {
        var ticks = 0;
        _bench.Get<IBossModeService>().OnTimerUpdated += (_, _) => ticks++;
        _bench.Play(1.1f);
        Assert.Equal(5, ticks);

        _bench.Get<BossModeKeysRule>().Dispose();
        _bench.Play(1);

        Assert.Equal(5, ticks);
    }
}
