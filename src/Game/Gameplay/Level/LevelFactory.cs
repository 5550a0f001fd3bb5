using Zorvel.Data;
using Zorvel.Framework.Scenes;
using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Towers;
using Zorvel.Services.Levels;

namespace Zorvel.Gameplay.Level;

/// <summary>Puts up the level that comes next: its ground and scenery, its enemy towers and the player's tower. Its assets must be loaded.</summary>
public sealed class LevelFactory(
    Container container, INextLevel nextLevel, LevelSequenceService levelSequenceService,
    ISceneService<ZorvelGameSceneComponentsProvider> sceneService, EnemyTowerFactory enemyTowerFactory, TowerFactory towerFactory,
    PlayerOnTowerService playerOnTowerService)
{
    public BuiltLevel CreateLevel()
    {
        var (config, timeline) = nextLevel.ChooseLevel();
        var level = container.Spawn<LevelData>(levelSequenceService.Current().BaseLevel, sceneService.GameSceneComponentsProvider.Root);
        ShowScenery(level, config);
        return new BuiltLevel
        {
            LevelConfig = config,
            LevelTimeline = timeline,
            CurrentLvl = level,
            EnemyTowers = enemyTowerFactory.CreateTowers(level, config),
            Tower = CreateTower(level, config),
        };
    }

    private void ShowScenery(LevelData level, LevelConfig config)
    {
        var view = container.Spawn<LevelVariant>(config.LevelView.Get(), level.ContentTransform);
        view.SetSortingOrder(OrderInLayerConstants.Level);
        level.ShadowsPool.ShadowSprite = config.VisualElements.EnemyShadowSpriteContainer.Get();
        foreach (var layer in view.Node.GetAllInChildren<ParallaxLayerLabel>())
            level.Parallax.SetParallaxLayers(layer);
    }

    private Tower CreateTower(LevelData level, LevelConfig config)
    {
        var tower = towerFactory.CreateTower(
            config.TowerConfig, level.Node, level.Roads.GetLowerRoad.SpawnYPoint, config.VisualElements.TowerShadowSpriteContainer.Get());
        tower.TakeUp(playerOnTowerService.CreateNew(tower.PlayerParentTransform, level.RoadEffectsPool));
        tower.BlocksFalling.Initialize();
        return tower;
    }
}
