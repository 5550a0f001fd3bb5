using Zorvel.Config;
using Zorvel.Framework.Loading;
using Zorvel.Gameplay.Level;
using Zorvel.Services.Balance;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Makes the enemy towers of a level, hidden until their stages end.</summary>
public sealed class EnemyTowerFactory(
    Container container, IConfigService configService, IEnemyConfigService enemyConfigService,
    IAdaptiveBalanceService adaptiveBalanceService)
{
    /// <param name="levelData">The level that they stand in.</param>
    /// <param name="enemyTowers">Their templates, one for each stage.</param>
    /// <param name="showNumber">The level number by which their health grows.</param>
    /// <param name="roadEffectsRoot">What their traces on the road hang on.</param>
    /// <param name="shadowSprite">Their shadow.</param>
    public List<EnemyTower> CreateTowers(
        LevelData levelData, IReadOnlyList<AddressableLoadContainerSceneObject> enemyTowers, int showNumber, Node roadEffectsRoot,
        AddressableLoadContainerSprite shadowSprite)
    {
        return [.. enemyTowers.Select(Create)];

        EnemyTower Create(AddressableLoadContainerSceneObject template, int index)
        {
            var tower = container.Spawn<EnemyTower>(template.Get(), levelData.EnemyTowersParent, levelData.RoadBottomPoint.Position);
            tower.InitHealth(GetTowerHp(index, showNumber));
            tower.SetSortingOrder(OrderInLayerConstants.EnemyTowerBack);
            tower.HealthView.HealthBar?.SetSortingOrder(OrderInLayerConstants.EnemyTowerBack + OrderInLayerConstants.HealthBars);
            tower.SetTopWallSortingOrder(OrderInLayerConstants.EnemyTowerFrontWall);
            tower.SetShadow(shadowSprite.Get());
            tower.SetRoadEffectRoot(roadEffectsRoot);
            tower.Node.SetActive(false);
            return tower;
        }
    }

    /// <param name="index">The stage, counted from 0.</param>
    /// <param name="showNumber">The level number that the player sees.</param>
    public float GetTowerHp(int index, int showNumber)
    {
        if (configService.AdaptiveBalanceEnabled)
            return adaptiveBalanceService.GetTowerHp(index + 1);
        var config = configService.EnemyBaseHpConfig;
        return enemyConfigService.GetTowerCoef(index) * MathF.Pow(config.HealthUpCoef, showNumber - 1) * config.StartHealth * (index + 1);
    }
}
