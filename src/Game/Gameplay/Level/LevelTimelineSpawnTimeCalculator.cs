using Zorvel.Data;
using Zorvel.DevTools;
using Zorvel.Framework.States;
using Zorvel.Gameplay.Combat;
using Zorvel.Gameplay.Enemies;

namespace Zorvel.Gameplay.Level;

/// <summary>Lets the enemies of a stage come by the clock.</summary>
public sealed class LevelTimelineSpawnTimeCalculator(
    StageData stageData, Action<int> spawnCallback, BaseEnemiesController enemiesController,
    SpecialEnemySpawner specialEnemySpawner, IDebugSettings debugSettings) : IFixedUpdatableState
{
    private float _curveTime;
    private float _timeToSpawnEnemy;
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
            spawnCallback(GameplayTools.GetRandomWeightedIndex(stageData.EnemiesProbability));
        _lastSpawnDelay = DebugSpawnDelay is var delay and > 0 ? delay : stageData.SpawnDelay.At(_curveTime);
        _timeToSpawnEnemy = 0;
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
