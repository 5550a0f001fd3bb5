using Zorvel.Framework.Extensions;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Rewards;

namespace Zorvel.Ui.Battle;

/// <summary>The mark at the end of a stage. It fills while the bar passes it.</summary>
public sealed class StageProgressItemUI : UiComponent
{
    /// <summary>The empty mark, which lies under the full one.</summary>
    public required Image Back { get; init; }

    public required Image FillImage { get; init; }

    public void Initialize() => SetState(false);

    public void SetState(bool state)
    {
        if (state && FillImage.Fill < 1)
            Node.PunchScale(new(0.35f), 0.4f, vibrations: 1);
        FillImage.Fill = state ? 1 : 0;
        FillImage.Enabled = state;
    }

    /// <param name="stopAtMiddle">The second half waits for the end of the stage.</param>
    public void SetProgress(int currentStageIndex, int allStages, float progress, float fullImageWidth, bool stopAtMiddle)
    {
        var half = FillImage.Rect.Size.X / 2 / fullImageWidth;
        var start = (currentStageIndex + 1f) / allStages - half;
        if (progress <= start)
            return;
        FillImage.Enabled = true;
        FillImage.Fill = progress.GetClampedValueFromZeroToOne(start, start + half, 0, stopAtMiddle ? 0.5f : 1);
    }
}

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

/// <summary>The chest at a mark: there, or taken.</summary>
public sealed class StageProgressItemUIRewardView : UiComponent
{
    public required Node ActiveRoot { get; init; }

    public required Node InactiveRoot { get; init; }

    public void SetActive(bool state)
    {
        ActiveRoot.SetActive(state);
        InactiveRoot.SetActive(!state);
    }
}
