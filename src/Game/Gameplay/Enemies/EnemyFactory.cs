using System.Numerics;
using Zorvel.Data;
using Zorvel.Framework.Extensions;
using Zorvel.Gameplay.Level;

namespace Zorvel.Gameplay.Enemies;

/// <summary>
/// Makes regular enemies: the body of the kind's behaviour with one of the kind's looks below it. The order of its steps
/// is that of its random draws, which makes battles repeatable.
/// </summary>
public sealed class EnemyFactory(Container container, EnemyBehaviourConfig behaviours, IEnemyStats enemyStats)
{
    private const float ADDITIONAL_SPAWN_OFFSET = 5;

    /// <summary>An enemy that comes from the right; none if the kind may not come while the enemy tower stands, or before.</summary>
    /// <param name="place">Where and when it comes.</param>
    /// <param name="kinds">The kinds of the level.</param>
    /// <param name="enemyLvl">The kind's place in that list; the nearest one if there is no such place.</param>
    /// <param name="maxXPos">The right edge of the picture.</param>
    /// <param name="skinIndex">The wanted skin; below 0 for any.</param>
    /// <param name="manuallySpawnCallback">Given to those that bring others.</param>
    /// <param name="roadType">The road, if it is not to be that of the kind.</param>
    public SimpleEnemy? CreateSimple(
        EnemySpawnPlace place, IReadOnlyList<EnemyConfig> kinds, int enemyLvl, float maxXPos, int skinIndex,
        ManualSpawn manuallySpawnCallback, RoadType roadType = RoadType.Default)
    {
        enemyLvl = Math.Clamp(enemyLvl, 0, kinds.Count - 1);
        var config = kinds[enemyLvl];
        if (place.IsEnemyTowerActivated ? config.DontSpawnWithTowerOnScene : config.SpawnOnlyFromTowerOnScene)
            return null;
        var road = place.Level.Roads.GetRoadByType(roadType == RoadType.Default ? config.RoadType : roadType);
        var start = new Vector2(maxXPos + ADDITIONAL_SPAWN_OFFSET, road.SpawnYPoint);
        var enemy = CreateBaseEnemy(config, place, road, start, skinIndex);
        var look = enemy.WarriorVariant;
        enemy.Node.Add(new IndexComponent { Index = enemyLvl });
        enemy.CurrentSkin = look.SkinRandomizer.CurrentSkinIndex;
        enemy.Node.Position = enemy.Node.Position with { X = maxXPos + look.StartOffsetOutsideScreen };
        if (look.IsSpawnerForOtherEnemies && config.EnemyToLetOut is { } brood)
        {
            var index = kinds.Index().First(kind => kind.Item == brood).Index;
            enemy.EnemyAttacker.SetCallbackForEnemiesSpawner(manuallySpawnCallback, index, look.SkinRandomizer);
        }
        return enemy;
    }

    /// <summary>What comes out of a dead enemy, if anything does.</summary>
    public SimpleEnemy? TrySpawnEnemyOnDeath(SimpleEnemy diedEnemy, EnemySpawnPlace place) =>
        diedEnemy.EnemyConfig.EnemyToSpawnOnDeath is { } config
            ? CreateBaseEnemy(
                config, place, place.Level.Roads.GetRoadByType(config.RoadType), diedEnemy.Node.Position, diedEnemy.CurrentSkin)
            : null;

    public SimpleEnemy CreateBaseEnemy(EnemyConfig config, EnemySpawnPlace place, Road road, Vector2 spawnPosition, int skinIndex)
    {
        var enemy = container.Spawn<SimpleEnemy>(behaviours.Bodies[config.BehaviourType], place.Level.Node, spawnPosition);
        enemy.Node.Name = config.Name;
        var look = container.Spawn<WarriorVariant>(GetWarriorVariant(config), enemy.Node);
        enemy.EnemyConfig = config;
        enemy.RoadNumber = road.RoadNumber;
        enemy.UpdateLayer(road);
        Dress(enemy, look, place.DifficultId - 1, skinIndex);
        enemy.EnemyAnimator.Init(
            look.Animator, look.FlyHeadProbability, look.LegsDontDependOnVelocity, look.AnimatorSpeedDontRandomize);
        enemy.EnemyAttacker.Init(enemyStats.GetEnemyAttack(place.StageIndex, place.LevelShowNumber, config), look.AttackDescription);
        LinkParts(enemy, look, place, config);
        enemy.InitHealth(enemyStats.GetEnemyHp(place.StageIndex, place.LevelShowNumber, config));
        enemy.Mover.Body.Mass = look.StartMass;
        enemy.Mover.ClimbPossibility(look.ClimbPossibility);
        enemy.Mover.Init(
            enemyStats.GetSpeedLimit(place.StageIndex, place.LevelShowNumber, config), look.MainCollider, place.IsEnemyTowerActivated);
        if (look.IsShadowNeed)
            place.Level.ShadowsPool.AddShadow(enemy, look.OverridenShadow, road.TopYPoint);
        return enemy;
    }

