using Zorvel.Data;
using Zorvel.Services;
using Zorvel.Services.Analytics;
using Zorvel.Services.Balance;

namespace Zorvel.Gameplay.Level;

/// <summary>The scoreboard of the running level: its stage, the way in it and the enemies, and what happens with them.</summary>
public sealed class LevelProgressService(
    AnalyticsService analyticsService, GeneralProgressService generalProgressService, IClassicSummaryBuilder classicSummaryBuilder) : ILevelStages
{
    private LevelTimeline _timeline = new();
    private float _currentPassedDistanceOnStage;
    private int _currentStageIndex;
    private bool _paused;

    /// <summary>Raised with the index of the stage.</summary>
    public event Action<int>? OnNewStageStarted;

    public event Action<int>? OnStageCompleted;

    public event Action<int>? OnStageFailed;

    /// <summary>Again at every step beyond the stage's length, until the listener leaves or the next stage starts.</summary>
    public event Action? OnStageDistancePassed;

    public event Action? OnEnemyDestroyed;

    public event Action? OnLevelStarted;

    /// <summary>How many stages the level has.</summary>
    public int AllStages { get; private set; }

    /// <summary>A boss comes after the last stage.</summary>
    public bool IsBossInLevel => _timeline.BossStage != null;

    /// <summary>In the current stage.</summary>
    public int CurrentDestroyedEnemies { get; private set; }

    /// <inheritdoc cref="CurrentDestroyedEnemies"/>
    public int CurrentSpawnedEnemies { get; set; }

    public int CompletedStageIndex { get; private set; }

    /// <summary>The passed part of the stage's way, up to 1.</summary>
    public float StageProgress { get; private set; }

    /// <summary>The way to the end of the stage.</summary>
    public float DistanceLeft => GetStageDistance() - _currentPassedDistanceOnStage;

    /// <summary>Counted from 0.</summary>
    public int CurrentStageIndex
    {
        get => _currentStageIndex;
        set
        {
            _currentStageIndex = value;
            StageProgress = 0;
        }
    }

    public int LastStageIndex => AllStages - 1;

    public bool IsLastStageNow => _currentStageIndex >= LastStageIndex;

    /// <summary>The passed part of the whole level.</summary>
    public float LevelProgress => CalculateLevelProgress(StageProgress, _currentStageIndex, AllStages);

    public static float CalculateLevelProgress(float stageProgress, int currentStageIndex, int allStages) =>
        allStages == 0 ? 0 : (currentStageIndex + stageProgress) / allStages;

    /// <summary>Keeps the score of another level from now on.</summary>
    public void SetLevel(LevelTimeline timeline, int stages) => (_timeline, AllStages) = (timeline, stages);

    public void StartNewStage()
    {
        CurrentDestroyedEnemies = 0;
        CurrentSpawnedEnemies = 0;
        _currentPassedDistanceOnStage = 0;
        OnNewStageStarted?.Invoke(_currentStageIndex);
        generalProgressService.UpdateMaxReachedLogicalStage(_currentStageIndex);
        analyticsService.ChunkStarted(_currentStageIndex);
        classicSummaryBuilder.OnStageStarted(_currentStageIndex);
    }

    public void InvokeLevelStarted() => OnLevelStarted?.Invoke();

    /// <summary>Every physics step of a battle. Steps back don't count.</summary>
    public void AddPassedDistance(float distanceDelta)
    {
        if (distanceDelta < 0 || _paused)
            return;
        _currentPassedDistanceOnStage += distanceDelta;
        var length = GetStageDistance();
        StageProgress = Math.Min(_currentPassedDistanceOnStage / length, 1);
        if (length < _currentPassedDistanceOnStage)
            OnStageDistancePassed?.Invoke();
    }

    public float GetStageDistance()
    {
        var stages = _timeline.StageDatas;
        var distance = stages.Count == 0 ? 0 : stages[Math.Clamp(_currentStageIndex, 0, stages.Count - 1)].Distance;
        return distance > 0 ? distance : StageData.DefaultDistance;
    }

    public void DestroyEnemy()
    {
        OnEnemyDestroyed?.Invoke();
        CurrentDestroyedEnemies++;
    }

    public void CompleteStage()
    {
        OnStageCompleted?.Invoke(_currentStageIndex);
        analyticsService.ChunkCompleted();
    }

    /// <summary>The attempt is lost or was ended.</summary>
    public void FailedStage()
    {
        analyticsService.ChunkFailed();
        OnStageFailed?.Invoke(_currentStageIndex);
    }

    /// <summary>Does nothing on the last stage.</summary>
    public void SetNextStage()
    {
        if (AllStages != _currentStageIndex + 1)
            CompletedStageIndex = ++CurrentStageIndex;
    }

    /// <summary>Goes on at a stage that was reached earlier.</summary>
    public void ChangeStage(int lastSavedStage)
    {
        CompleteStage();
        CurrentStageIndex = lastSavedStage;
        StartNewStage();
    }

    /// <summary>As if the way were done, for testers.</summary>
    public void ForceInvokePassesDistance() => OnStageDistancePassed?.Invoke();

    public void PauseProgress() => _paused = true;

    public void ResumeProgress() => _paused = false;

    /// <summary>Between attempts.</summary>
    public void Reset()
    {
        _currentPassedDistanceOnStage = 0;
        CurrentSpawnedEnemies = 0;
        CurrentDestroyedEnemies = 0;
        CurrentStageIndex = 0;
    }

    public void ResetCompletedStage() => CompletedStageIndex = 0;
}
