using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Scenes;
using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Enemies;
using Zorvel.Modes;
using Zorvel.Services;
using Zorvel.Services.Levels;

namespace Zorvel.Gameplay.Level;

/// <summary>Builds the ground, the scenery and the enemy towers of the level that a mode chooses. Its assets must be loaded.</summary>
public abstract class BaseLevelFactory
{
    [Inject] private readonly Container _container = null!;
    [Inject] private readonly IConfigService _configService = null!;
    [Inject] private readonly EnemyTowerFactory _enemyTowerFactory = null!;
    [Inject] private readonly LevelSequenceService _levelSequenceService = null!;
    [Inject] private readonly GeneralProgressService _generalProgressService = null!;
    [Inject] private readonly ISceneService<ZorvelGameSceneComponentsProvider> _sceneService = null!;

    /// <summary>The level that comes next, and its stages in this attempt.</summary>
    public abstract (LevelConfig Config, LevelTimeline Timeline) ChooseLevel();

    /// <summary>The ground with its scenery.</summary>
    public LevelData CreateLevel(LevelConfig config)
    {
        var level = _container.Spawn<LevelData>(_levelSequenceService.Current().BaseLevel, _sceneService.GameSceneComponentsProvider.Root);
        ShowScenery(level, config);
        return level;
    }

    /// <summary>One for each stage.</summary>
    public IReadOnlyList<EnemyTower> CreateEnemyTowers(LevelData level, LevelConfig config)
    {
        var showNumber = Math.Min(_generalProgressService.LevelShowNumber, _configService.EnemyBaseHpConfig.LockTowerHealthLevel);
        return _enemyTowerFactory.CreateTowers(
            level, config.EnemyTowers, showNumber, level.RoadEffectsPool.RoadHitBulletEffectRoot,
            config.VisualElements.EnemyTowerShadowSpriteContainer);
    }

    private void ShowScenery(LevelData level, LevelConfig config)
    {
        var view = _container.Spawn<LevelVariant>(config.LevelView.Get(), level.ContentTransform);
        view.SetSortingOrder(OrderInLayerConstants.Level);
        level.ShadowsPool.ShadowSprite = config.VisualElements.EnemyShadowSpriteContainer.Get();
        foreach (var layer in view.Node.GetAllInChildren<ParallaxLayerLabel>())
            level.Parallax.SetParallaxLayers(layer);
    }
}
