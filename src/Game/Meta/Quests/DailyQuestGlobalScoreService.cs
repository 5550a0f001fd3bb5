using Zorvel.Data;
using Zorvel.Progress;
using Zorvel.Services.Ads;

namespace Zorvel.Meta.Quests;

/// <summary>Counts for the current quest; by itself it counts the videos, wherever they are watched.</summary>
public sealed class DailyQuestGlobalScoreService(
    World world, AdsHandler adsHandler, DailyQuestService quests, IDailyQuestProgress progress)
    : IInitializable, IDisposable
{
    /// <summary>In a full battle something is counted in nearly every frame: too often to write the section each time.</summary>
    private const float SecondsBetweenSaves = 1;

    private bool _isUnsaved;

    /// <summary>Raised with the new score.</summary>
    public event Action<int>? OnScoreUpdated;

    public void Initialize() => adsHandler.OnAdsReceived += OnAdsReceived;

    public void Dispose()
    {
        adsHandler.OnAdsReceived -= OnAdsReceived;
        Save();
    }

    /// <summary>Only if the current quest is of that kind: nothing is kept for a later one.</summary>
    public void Count(DailyQuestGoalType kind, int amount = 1)
    {
        if (amount <= 0 || !quests.IsQuestsAvailable || quests.GetCurrentQuest()?.DailyQuestGoalType != kind)
            return;
        progress.AddScore(kind, amount);
        SaveSoon();
        Tell(progress.ScoreOf(kind));
    }

    /// <summary>The coins of a level make the goals of its later quests grow.</summary>
    public void CountLevelCoins(int amount)
    {
        progress.Model.GlobalLevelCollectedCoinsCount += amount;
        SaveSoon();
    }

    /// <summary>For testers: lets the panel offer the current quest's reward; nothing is counted.</summary>
    public void PretendDone()
    {
        if (quests.IsQuestsAvailable)
            Tell((int)quests.GetQuestGoal());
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
