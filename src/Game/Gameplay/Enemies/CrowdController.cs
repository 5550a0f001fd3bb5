using System.Numerics;
using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Towers;
using Zorvel.Modes;
using Zorvel.Services;

namespace Zorvel.Gameplay.Enemies;

/// <summary>What all fights share: regular enemies come, by the timeline of a stage or let out by others, and attack together.</summary>
public abstract class CrowdController : BaseEnemiesController
{
    private const int AnySkin = -1;

    [Inject] private readonly Container _container = null!;
    [Inject] private readonly IZorvelRuntimeService _runtimeService = null!;
    [Inject] private readonly EnemyFactory _enemyFactory = null!;
    [Inject] private readonly CameraFollowService _cameraFollowService = null!;
    [Inject] private readonly GeneralProgressService _generalProgressService = null!;
    [Inject] private readonly EnemiesDamageNumbersService _damageNumbersService = null!;

    /// <summary>The regular ones who live; those farther back come first.</summary>
    public IReadOnlyList<SimpleEnemy> EnemiesList => Roster.Living;

    protected EnemyRoster Roster => field ??= CreateRoster();

    protected LevelTimelineHandler Timeline => field ??= _container.Create<LevelTimelineHandler>((Action<int>)SpawnEnemy, this);

    /// <summary>Where the next one comes.</summary>
    protected EnemySpawnPlace Place => new(
        CurrentLevel, StageIndexForEnemiesPower, _generalProgressService.LevelShowNumber, IsEnemyTowerActivated,
        _runtimeService.RoadmapLevelConfig?.DifficultyId ?? 1);

    /// <summary>The stage, counted from 0, whose strength the regular enemies have.</summary>
    protected abstract int StageIndexForEnemiesPower { get; }

    /// <summary>Some kinds come only with an enemy tower on the road, others never.</summary>
    protected virtual bool IsEnemyTowerActivated => false;

    public override void Move() => Roster.Move();

    public override void AttackCheck(IReadOnlyList<Block> blocksList, Healthable towerPlayerOnTower) =>
        Roster.AttackCheck(blocksList, towerPlayerOnTower);

    public override void UpdateEffects() => _damageNumbersService.UpdateEffects(EnemiesList);

    public override void SetSortingOrder() => Roster.SetSortingOrder();

    public override void ResetAttack() => Roster.ResetAttack();

    public override void Stop()
    {
        Timeline.StopUpdate();
        Roster.DestroyAll();
    }

    /// <summary>Lets an enemy come from the right.</summary>
    /// <param name="enemyLevelIndex">The kind's place in the level's list.</param>
    public void SpawnEnemy(int enemyLevelIndex) => Spawn(enemyLevelIndex, AnySkin);

    /// <summary>The same at a given place; none if too many live or the kind may not come now.</summary>
    public SimpleEnemy? SpawnEnemyManually(int enemyLevelIndex, Vector2 spawnPos, int skinIndex)
    {
        var enemy = Spawn(enemyLevelIndex, skinIndex);
        if (enemy != null)
            enemy.Node.Position = spawnPos;
        return enemy;
    }

    /// <summary>When the dead one has left the roster.</summary>
    protected virtual void OnDied(SimpleEnemy enemy)
    {
    }

    private EnemyRoster CreateRoster()
    {
        var roster = _container.Create<EnemyRoster>();
        roster.Died += OnDied;
        return roster;
    }

    private SimpleEnemy? Spawn(int enemyLevelIndex, int skinIndex)
    {
        if (Roster.IsFull)
            return null;
        var enemy = _enemyFactory.CreateSimple(
            Place, _runtimeService.LevelConfig.SimpleEnemiesList, enemyLevelIndex, _cameraFollowService.MaxWorldXPos, skinIndex,
            SpawnEnemyManually);
        if (enemy != null)
            Roster.Add(enemy);
        return enemy;
    }
}
