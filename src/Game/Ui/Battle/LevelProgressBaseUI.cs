using Zorvel.Framework.Ui;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Rewards;

namespace Zorvel.Ui.Battle;

/// <summary>The bar over a battle that shows how far the player has come.</summary>
public abstract class LevelProgressBase : BaseUIItem
{
    public abstract void Initialize();
}

/// <summary>The way through a classic level, with a mark at the end of each stage and the hero's head where he is.</summary>
public sealed class LevelProgressBaseUI : LevelProgressBase, IUpdate
{
    /// <summary>The hero's head stops here, so that it does not hide the boss's mark.</summary>
    private const float FacingTheBoss = 0.88f;

    [Inject] private readonly Container _container = null!;
    [Inject] private readonly LevelProgressService _levelProgressService = null!;
    [Inject] private readonly StageRewardsService _stageRewardsService = null!;

    private readonly List<StageProgressItemUI> _stages = [];
    private StageProgressRewardsUIObserver _rewards = null!;
    private bool _isRunning;

    public required ProgressBar ProgressImage { get; init; }

    /// <summary>The way from the start of the bar to its end.</summary>
    public required RectNode Way { get; init; }

    public required RectNode HeroHead { get; init; }

    public required Template StageTemplate { get; init; }

    public required Template StageTemplateWithReward { get; init; }

    public required Template LastStageTemplateWithReward { get; init; }

    public required Template StageBoss { get; init; }

    public required Node StagesParent { get; init; }

    /// <summary>The flag on the mark from which the next attempt can go on.</summary>
    public required RectNode Checkpoint { get; init; }

    private bool BossInLevel => _levelProgressService.IsBossInLevel;

    private int AllStages => _levelProgressService.AllStages + (BossInLevel ? 1 : 0);

    public override void Initialize()
    {
        _rewards.Reset();
        _rewards.StopObserve();
        CreateStages();
        _rewards.StartObserve();
        _isRunning = true;
        Update();
    }

    public void Update()
    {
        if (!_isRunning || _stages.Count == 0)
            return;
        var stage = _levelProgressService.CurrentStageIndex;
        SetProgress(LevelProgressService.CalculateLevelProgress(_levelProgressService.StageProgress, stage, AllStages), stage, stopAtMiddle: true);
    }

    public void CompleteProgress()
    {
        _isRunning = false;
        _stages.ForEach(static stage => stage.SetState(true));
        ShowProgress(1);
    }

    /// <param name="index">Of the stage that begins at the flag.</param>
    public void UpdateCheckpoint(int index, bool state)
    {
        Checkpoint.SetActive(state && index <= _levelProgressService.LastStageIndex);
        Checkpoint.AnchorMin = Checkpoint.AnchorMax = Checkpoint.AnchorMin with { X = Math.Max(index, 1f) / AllStages };
    }

    protected override void OnAwake()
    {
        _rewards = _container.Create<StageProgressRewardsUIObserver>();
        _levelProgressService.OnStageCompleted += OnStageCompleted;
        _levelProgressService.OnNewStageStarted += UpdateStageInfo;
    }

    protected override void OnDestroy()
    {
        _rewards.StopObserve();
        _levelProgressService.OnStageCompleted -= OnStageCompleted;
        _levelProgressService.OnNewStageStarted -= UpdateStageInfo;
    }

    private void SetProgress(float progress, int currentStageIndex, bool stopAtMiddle)
    {
        ShowProgress(progress);
        _stages[Math.Clamp(currentStageIndex, 0, _stages.Count - 1)]
            .SetProgress(currentStageIndex, AllStages, progress, Way.Size.X, stopAtMiddle);
    }

    private void ShowProgress(float progress)
    {
        ProgressImage.Value = progress;
        HeroHead.AnchorMin = HeroHead.AnchorMax = new(BossInLevel ? Math.Min(progress, FacingTheBoss) : progress, 0.5f);
    }

    private void CreateStages()
    {
        StagesParent.DestroyChildren();
        _stages.Clear();
        for (var i = 0; i < AllStages; i++)
        {
            var mark = _container.Spawn<StageProgressItemUI>(ResolveTemplate(i), StagesParent);
            mark.Rect.AnchorMin = mark.Rect.AnchorMax = new((i + 1f) / AllStages, 0.5f);
            mark.Initialize();
            _rewards.Add(mark, i);
            _stages.Add(mark);
        }
    }

    private Template ResolveTemplate(int stage) =>
        stage + 1 == AllStages ? (BossInLevel ? StageBoss : LastStageTemplateWithReward)
        : _stageRewardsService.ContainsReward(stage) ? StageTemplateWithReward
        : StageTemplate;

    private void UpdateStageInfo(int currentStage)
    {
        foreach (var (i, stage) in _stages.Index())
            stage.SetState(i < currentStage);
    }

    private void OnStageCompleted(int stage)
    {
        UpdateStageInfo(_levelProgressService.CurrentStageIndex);
        if (_levelProgressService.IsLastStageNow)
            CompleteProgress();
    }
}
