using System.Numerics;
using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Towers;
using Zorvel.Modes;
using Zorvel.Services;

namespace Zorvel.Gameplay.Enemies;

/// <summary>What all fights against a boss share: he holds the tower up, and regular enemies may stand by him. They drop no coins.</summary>
public abstract class BossFightController : BaseEnemiesController
{
    [Inject] private readonly Container _container = null!;
    [Inject] private readonly IZorvelRuntimeService _runtimeService = null!;
    [Inject] private readonly IBossFactory _bossFactory = null!;
    [Inject] private readonly EnemyFactory _enemyFactory = null!;
    [Inject] private readonly CameraFollowService _cameraFollowService = null!;
    [Inject] private readonly GeneralProgressService _generalProgressService = null!;
    [Inject] private readonly EnemiesDamageNumbersService _damageNumbersService = null!;

    /// <summary>None before he comes. He goes with the level.</summary>
    public BaseBoss? Boss { get => Exists(field) ? field : null; private set; }

    /// <summary>The regular ones who live.</summary>
    public IReadOnlyList<SimpleEnemy> EnemiesList => Roster.Living;

    public override StopData StopObject => Boss is { IsComing: true } boss
        ? new StopData
        {
            IsExist = true,
            CurrentPos = boss.Node.Position,
            DistanceBeforeStop = boss.IsBossUnmoved ? 5 : 10,
            BreakingDistance = boss.IsBossUnmoved ? 0 : 2,
            BreakingSpeed = 0.05f,
            PlayerMustWaiting = true,
        }
        : default;

    protected EnemyRoster Roster => field ??= _container.Create<EnemyRoster>();

    /// <summary>Weapons aim at him only after his entrance.</summary>
    protected BaseBoss? ReadyBoss => Boss is { IsReady: true } boss ? boss : null;

    /// <summary>The stage, counted from 0, whose strength the regular enemies have.</summary>
    protected abstract int StageIndexForEnemiesPower { get; }

    public override void Initialize()
    {
    }

    public override void Move()
    {
        Boss?.Move();
        Roster.Move();
    }

    public override void AttackCheck(IReadOnlyList<Block> blocksList, Healthable towerPlayerOnTower)
    {
        Boss?.AttackCheck(blocksList, towerPlayerOnTower as PlayerOnTower);
        if (Boss?.HealthComponent.IsAlive.Value != false)
            Roster.AttackCheck(blocksList, towerPlayerOnTower);
    }

    public override void UpdateEffects()
    {
        _damageNumbersService.UpdateEffects(EnemiesList);
        if (Boss is { } boss)
            _damageNumbersService.UpdateEffects(boss);
    }

    public override void SetSortingOrder() => Roster.SetSortingOrder();

    public override void ResetAttack() => Roster.ResetAttack();

    public override void Stop() => Roster.DestroyAll();

    /// <summary>Lets a regular enemy out at a given place; none if too many live.</summary>
    public SimpleEnemy? SpawnEnemyManually(int enemyLevelIndex, Vector2 spawnPos, int skinIndex)
    {
        var enemy = Spawn(enemyLevelIndex, skinIndex);
        if (enemy != null)
            enemy.Node.Position = spawnPos;
        return enemy;
    }

    /// <summary>Lets a regular enemy come from the right.</summary>
    /// <param name="enemyLevelIndex">The kind's place in the level's list.</param>
    /// <param name="skinIndex">Below 0 for any.</param>
    protected SimpleEnemy? Spawn(int enemyLevelIndex, int skinIndex)
    {
        if (Roster.IsFull)
            return null;
        var level = _runtimeService.LevelConfig;
        var place = new EnemySpawnPlace(
            CurrentLevel, StageIndexForEnemiesPower, _generalProgressService.LevelShowNumber, IsEnemyTowerActivated: false, level.RoadmapConfig.DifficultyId);
        var enemy = _enemyFactory.CreateSimple(
            place, level.SimpleEnemiesList, enemyLevelIndex, _cameraFollowService.MaxWorldXPos, skinIndex, SpawnEnemyManually);
        if (enemy != null)
            Roster.Add(enemy);
        return enemy;
    }

    /// <param name="levelShowNumber">The step with which his health grows.</param>
    protected BaseBoss SpawnBoss(int levelShowNumber) =>
        Boss = _bossFactory.CreateBoss(_cameraFollowService.MaxWorldXPos, CurrentLevel, levelShowNumber, SpawnEnemyManually);
}
