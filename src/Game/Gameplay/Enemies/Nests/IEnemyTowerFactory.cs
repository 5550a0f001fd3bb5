using Zorvel.Framework.Loading;
using Zorvel.Gameplay.Level;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Makes the enemy towers of a level, hidden until their stages end.</summary>
public interface IEnemyTowerFactory
{
    /// <param name="levelData">The level that they stand in.</param>
    /// <param name="enemyTowers">Their templates, one for each stage.</param>
    /// <param name="showNumber">The level number by which their health grows.</param>
    /// <param name="roadEffectsRoot">What their traces on the road hang on.</param>
    /// <param name="shadowSprite">Their shadow.</param>
    List<EnemyTower> CreateTowers(
        LevelData levelData, IReadOnlyList<AddressableLoadContainerSceneObject> enemyTowers, int showNumber, Node roadEffectsRoot,
        AddressableLoadContainerSprite shadowSprite);
}
