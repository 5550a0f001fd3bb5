using Zorvel.Data;
using Zorvel.Framework.Cameras;
using Zorvel.Framework.States;
using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Gameplay.Towers;
using Zorvel.Services.Levels;

namespace Zorvel.Modes.Classic;

/// <summary>Builds the level and puts the player's tower on its road.</summary>
public sealed class ZorvelLoadLevelState(
    Container container, IZorvelMainRuntimeService runtimeService, ILevelFactory levelFactory, IStageRewardsService stageRewardsService,
    TowerFactory towerFactory, PlayerOnTowerService playerOnTowerService, IBlocksInteractionSystem blocksInteractionSystem,
    CameraFollowService cameraFollowService, ICameraService cameraService, LevelProgressService levelProgressService,
    IBulletsPoolService bulletsPoolService) : State
{
    public override Task Enter()
    {
        var level = runtimeService.CurrentLvl = levelFactory.CreateLevel();
        stageRewardsService.Initialize();
        SpawnTower(level);
        blocksInteractionSystem.RestoreBlocks(runtimeService.Tower);
        FollowTower();
        level.Parallax.StartMoveParallax();
        level.Ceiling.StartMoveCeiling();
        levelProgressService.AllStages = runtimeService.EnemyTowers.Count;
        runtimeService.CurrentEnemiesController.SetLevel(level);
        bulletsPoolService.Initialize(runtimeService.LevelConfig.SimpleEnemiesList);
        ElephantSpecialState.ResetSortingOrders(container.World);
        level.ShadowsPool.SetSortingOrder(OrderInLayerConstants.Shadows);
        level.RoadEffectsPool.SetSortingLayer(OrderInLayerConstants.PlayerEffectsOnRoad);
        TakeMusic(runtimeService.LevelConfig);
        StateMachine.EnterState<ZorvelPreLevelState>();
        return Task.CompletedTask;
    }

    private void TakeMusic(LevelConfig config)
    {
        runtimeService.AmbientMusic = config.AmbientMusic;
        runtimeService.ThemeMusic = config.ThemeMusic;
        runtimeService.AdditionalAmbient = config.AdditionalLevelCreaturesSound;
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

    private void FollowTower()
    {
        cameraFollowService.StartCameraFollow(runtimeService.Tower.Mover, StateMachine.CancellationToken.Token);
        runtimeService.CameraFollowComponent = container.Add<CameraFollow>(cameraService.MainCamera.Node);
        runtimeService.CameraFollowComponent.ForceUpdateCameraPosition();
    }
}
