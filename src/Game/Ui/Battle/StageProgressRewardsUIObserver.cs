using Zorvel.Gameplay.Level;
using Zorvel.Services.Levels;

namespace Zorvel.Ui.Battle;

/// <summary>Empties the chests at the marks as their stages are completed.</summary>
public sealed class StageProgressRewardsUIObserver(StageRewardsService stageRewardsService, LevelProgressService levelProgressService)
{
    private readonly Dictionary<int, StageProgressItemUIRewardView> _views = [];

    public void Reset() => _views.Clear();

    /// <summary>A mark without a chest is left alone.</summary>
    public void Add(StageProgressItemUI mark, int index)
    {
        if (mark.Node.GetInChildren<StageProgressItemUIRewardView>(includeInactive: true) is not { } view)
            return;
        view.SetActive(stageRewardsService.GetRewardState(index));
        _views[index] = view;
    }

    public void StartObserve() => levelProgressService.OnStageCompleted += OnStageCompleted;

    public void StopObserve() => levelProgressService.OnStageCompleted -= OnStageCompleted;

    private void OnStageCompleted(int stage) => _views.GetValueOrDefault(stage)?.SetActive(false);
}
