/*
 * Offers a bomb when enough enemies are present and the tower has hardly moved, or the current
 * enemy tower is activated. CanActivate makes the check, and Activate starts the machine that
 * shows the bubble and then explodes it.
 */
using Zorvel.Config;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;
using Zorvel.Modes;

namespace Zorvel.Gameplay.Abilities.Bubbles;

/// <summary>Comes when a crowd holds the tower up.</summary>
public sealed class BubbleBoosterBomb(
    World world, Container container, IConfigService configService, EnemiesController enemiesController,
    LevelProgressService levelProgressService, IZorvelRuntimeService runtimeService) : BubbleBooster(container)
{
    private readonly BubbleBoosterConfig _config = configService.BubbleBoosterConfig;
    private readonly DistanceCalculator _distanceCalculator =
        new(configService.BubbleBoosterConfig.BoosterBomb_TimeRequired, configService.BubbleBoosterConfig.BoosterBomb_DistanceRequired);

    /// <summary>
    /// The distance comes first because asking also measures. The other way round, frames with too
    /// few enemies would be missing from the sum.
    /// </summary>
    public override bool CanActivate() => EnoughDistance() && EnoughEnemies();

    public override BubbleBoosterStateMachine Activate(CancellationToken attempt) =>
        Start<BubbleBoosterBombShowUIState, BubbleBoosterBombExplosionState>(attempt);

    private bool EnoughDistance()
    {
        if (enemiesController.CurrentTower.IsActivated)
            return true;
        // The answer is that of the last full span and stays until the next one is complete.
        _distanceCalculator.Measure(world.Clock.Delta, runtimeService.Level.Tower.Mover.DistanceDelta);
        return _distanceCalculator.EnoughDistance;
    }

    private bool EnoughEnemies()
    {
        // Null means no bomb at this stage. Otherwise the number is counted down: with 5 required
        // and 7 enemies, 3 of them ignored, 1 is still missing.
        if (_config.EnemiesRequired(levelProgressService.CurrentStageIndex) is not { } missing)
            return false;
        var enemies = enemiesController.EnemiesList;
        for (var i = 0; i < enemies.Count; i++)
        {
            if (!enemies[i].WarriorVariant.NeedToIgnoreForBoosterBomb)
                missing--;
        }
        return missing <= 0;
    }
}
