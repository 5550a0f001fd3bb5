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
    [Inject] private readonly IZorvelRuntimeService _runtimeService = null!;
    [Inject] private readonly GeneralProgressService _generalProgressService = null!;
    [Inject] private readonly ISceneService<ZorvelGameSceneComponentsProvider> _sceneService = null!;

    public LevelData CreateLevel()
    {
        var sequence = _levelSequenceService.Current();
        Choose(sequence);
        var config = _runtimeService.LevelConfig;
        var level = _container.Spawn<LevelData>(sequence.BaseLevel, _sceneService.GameSceneComponentsProvider.Root);
        ShowScenery(level, config);
        _runtimeService.EnemyTowers = CreateEnemyTowers(level, config);
        return level;
    }

    /// <summary>Makes a level and its timeline the running ones.</summary>
    protected abstract void Choose(LevelSequence sequence);

    private void ShowScenery(LevelData level, LevelConfig config)
    {
        var view = _container.Spawn<LevelVariant>(config.LevelView.Get(), level.ContentTransform);
        view.SetSortingOrder(OrderInLayerConstants.Level);
        level.ShadowsPool.ShadowSprite = config.VisualElements.EnemyShadowSpriteContainer.Get();
        foreach (var layer in view.Node.GetAllInChildren<ParallaxLayerLabel>())
            level.Parallax.SetParallaxLayers(layer);
    }

    private List<EnemyTower> CreateEnemyTowers(LevelData level, LevelConfig config)
    {
        var showNumber = Math.Min(_generalProgressService.LevelShowNumber, _configService.EnemyBaseHpConfig.LockTowerHealthLevel);
        return _enemyTowerFactory.CreateTowers(
            level, config.EnemyTowers, showNumber, level.RoadEffectsPool.RoadHitBulletEffectRoot,
            config.VisualElements.EnemyTowerShadowSpriteContainer);
    }
}
