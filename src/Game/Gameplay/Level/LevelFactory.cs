using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Scenes;
using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Enemies;
using Zorvel.Modes;
using Zorvel.Modes.Classic;
using Zorvel.Services;
using Zorvel.Services.Levels;

namespace Zorvel.Gameplay.Level;

/// <summary>Builds the classic level that the player has reached.</summary>
public sealed class LevelFactory(
    Container container, IConfigService configService, IEnemyTowerFactory enemyTowerFactory, TriesCounterService triesCounterService,
    LevelSequenceService levelSequenceService, IZorvelMainRuntimeService runtimeService, GeneralProgressService generalProgressService,
    ISceneService<ZorvelGameSceneComponentsProvider> sceneService) : ILevelFactory
{
    public LevelData CreateLevel()
    {
        var sequence = levelSequenceService.Current();
        var config = (ZorvelLevelConfig)sequence.GetClassicLevel(generalProgressService.LevelGlobalIndex).LevelConfig;
        runtimeService.LevelConfig = config;
        var level = container.Spawn<LevelData>(sequence.BaseLevel, sceneService.GameSceneComponentsProvider.Root);
        ShowScenery(level, config);
        runtimeService.LevelTimeline = config.LevelTimeline.ForAttempt(triesCounterService.GetTryIndex);
        runtimeService.EnemyTowers = CreateEnemyTowers(level, config);
        return level;
    }

    private void ShowScenery(LevelData level, ZorvelLevelConfig config)
    {
        var view = container.Spawn<LevelVariant>(config.LevelView.Get(), level.ContentTransform);
        view.SetSortingOrder(OrderInLayerConstants.Level);
        level.ShadowsPool.ShadowSprite = config.VisualElements.EnemyShadowSpriteContainer.Get();
        foreach (var layer in view.Node.GetAllInChildren<ParallaxLayerLabel>())
            level.Parallax.SetParallaxLayers(layer);
    }

    private List<EnemyTower> CreateEnemyTowers(LevelData level, ZorvelLevelConfig config)
    {
        var showNumber = Math.Min(generalProgressService.LevelShowNumber, configService.EnemyBaseHpConfig.LockTowerHealthLevel);
        return enemyTowerFactory.CreateTowers(
            level, config.EnemyTowers, showNumber, level.RoadEffectsPool.RoadHitBulletEffectRoot,
            config.VisualElements.EnemyTowerShadowSpriteContainer);
    }
}
