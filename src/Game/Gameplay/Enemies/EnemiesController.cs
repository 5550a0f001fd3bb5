using Zorvel.Data;
using Zorvel.DevTools;
using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Towers;
using Zorvel.Modes;
using Zorvel.Services;
using Zorvel.Services.Audio;
using Zorvel.Services.Coins;
using Zorvel.Services.Updates;

namespace Zorvel.Gameplay.Enemies;

/// <summary>
/// The enemies of a classic level: they come by the timeline of each stage, and the stage ends when the enemy tower at its
/// end falls.
/// </summary>
public sealed partial class EnemiesController(
    World world, IZorvelMainRuntimeService runtimeService, EnemyFactory enemyFactory, LevelProgressService progress,
    InLevelCoinsService inLevelCoinsService, CameraFollowService cameraFollowService, GeneralProgressService generalProgressService,
    EnemiesDamageNumbersService damageNumbersService, IUpdateRunnerService updateRunnerService, IAudioService audioService,
    IDebugSettings debugSettings, IClassicSummaryBuilder classicSummaryBuilder) : BaseEnemiesController
{
    private readonly EnemyRoster _roster = new(world, progress, audioService);

    private LevelTimelineHandler _levelTimelineHandler = null!;
    private bool _wasStopped;
    private bool _isTowerStanding;

    /// <summary>The living; those farther back come first.</summary>
    public IReadOnlyList<SimpleEnemy> EnemiesList => _roster.Living;

    /// <summary>The enemy tower of the running stage.</summary>
    public EnemyTower CurrentTower => runtimeService.EnemyTowers[progress.CurrentStageIndex];

    public override StopData StopObject => CurrentTower.IsActivated
        ? new StopData
        {
            IsExist = true,
            CurrentPos = CurrentTower.Node.Position,
            DistanceBeforeStop = 4.5f,
            BreakingDistance = 0.5f,
            BreakingSpeed = 0.1f,
        }
        : default;

    public override void Initialize()
    {
        _levelTimelineHandler = new LevelTimelineHandler(SpawnEnemy, cameraFollowService, this, updateRunnerService, world, debugSettings);
        _roster.Died += OnDied;
    }

    public override Task Start()
    {
        _wasStopped = false;
        _levelTimelineHandler.ForgetPause();
        progress.StartNewStage();
        StartNewStage();
        progress.InvokeLevelStarted();
        return Task.CompletedTask;
    }

    public override void Move() => _roster.Move();

    public override void AttackCheck(IReadOnlyList<Block> blocksList, Healthable towerPlayerOnTower) =>
        _roster.AttackCheck(blocksList, towerPlayerOnTower);

    public override IReadOnlyList<Healthable> GetAllEnemiesList() => _roster.With(CurrentTower.IsActivated ? CurrentTower : null);

    public override void UpdateEffects() => damageNumbersService.UpdateEffects(EnemiesList);

    public override void SetSortingOrder() => _roster.SetSortingOrder();

    public override void ResetAttack() => _roster.ResetAttack();

    public override void Stop()
    {
        progress.OnStageDistancePassed -= OnStageTimeFinished;
        _levelTimelineHandler.StopUpdate();
        _roster.DestroyAll();
        _wasStopped = true;
    }

    /// <summary>Holds back those who are still to come.</summary>
    public void PauseSpawn() => _levelTimelineHandler.PauseUpdate();

    public void ResumeSpawn()
    {
        if (!_wasStopped)
            _levelTimelineHandler.ResumeUpdate();
    }

    public void KillAllEnemies() => _roster.KillAll();

    /// <summary>Takes the standing enemy tower away; the stage is not won by that.</summary>
    public void DestroyEnemyTowerIfActivated()
    {
        if (!CurrentTower.IsActivated)
            return;
        LeaveTower();
        CurrentTower.ForceKill();
    }

    /// <summary>Sends the enemies of the stage that the level is at.</summary>
    public void StartNewStage()
    {
        progress.OnStageDistancePassed -= OnStageTimeFinished;
        progress.OnStageDistancePassed += OnStageTimeFinished;
        world.Events.Add("Stage", "started", progress.CurrentStageIndex + 1);
        _levelTimelineHandler.StartStage(runtimeService.LevelTimeline.StageDatas[progress.CurrentStageIndex]);
    }

    private void OnStageTimeFinished()
    {
        progress.OnStageDistancePassed -= OnStageTimeFinished;
        ActivateEnemyTower();
    }

    private void ActivateEnemyTower()
    {
        if (CurrentTower.IsActivated)
            return;
        CurrentTower.Activate(cameraFollowService.MaxWorldXPos);
        world.Events.Add(CurrentTower.Node.Name, "appeared");
        _isTowerStanding = true;
        CurrentTower.DamageComponent.OnDamageTaken += OnTowerDamageTaken;
        CurrentTower.OnDied += EnemyTowerDestroyed;
    }

    private void LeaveTower()
    {
        _isTowerStanding = false;
        CurrentTower.DamageComponent.OnDamageTaken -= OnTowerDamageTaken;
        CurrentTower.OnDied -= EnemyTowerDestroyed;
    }

    private void OnTowerDamageTaken(DamageData damageData)
    {
        if (_isTowerStanding)
            inLevelCoinsService.SpawnCoinForTowerDamaged(damageData.DamagePosition, damageData.Damage);
    }

    private void EnemyTowerDestroyed()
    {
        // The killing hit is told only after this, when its share would be measured by another stage's tower.
        OnTowerDamageTaken(CurrentTower.DeathbedDamageData!);
        inLevelCoinsService.SpawnCoinForEnemyTowerDestroyed(
            CurrentTower.DamageColliderComponent.DamageableTransform.Position, progress.CurrentStageIndex);
        LeaveTower();
        inLevelCoinsService.ResetTowerDamage();
        KillAllEnemies();
        progress.CompleteStage();
        world.Events.Add("Stage", "completed", progress.CurrentStageIndex + 1);
        if (progress.IsLastStageNow)
        {
            OnCompleteAction?.Invoke();
            Stop();
            return;
        }
        progress.SetNextStage();
        progress.StartNewStage();
        StartNewStage();
    }
}
