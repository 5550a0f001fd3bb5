/*
 * Answers from saved progress, the key balance and the config which way to the boss is open. It
 * keeps no state of its own beyond the subscribers of its timer event. ClaimKeysForAd writes the
 * same claim time that CanClaimReward reads.
 */
using Zorvel.Config;
using Zorvel.Framework.Extensions;
using Zorvel.Progress;
using Zorvel.Services.Ads;
using Zorvel.Services.Currencies;

namespace Zorvel.Meta.Events;

/// <inheritdoc/>
public sealed class BossModeService(
    World world, IBossProgress bossProgress, ICommonProgress commonProgress, IConfigService configService, AdsTicketsService adsTicketsService,
    NoAdsPremiumService noAdsPremiumService, BossKeysCurrencyService keys) : IBossModeService
{
    public event Action<bool, TimeSpan>? OnTimerUpdated;

    public void ForceUnlockPage()
    {
        if (commonProgress.Model.IsEventsPageUnlocked)
            return;
        commonProgress.Model.IsEventsPageUnlocked = true;
        commonProgress.SaveData(true);
    }

    public bool HasAnyKeys() => keys.Amount > 0;

    public int GetKeysCount() => (int)keys.Amount;

    /// <summary>
    /// Compares calendar days, not 24 hours: a claim at 23:50 makes the next one due at 00:00.
    /// </summary>
    public bool CanClaimReward() => world.Clock.Today > bossProgress.LastClaimedKeyTime.Date;

    public bool HasAnyAdsAttempts() => bossProgress.AdsWatchedCount < configService.SoftCurrencyBossConfig.RewardedAdsCount;

    public (int Watched, int Allowed) GetAdsCount() => (bossProgress.AdsWatchedCount, configService.SoftCurrencyBossConfig.RewardedAdsCount);

    /// <summary>
    /// The order is the priority. Keys that are due count like keys in hand, and tickets go before
    /// the no-ads premium.
    /// </summary>
    public BossButtonType GetButtonType() =>
        HasAnyKeys() || CanClaimReward() ? BossButtonType.Keys
        : !HasAnyAdsAttempts() ? BossButtonType.Timer
        : adsTicketsService.HasEnoughTickets ? BossButtonType.AdsWithTickets
        : noAdsPremiumService.IsActive() ? BossButtonType.AdsWithNoAds
        : BossButtonType.Ads;

    public void ClaimKeysForAd()
    {
        // The higher count uses up one of the day's videos.
        bossProgress.AdsWatchedCount++;
        bossProgress.LastClaimedKeyTime = world.Clock.Now;
        keys.Add(configService.SoftCurrencyBossConfig.KeysCountPerAdsReward);
    }

    public void RunUpdateTimer(CancellationTokenSource timer, DateTime endDate) =>
        world.CountDownTo(endDate, timer, (isOver, remaining) => OnTimerUpdated?.Invoke(isOver, remaining));
}
