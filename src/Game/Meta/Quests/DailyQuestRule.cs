using Zorvel.Progress;

namespace Zorvel.Meta.Quests;

/// <summary>Waits for each midnight. However long the player was away, only one day ends when he comes back.</summary>
public sealed class DailyQuestRule(World world, DailyQuestService quests, IDailyQuestProgress progress) : IInitializable, IDisposable
{
    private CancellationTokenSource? _timer;

    public void Initialize()
    {
        quests.OnTimerUpdated += OnTimerUpdated;
        StartTimer();
        quests.SetupQuests();
    }

    public void Dispose()
    {
        quests.OnTimerUpdated -= OnTimerUpdated;
        _timer?.Cancel();
    }

    private void StartTimer() =>
        quests.RunUpdateTimer(_timer = new CancellationTokenSource(), progress.StartedQuestsDate.Date.AddDays(1));

    private void OnTimerUpdated(bool isOver, TimeSpan remaining)
    {
        if (!isOver)
            return;
        progress.StartedQuestsDate = world.Clock.Today;
        StartTimer();
    }
}