    /// <summary>The kind's look, or any of its looks if it has several.</summary>
    public Template GetWarriorVariant(EnemyConfig config)
    {
        var others = config.AlternativeEnemyPrefabs;
        var index = others.Count == 0 ? 0 : RandomExtensions.GetRandom(0, others.Count);
        return (index == 0 ? config.EnemyPrefab : others[index - 1]).Get();
    }

    private static void Dress(SimpleEnemy enemy, WarriorVariant look, int levelIndex, int skinIndex)
    {
        enemy.WarriorVariant = look;
        enemy.DeathSoundType = look.DeathSound;
        enemy.AliveSoundType = look.AliveSound;
        look.Content.SetParent(enemy.HealthView.Content);
        enemy.DeathEffect?.EffectName = look.DeathEffect;
        if (enemy.HealthView.HealthBar is { } healthBar)
            healthBar.Node.Position = look.HealthBarPos.Position;
        enemy.DamageColliderComponent.DamageCollider = look.MainCollider;
        enemy.HealthView.AnimationDamageScalePower = look.DmgScalePower;
        look.SkinRandomizer.SetRandomSkin(levelIndex, skinIndex);
        enemy.EnemyAttacker.IsTotalStoppable = look.IsTotalStoppable;
        enemy.TimeToDestroyAfterDeath = look.TimeToDestroyAfterDeath;
        enemy.Get<FreezeYComponent>()?.SetProbability(look.FreezeYPositionProbability);
    }

    /// <summary>Ties the parts to the enemy that can be shot off it.</summary>
    private void LinkParts(SimpleEnemy enemy, WarriorVariant look, EnemySpawnPlace place, EnemyConfig config)
    {
        if (look.HealthableChangeMovementTypeComponent is { } wings)
        {
            enemy.RoadsHolder = place.Level.Roads;
            wings.OnChangeMovementType += enemy.TryChangeMovementType;
        }
        if (look.LinkedHealthable is { } shield && config.EnemyParameters.CanHaveLinkedHealth)
        {
            shield.InitHealth(enemyStats.GetEnemyLinkedHp(place.StageIndex, place.LevelShowNumber, config));
            enemy.LinkedHealthable = shield;
            shield.OnDied += () => enemy.Mover.IsStopper = false;
        }
    }
}

/// <summary>The body of each behaviour: a template with a <see cref="SimpleEnemy"/>.</summary>
public sealed record EnemyBehaviourConfig(IReadOnlyDictionary<EnemyBehaviourType, Template> Bodies);

/// <summary>The level and the moment in which an enemy comes.</summary>
/// <param name="Level">It becomes part of it.</param>
/// <param name="StageIndex">Counted from 0.</param>
/// <param name="LevelShowNumber">The number that players see.</param>
/// <param name="IsEnemyTowerActivated">Whether the tower of the stage stands on the road.</param>
/// <param name="DifficultId">Counted from 1; it picks the skins.</param>
public sealed record EnemySpawnPlace(
    LevelData Level, int StageIndex, int LevelShowNumber, bool IsEnemyTowerActivated, int DifficultId);

/// <summary>Brings an enemy of the level's list to a place; none if too many live or the kind may not come now.</summary>
public delegate SimpleEnemy? ManualSpawn(int enemyLevelIndex, Vector2 spawnPos, int skinIndex);

/// <summary>Tells which kind of the level's enemy list a thing is.</summary>
public sealed class IndexComponent : Component
{
    public int Index { get; set; }
}
