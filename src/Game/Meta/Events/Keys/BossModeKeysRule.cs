using Zorvel.Config;
using Zorvel.Progress;
using Zorvel.Services.Currencies;

namespace Zorvel.Meta.Events;

/// <summary>Tops the keys up once a day: when the classic mode begins, and at each midnight while it runs.</summary>
public sealed class BossModeKeysRule(
    World world, IBossProgress bossProgress, IConfigService configService, IBossModeService bossModeService, BossKeysCurrencyService keys)
    : IInitializable, IDisposable
{
    private static readonly TimeSpan Day = TimeSpan.FromDays(1);

    private CancellationTokenSource? _timer;

    public void Initialize()
    {
        bossModeService.OnTimerUpdated += OnTimerUpdated;
        BeginDay();
    }

    public void Dispose()
    {
        bossModeService.OnTimerUpdated -= OnTimerUpdated;
        _timer?.Cancel();
    }

    /// <summary>More than a day is left only when the clock was set back; then it is another midnight that comes next.</summary>
    private void OnTimerUpdated(bool isOver, TimeSpan timeRemaining)
    {
        if (!isOver && timeRemaining <= Day)
            return;
        _timer?.Cancel();
        BeginDay();
    }

    private void BeginDay()
    {
        TryAddKey();
        bossModeService.RunUpdateTimer(_timer = new CancellationTokenSource(), world.Clock.Today.Add(Day));
    }

    /// <summary>Who has more than a day's keys keeps them.</summary>
    private void TryAddKey()
    {
        if (!bossModeService.CanClaimReward())
            return;
        bossProgress.LastClaimedKeyTime = world.Clock.Now;
        bossProgress.AdsWatchedCount = 0;
        if (configService.SoftCurrencyBossConfig.KeysCountPerDay - keys.Amount is > 0 and var missing)
            keys.Add(missing);
    }
}
