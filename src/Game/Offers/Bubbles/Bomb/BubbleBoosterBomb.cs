/*
 * Decides when the bomb bubble may come, and starts its two states. CanActivate wants enough
 * enemies on the field, and either an activated enemy tower or a tower of the player's that has
 * hardly moved. DistanceCalculator judges the movement, span by span, from what each call feeds
 * it.
 */
using Zorvel.Config;
using Zorvel.Framework.Logging;
using Zorvel.Gameplay.Enemies;
using Zorvel.Gameplay.Level;

namespace Zorvel.Offers.Bubbles;

/// <summary>Comes when a crowd holds the tower up.</summary>
public sealed class BubbleBoosterBomb(
    World world, Container container, IConfigService configService, EnemiesController enemiesController,
    LevelProgressService levelProgressService, IZorvelRuntimeService runtimeService) : BubbleBooster(container)
{
    private readonly BubbleBoosterConfig _config = configService.BubbleBoosterConfig;
    private readonly DistanceCalculator _distanceCalculator =
        new(configService.BubbleBoosterConfig.BoosterBomb_TimeRequired, configService.BubbleBoosterConfig.BoosterBomb_DistanceRequired);

    /// <summary>
    /// Distance is asked first because EnoughDistance also feeds the calculator; the other way
    /// round, &amp;&amp; would leave out the frames with too few enemies.
    /// </summary>
    public override bool CanActivate() => EnoughDistance() && EnoughEnemies();

    public override BubbleBoosterStateMachine Activate(CancellationToken attempt) =>
        Start<BubbleBoosterBombShowUIState, BubbleBoosterBombExplosionState>(attempt);

    private bool EnoughDistance()
    {
        if (enemiesController.CurrentTower.IsActivated)
            return true;
        _distanceCalculator.Measure(world.Clock.Delta, runtimeService.Level.Tower.Mover.DistanceDelta);
        return _distanceCalculator.EnoughDistance;
    }

    private bool EnoughEnemies()
    {
        if (_config.EnemiesRequired(levelProgressService.CurrentStageIndex) is not { } missing)
            return false;
        var enemies = enemiesController.EnemiesList;
        for (var i = 0; i < enemies.Count; i++)
        {
            // Counts down from the required number: with 3 required and 5 enemies, 2 of them
            // ignored, missing ends at 0 and the bubble may come.
            if (!enemies[i].WarriorVariant.NeedToIgnoreForBoosterBomb)
                missing--;
        }
        return missing <= 0;
    }
}

/// <summary>Adds up how far the tower rolls, in one span of time after the other.</summary>
public sealed class DistanceCalculator(float requiredTime, float requiredDistance)
{
    private float _distance;
    private float _timer;

    /// <summary>In the last full span it came no farther than the required distance.</summary>
    public bool EnoughDistance { get; private set; }

    public void Measure(float seconds, float distance)
    {
        _timer += seconds;
        _distance += distance;
        if (_timer < requiredTime)
            return;
        // With 5 seconds and a distance of 2 required, a span that covers 1.5 gives true and one
        // that covers 3 gives false. The answer stands until the next span is full.
        EnoughDistance = _distance <= requiredDistance;
        Log.BubbleBooster.Debug($"Passed Distance {_distance}. Required {requiredDistance}");
        _distance = _timer = 0;
    }
}
