/*
 * Builds one tower for each entry of the config's list and keeps its order, so a tower's place in
 * the result is its stage index. CreateTowers settles the level number once for all of them;
 * Create then spawns each tower, gives it the health from GetTowerHp, its layers, shadow and
 * effect root, and leaves it inactive.
 */
using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework;
using Zorvel.Gameplay.Level;
using Zorvel.Services;
using Zorvel.Services.Balance;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Makes the enemy towers of a level, hidden until their stages end.</summary>
public sealed class EnemyTowerFactory(
    Container container, IConfigService configService, IEnemyConfigService enemyConfigService,
    IAdaptiveBalanceService adaptiveBalanceService, GeneralProgressService generalProgressService)
{
    /// <summary>One for each stage. From some level on they grow no more.</summary>
    public List<EnemyTower> CreateTowers(LevelData level, LevelConfig config)
    {
        // With a lock level of 50, players on level 80 meet towers with the health of level 50.
        // GetTowerHp itself applies no such cap.
        var showNumber = Math.Min(generalProgressService.LevelShowNumber, configService.EnemyBaseHpConfig.LockTowerHealthLevel);
        return [.. config.EnemyTowers.Select(Create)];

        EnemyTower Create(AddressableLoadContainerSceneObject template, int index)
        {
            var tower = container.Spawn<EnemyTower>(template.Get(), level.EnemyTowersParent, level.RoadBottomPoint.Position);
            tower.InitHealth(GetTowerHp(index, showNumber));
            tower.SetSortingOrder(OrderInLayerConstants.EnemyTowerBack);
            tower.HealthView.HealthBar?.SetSortingOrder(OrderInLayerConstants.EnemyTowerBack + OrderInLayerConstants.HealthBars);
            tower.SetTopWallSortingOrder(OrderInLayerConstants.EnemyTowerFrontWall);
            tower.SetShadow(config.VisualElements.EnemyTowerShadowSpriteContainer.Get());
            tower.SetRoadEffectRoot(level.RoadEffectsPool.RoadHitBulletEffectRoot);
            tower.Node.SetActive(false);
            return tower;
        }
    }

    /// <param name="index">The stage, counted from 0.</param>
    /// <param name="showNumber">The level number that the player sees.</param>
    public float GetTowerHp(int index, int showNumber)
    {
        // The adaptive service counts stages from 1 and takes no level number, so the lock has no
        // effect here.
        if (configService.AdaptiveBalanceEnabled)
            return adaptiveBalanceService.GetTowerHp(index + 1);
        var config = configService.EnemyBaseHpConfig;
        // Coefficient 1, HealthUpCoef 1.1, StartHealth 100, level 3 and index 1 give 1.21 * 100 *
        // 2 = 242.
        return enemyConfigService.GetTowerCoef(index) * MathF.Pow(config.HealthUpCoef, showNumber - 1) * config.StartHealth * (index + 1);
    }
}
