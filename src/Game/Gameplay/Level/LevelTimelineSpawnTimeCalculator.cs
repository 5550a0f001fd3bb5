/*
 * Spawns a stage's enemies by adding up fixed steps until the last chosen delay has run out. A due
 * special then takes the place of the randomly weighted kind, and the next delay is read from the
 * stage's curve. A stage of specials only skips this timing and asks the special spawner at each
 * step.
 */
using Zorvel.Data;
using Zorvel.Framework.Builds;
using Zorvel.Framework.Extensions;
using Zorvel.Framework.States;
using Zorvel.Gameplay.Enemies;

namespace Zorvel.Gameplay.Level;

/// <summary>Lets the enemies of a stage come by the clock.</summary>
public sealed class LevelTimelineSpawnTimeCalculator(
    StageData stageData, Action<int> spawnCallback, BaseEnemiesController enemiesController,
    SpecialEnemySpawner specialEnemySpawner, IDebugSettings debugSettings) : IFixedUpdatableState
{
    private float _curveTime;
    private float _timeToSpawnEnemy;
    /// <summary>
    /// Starts at 0, so the first step does not wait.
    /// </summary>
    private float _lastSpawnDelay;

    private float DebugSpawnDelay =>
        debugSettings.Get(DebugConst.SPAWN_DELAY_KEY, false) ? debugSettings.Get(DebugConst.SPAWN_DELAY_VALUE, 0f) : 0;

    public void FixedUpdate()
    {
        if (stageData.SpawnOnlySpecials)
        {
            TrySpawnSpecial();
            return;
        }
        _curveTime += Clock.StepLength;
        _timeToSpawnEnemy += Clock.StepLength;
        if (_timeToSpawnEnemy < _lastSpawnDelay)
            return;
        if (!TrySpawnSpecial())
            spawnCallback(GetRandomWeightedIndex(stageData.EnemiesProbability));
        // A debug delay of 0 or less leaves the choice to the curve.
        _lastSpawnDelay = DebugSpawnDelay is var delay and > 0 ? delay : stageData.SpawnDelay.At(_curveTime);
        _timeToSpawnEnemy = 0;
    }

    /// <summary>Picks a place in a list with the chances that the list gives.</summary>
    public static int GetRandomWeightedIndex(IReadOnlyList<float> weights)
    {
        // Weights 1, 1, 2 compare the first with a draw up to 4, the second with one up to 3, and
        // otherwise give index 2. An empty list gives 0.
        var sum = 0f;
        foreach (var weight in weights)
            sum += weight;
        for (var i = 0; i < weights.Count - 1; i++)
        {
            if (weights[i] > RandomExtensions.GetRandom(0, sum))
                return i;
            sum -= weights[i];
        }
        return Math.Max(weights.Count - 1, 0);
    }

    private bool TrySpawnSpecial()
    {
        if (stageData.SpecialSpawns.Count == 0)
            return false;
        var special = specialEnemySpawner.GetSpecialEnemy(enemiesController.GetAllEnemiesList());
        if (special < 0)
            return false;
        spawnCallback(special);
        return true;
    }
}
