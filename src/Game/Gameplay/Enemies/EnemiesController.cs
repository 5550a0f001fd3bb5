using Zorvel.Data;
using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Towers;
using Zorvel.Services.Balance;
using Zorvel.Services.Currencies;

namespace Zorvel.Gameplay.Enemies;

/// <summary>
/// The enemies of a classic level: they come by the timeline of each stage, and the stage ends when the enemy tower at its
/// end falls.
/// </summary>
public sealed class EnemiesController(
    Container container, World world, LevelProgressService progress, InLevelCoinsService inLevelCoinsService,
    CameraFollowService cameraFollowService, IClassicSummaryBuilder classicSummaryBuilder, IBulletsPoolService bullets) : CrowdController(container)
{
    private EnemyTower? _towerAhead;
    private bool _wasStopped;
    private bool _isTowerStanding;

    /// <summary>The enemy tower of the running stage.</summary>
    public EnemyTower CurrentTower => Level.EnemyTowers[progress.CurrentStageIndex];

    public override StopData StopObject => CurrentTower.IsActivated
        ? new StopData
        {
            IsExist = true,
            CurrentPos = CurrentTower.Node.Position,
            DistanceBeforeStop = CloseRange.Stop,
            BreakingDistance = 0.5f,
            BreakingSpeed = 0.1f,
        }
        : default;

    protected override int StageIndexForEnemiesPower => progress.CurrentStageIndex;

    protected override bool IsEnemyTowerActivated => CurrentTower.IsActivated;

    public override Task Start()
    {
        _wasStopped = false;
        Timeline.ForgetPause();
        progress.StartNewStage();
        StartNewStage();
        progress.InvokeLevelStarted();
        return Task.CompletedTask;
    }

    public override IReadOnlyList<Healthable> GetAllEnemiesList() => Roster.With(CurrentTower.IsActivated ? CurrentTower : null);

    public override void UpdateEffects()
    {
        base.UpdateEffects();
        ShowTowerAhead();
    }

    public override void Stop()
    {
        progress.OnStageDistancePassed -= OnStageTimeFinished;
        base.Stop();
        HideTowerAhead();
        _wasStopped = true;
    }

    /// <summary>Holds back those who are still to come.</summary>
    public void PauseSpawn() => Timeline.PauseUpdate();

    public void ResumeSpawn()
    {
        if (!_wasStopped)
            Timeline.ResumeUpdate();
    }

    public void KillAllEnemies() => Roster.KillAll();

    /// <summary>Clears the road of all that could hurt, also of what the dead have thrown or lit.</summary>
    public void ClearRoad()
    {
        KillAllEnemies();
        DestroyEnemyTowerIfActivated();
        bullets.ReleaseBullets();
        Level.CurrentLvl.Node.GetAllInChildren<SuicideEnemyAttacker>().ForEach(static fuse => fuse.StopRoutines());
    }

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
        Timeline.StartStage(Level.LevelTimeline.StageDatas[progress.CurrentStageIndex]);
    }

    protected override void OnDied(SimpleEnemy enemy)
    {
        if (CanSpawnCurrencyAfterKill)
            inLevelCoinsService.SpawnCoinForEnemy(enemy.DamageColliderComponent.GetRandomDamagePoint(), enemy.EnemyConfig);
        Roster.SpawnEnemyOnEnemyDeath(enemy, Place);
        classicSummaryBuilder.EnemyDied(enemy.Node.Name);
        progress.DestroyEnemy();
    }

    /// <summary>A wide window shows the end of the stage long before the tower comes there.</summary>
    private void ShowTowerAhead()
    {
        if (_towerAhead != CurrentTower)
            HideTowerAhead();
        _towerAhead = CurrentTower;
        if (!CurrentTower.IsActivated && CurrentTower.HealthComponent.IsAlive)
            CurrentTower.ShowAhead(cameraFollowService.MaxWorldXPosAfter(progress.DistanceLeft));
    }

    private void HideTowerAhead()
    {
        if (Exists(_towerAhead) && !_towerAhead.IsActivated)
            _towerAhead.RemoveTower();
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
        {
            inLevelCoinsService.SpawnCoinForTowerDamaged(
                damageData.DamagePosition, damageData.Damage, CurrentTower.HealthComponent.CurrentFullHealth.Value);
        }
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
