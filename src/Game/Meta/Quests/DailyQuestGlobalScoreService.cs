using Zorvel.Data;
using Zorvel.Progress;
using Zorvel.Services.Ads;

namespace Zorvel.Meta.Quests;

/// <inheritdoc cref="IDailyQuestGlobalScoreService"/>
public sealed class DailyQuestGlobalScoreService(
    World world, IAdsHandler adsHandler, IDebugDailyQuest debug, IDailyQuestService quests, IDailyQuestProgress progress)
    : IDailyQuestGlobalScoreService, IInitializable, IDisposable
{
    /// <summary>In a full battle something is counted in nearly every frame: too often to write the section each time.</summary>
    private const float SecondsBetweenSaves = 1;

    private bool _isUnsaved;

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
        Save();
    }

    public void Count(DailyQuestGoalType kind, int amount = 1)
    {
        if (amount <= 0 || !quests.IsQuestsAvailable || quests.GetCurrentQuest()?.DailyQuestGoalType != kind)
            return;
        progress.AddScore(kind, amount);
        SaveSoon();
        Tell(progress.ScoreOf(kind));
    }

    public void CountLevelCoins(int amount)
    {
        progress.Model.GlobalLevelCollectedCoinsCount += amount;
        SaveSoon();
    }

    private void SaveSoon()
    {
        if (_isUnsaved)
            return;
        _isUnsaved = true;
        SaveLater().Forget();
    }

    private async Task SaveLater()
    {
        await world.Waits.RealSeconds(SecondsBetweenSaves);
        Save();
    }

    private void Save()
    {
        progress.SaveData(notify: _isUnsaved);
        _isUnsaved = false;
    }

    private void Tell(int score) => OnScoreUpdated?.Invoke(score);

    private void OnAdsReceived(bool isRewardReceived)
    {
        if (isRewardReceived)
            Count(DailyQuestGoalType.AdsReward);
    }
}
