using Zorvel.Data;
using Zorvel.Framework.Cameras;
using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Towers;
using Zorvel.Services.Analytics;

namespace Zorvel.Modes;

/// <summary>Builds the level and puts the player's tower on its road; <see cref="LevelCleaner"/> takes both away.</summary>
public sealed class LevelBuilder(
    Container container, ZorvelRuntimeService runtimeService, BaseLevelFactory levelFactory, TowerFactory towerFactory,
    PlayerOnTowerService playerOnTowerService, IBlocksInteractionSystem blocksInteractionSystem, CameraFollowService cameraFollowService,
    ICameraService cameraService, LevelProgressService levelProgressService, IBulletsPoolService bulletsPoolService, AnalyticsService analyticsService)
{
    /// <param name="modeToken">The camera follows the tower no longer than this.</param>
    public void Build(CancellationToken modeToken)
    {
        var level = runtimeService.LevelIfBuilt = PutUp();
        analyticsService.LevelName = level.RoadmapLevelConfig.Name;
        blocksInteractionSystem.RestoreBlocks(level.Tower);
        FollowTower(level.Tower, modeToken);
        levelProgressService.SetLevel(level.LevelTimeline, level.EnemyTowers.Count);
        runtimeService.CurrentEnemiesController.SetLevel(level);
        bulletsPoolService.Initialize(level.LevelConfig.SimpleEnemiesList);
        ElephantSpecialState.ResetSortingOrders(container.World);
        Wake(level.CurrentLvl, level.Player);
    }

    private BuiltLevel PutUp()
    {
        var (config, timeline) = levelFactory.ChooseLevel();
        var level = levelFactory.CreateLevel(config);
        return new BuiltLevel
        {
            LevelConfig = config,
            LevelTimeline = timeline,
            CurrentLvl = level,
            EnemyTowers = levelFactory.CreateEnemyTowers(level, config),
            Tower = SpawnTower(config, level),
        };
    }

    private Tower SpawnTower(LevelConfig config, LevelData level)
    {
        var tower = towerFactory.CreateTower(
            config.TowerConfig, level.Node, level.Roads.GetLowerRoad.SpawnYPoint, config.VisualElements.TowerShadowSpriteContainer.Get());
        tower.TakeUp(playerOnTowerService.CreateNew(tower.PlayerParentTransform, level.RoadEffectsPool));
        tower.BlocksFalling.Initialize();
        return tower;
    }

    private void FollowTower(Tower tower, CancellationToken token)
    {
        cameraFollowService.StartCameraFollow(tower.Mover, token);
        container.Add<CameraFollow>(cameraService.MainCamera.Node).ForceUpdateCameraPosition();
    }

    private static void Wake(LevelData level, PlayerOnTower hero)
    {
        level.Parallax.StartMoveParallax();
        level.Ceiling.StartMoveCeiling(hero);
        level.ShadowsPool.SetSortingOrder(OrderInLayerConstants.Shadows);
        level.RoadEffectsPool.SetSortingLayer(OrderInLayerConstants.PlayerEffectsOnRoad);
    }
}
