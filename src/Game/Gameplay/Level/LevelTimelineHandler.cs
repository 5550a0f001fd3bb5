using Zorvel.Data;
using Zorvel.Framework.Builds;
using Zorvel.Framework.States;
using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Enemies;
using Zorvel.Services;

namespace Zorvel.Gameplay.Level;

/// <summary>Turns the running stage into orders to spawn enemies.</summary>
/// <param name="spawnCallback">Gets the kind's place in the level's enemy list.</param>
public sealed class LevelTimelineHandler(
    Action<int> spawnCallback, CameraFollowService cameraFollowService, BaseEnemiesController enemiesController,
    IUpdateRunnerService updateRunnerService, World world, IDebugSettings debugSettings)
{
    private IFixedUpdatableState[] _calculators = [];
    private bool _isRunning;

    /// <summary>While it is on, a stage may be started but nothing comes.</summary>
    public bool OnPause { get; private set; }

    public void StartStage(StageData stageData)
    {
        StopUpdate();
        var specials = new SpecialEnemySpawner(stageData.SpecialSpawns, world.Clock);
        _calculators =
        [
            new LevelTimelineSpawnTimeCalculator(stageData, spawnCallback, enemiesController, specials, debugSettings),
            new LevelTimelineSpawnByDistanceCalculator(cameraFollowService, specials, spawnCallback),
        ];
        if (!OnPause)
            Run();
    }

    public void StopUpdate()
    {
        if (!_isRunning)
            return;
        _isRunning = false;
        foreach (var calculator in _calculators)
            updateRunnerService.UnSubscribe(calculator);
    }

    public void PauseUpdate()
    {
        OnPause = true;
        StopUpdate();
    }

    public void ResumeUpdate()
    {
        OnPause = false;
        Run();
    }

    /// <summary>What held the last attempt up, such as a bomb, does not hold the next.</summary>
    public void ForgetPause() => OnPause = false;

    private void Run()
    {
        if (_isRunning)
            return;
        _isRunning = true;
        foreach (var calculator in _calculators)
            updateRunnerService.Subscribe(calculator);
    }
}

/// <summary>Lets the enemies come that wait at a place of the road.</summary>
public sealed class LevelTimelineSpawnByDistanceCalculator(
    CameraFollowService cameraFollowService, SpecialEnemySpawner specialEnemySpawner, Action<int> spawnCallback) : IFixedUpdatableState
{
    /// <summary>A stage begins without them.</summary>
    private const int FramesRequired = 25;

    private int _frameCounter;

    public void FixedUpdate()
    {
        if (_frameCounter < FramesRequired && ++_frameCounter < FramesRequired)
            return;
        var special = specialEnemySpawner.GetSpecialEnemy(cameraFollowService.TargetPos.X);
        if (special >= 0)
            spawnCallback(special);
    }
}
