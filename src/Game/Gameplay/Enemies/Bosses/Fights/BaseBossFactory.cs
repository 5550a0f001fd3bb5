using System.Numerics;
using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Level;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Makes the boss of the running level. He is loaded and released with that level.</summary>
public abstract class BaseBossFactory
{
    [Inject] private readonly Container _container = null!;
    [Inject] private readonly IBossConfigService _bossConfigService = null!;
    [Inject] private readonly ShakeCameraService _shakeCameraService = null!;

    protected abstract BossConfig ChooseBoss(BuiltLevel level);

    /// <summary>What he lacks of his full health when he comes.</summary>
    protected abstract float ReceivedDamage { get; }

    /// <param name="maxXPos">The right edge of the picture.</param>
    /// <param name="level">He becomes part of it.</param>
    /// <param name="levelShowNumber">The step with which his health grows.</param>
    /// <param name="manuallySpawnCallback">Lets out those whom he brings along.</param>
    public BaseBoss CreateBoss(float maxXPos, BuiltLevel level, int levelShowNumber, ManualSpawn manuallySpawnCallback)
    {
        var config = ChooseBoss(level);
        var template = config.BossPrefabContainer.Get();
        var place = new Vector2(maxXPos + template.Get<BaseBoss>()!.SpawnDistanceBeforePlayer, level.CurrentLvl.Roads.GetMiddleRoad.TopYPoint);
        var boss = _container.Spawn<BaseBoss>(template, level.CurrentLvl.Node, place);
        var health = config.Health(levelShowNumber, _bossConfigService.GetBossMaxHpLevel());
        boss.Init(config, level.Tower.Node, _shakeCameraService, health - ReceivedDamage, health);
        // The bar over the battle takes the place of his own.
        boss.HealthView.HealthBar?.Hide();
        boss.HealthView.HealthBar = null;
        if (boss.IsSpawnerForOtherEnemies)
            boss.SetCallbackForEnemiesSpawner(manuallySpawnCallback, level.LevelConfig.SimpleEnemiesList);
        return boss;
    }
}
