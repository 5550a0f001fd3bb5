using Zorvel.Framework.Cameras;
using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Towers;

namespace Zorvel.Modes;

/// <summary>Builds the level and puts the player's tower on its road; <see cref="LevelCleaner"/> takes both away.</summary>
public sealed class LevelBuilder(
    Container container, IZorvelRuntimeService runtimeService, BaseLevelFactory levelFactory, TowerFactory towerFactory,
    PlayerOnTowerService playerOnTowerService, IBlocksInteractionSystem blocksInteractionSystem, CameraFollowService cameraFollowService,
    ICameraService cameraService, LevelProgressService levelProgressService, IBulletsPoolService bulletsPoolService)
{
    /// <param name="modeToken">The camera follows the tower no longer than this.</param>
    public void Build(CancellationToken modeToken)
    {
        var level = runtimeService.CurrentLvl = levelFactory.CreateLevel();
        SpawnTower(level);
        blocksInteractionSystem.RestoreBlocks(runtimeService.Tower);
        FollowTower(modeToken);
        level.Parallax.StartMoveParallax();
        level.Ceiling.StartMoveCeiling();
        levelProgressService.AllStages = runtimeService.EnemyTowers.Count;
        runtimeService.CurrentEnemiesController.SetLevel(level);
        bulletsPoolService.Initialize(runtimeService.LevelConfig.SimpleEnemiesList);
        ElephantSpecialState.ResetSortingOrders(container.World);
        level.ShadowsPool.SetSortingOrder(OrderInLayerConstants.Shadows);
        level.RoadEffectsPool.SetSortingLayer(OrderInLayerConstants.PlayerEffectsOnRoad);
    }

    private void SpawnTower(LevelData level)
    {
        var config = runtimeService.LevelConfig;
        var tower = runtimeService.Tower = towerFactory.CreateTower(
            config.TowerConfig, level.Node, level.Roads.GetLowerRoad.SpawnYPoint, config.VisualElements.TowerShadowSpriteContainer.Get());
        var player = runtimeService.Player = playerOnTowerService.CreateNew(tower.PlayerParentTransform, level.RoadEffectsPool);
        tower.TakeUp(player);
        tower.BlocksFalling.Initialize();
    }

    private void FollowTower(CancellationToken token)
    {
        cameraFollowService.StartCameraFollow(runtimeService.Tower.Mover, token);
        runtimeService.CameraFollowComponent = container.Add<CameraFollow>(cameraService.MainCamera.Node);
        runtimeService.CameraFollowComponent.ForceUpdateCameraPosition();
    }
}
