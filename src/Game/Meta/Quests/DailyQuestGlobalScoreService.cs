using Zorvel.Data;
using Zorvel.Progress;
using Zorvel.Services.Ads;

namespace Zorvel.Meta.Quests;

/// <inheritdoc cref="IDailyQuestGlobalScoreService"/>
public sealed class DailyQuestGlobalScoreService(
    IAdsHandler adsHandler, IDebugDailyQuest debug, IDailyQuestService quests, IDailyQuestProgress progress)
    : IDailyQuestGlobalScoreService, IInitializable, IDisposable
{
    public event Action<int>? OnScoreUpdated;

    public void Initialize()
    {
        debug.OnScoreUpdated += Tell;
        adsHandler.OnAdsReceived += OnAdsReceived;
    }

    public void Dispose()
    {
        debug.OnScoreUpdated -= Tell;
        adsHandler.OnAdsReceived -= OnAdsReceived;
    }

    public void Count(DailyQuestGoalType kind, int amount = 1)
    {
        if (amount <= 0 || !quests.IsQuestsAvailable || quests.GetCurrentQuest()?.DailyQuestGoalType != kind)
            return;
        progress.AddScore(kind, amount);
        Tell(progress.ScoreOf(kind));
    }

    private void Tell(int score) => OnScoreUpdated?.Invoke(score);

    private void OnAdsReceived(bool isRewardReceived)
    {
        if (isRewardReceived)
            Count(DailyQuestGoalType.AdsReward);
    }
}
