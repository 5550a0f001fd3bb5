using Zorvel.Framework;
using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Towers;
using Zorvel.Services.Analytics;
using Zorvel.Services.Audio;

namespace Zorvel.Modes;

/// <summary>Builds the next level and makes it the running one; <see cref="LevelCleaner"/> takes both away.</summary>
public sealed class LevelBuilder(
    Container container, ZorvelRuntimeService runtimeService, LevelFactory levelFactory, IBlocksInteractionSystem blocksInteractionSystem,
    CameraFollowService cameraFollowService, ICameraService cameraService, LevelProgressService levelProgressService,
    IBulletsPoolService bulletsPoolService, AnalyticsService analyticsService, IAudioService audioService)
{
    /// <param name="modeToken">The camera follows the tower no longer than this.</param>
    public void Build(CancellationToken modeToken)
    {
        var level = runtimeService.LevelIfBuilt = levelFactory.CreateLevel();
        analyticsService.LevelName = level.RoadmapLevelConfig.Name;
        audioService.Tower = level.Tower.Node;
        blocksInteractionSystem.RestoreBlocks(level.Tower);
        FollowTower(level.Tower, modeToken);
        levelProgressService.SetLevel(level.LevelTimeline, level.EnemyTowers.Count);
        runtimeService.CurrentEnemiesController.SetLevel(level);
        bulletsPoolService.Initialize(level.LevelConfig.SimpleEnemiesList);
        ElephantSpecialState.ResetSortingOrders(container.World);
        Wake(level.CurrentLvl, level.Player);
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
