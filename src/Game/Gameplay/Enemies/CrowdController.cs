using System.Numerics;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Towers;

namespace Zorvel.Gameplay.Enemies;

/// <summary>What all fights share: regular enemies come, by the timeline of a stage or let out by others, and attack together.</summary>
public abstract class CrowdController : BaseEnemiesController
{
    /// <param name="container">Makes the roster and the timeline, of which every fight has its own.</param>
    protected CrowdController(Container container)
    {
        Roster = container.Create<EnemyRoster>();
        Roster.Died += OnDied;
        Timeline = container.Create<LevelTimelineHandler>((Action<int>)SpawnEnemy, this);
    }

    /// <summary>The regular ones who live; those farther back come first.</summary>
    public IReadOnlyList<SimpleEnemy> EnemiesList => Roster.Living;

    protected EnemyRoster Roster { get; }

    protected LevelTimelineHandler Timeline { get; }

    /// <summary>Where the next one comes.</summary>
    protected EnemySpawnPlace Place => Roster.PlaceIn(Level, StageIndexForEnemiesPower, IsEnemyTowerActivated);

    /// <summary>The stage, counted from 0, whose strength the regular enemies have.</summary>
    protected abstract int StageIndexForEnemiesPower { get; }

    /// <summary>Some kinds come only with an enemy tower on the road, others never.</summary>
    protected virtual bool IsEnemyTowerActivated => false;

    public override void Move() => Roster.Move();

    public override void AttackCheck(IReadOnlyList<Block> blocksList, Healthable towerPlayerOnTower) =>
        Roster.AttackCheck(blocksList, towerPlayerOnTower);

    public override void UpdateEffects() => Roster.UpdateEffects();

    public override void SetSortingOrder() => Roster.SetSortingOrder();

    public override void ResetAttack() => Roster.ResetAttack();

    public override void HoldBreath(bool isHeld) => Roster.HoldBreath(isHeld);

    public override void CheerAt(Vector2 fallen) => Roster.CheerAt(fallen);

    public override void Stop()
    {
        Timeline.StopUpdate();
        Roster.DestroyAll();
    }

    /// <summary>Lets an enemy come from the right.</summary>
    /// <param name="enemyLevelIndex">The kind's place in the level's list.</param>
    public void SpawnEnemy(int enemyLevelIndex) => Spawn(enemyLevelIndex, SkinRandomizer.AnySkin);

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

    private SimpleEnemy? Spawn(int enemyLevelIndex, int skinIndex) =>
        Roster.Spawn(Place, Level.LevelConfig.SimpleEnemiesList, enemyLevelIndex, skinIndex, SpawnEnemyManually);
}
