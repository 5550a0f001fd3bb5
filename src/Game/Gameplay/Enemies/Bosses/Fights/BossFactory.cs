using System.Numerics;
using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Level;

namespace Zorvel.Gameplay.Enemies;

/// <summary>Makes the boss of the running level. He is loaded and released with that level.</summary>
public sealed class BossFactory(
    Container container, IBossConfigService bossConfigService, CameraFollowService cameraFollowService, ShakeCameraService shakeCameraService)
{
    /// <param name="config">Who he is.</param>
    /// <param name="level">He becomes part of it.</param>
    /// <param name="levelShowNumber">The step with which his health grows.</param>
    /// <param name="receivedDamage">What he lacks of his full health when he comes.</param>
    /// <param name="manuallySpawnCallback">Lets out those whom he brings along.</param>
    public BaseBoss CreateBoss(BossConfig config, BuiltLevel level, int levelShowNumber, float receivedDamage, ManualSpawn manuallySpawnCallback)
    {
        var template = config.BossPrefabContainer.Get();
        var place = new Vector2(
            cameraFollowService.MaxWorldXPos + template.Get<BaseBoss>()!.SpawnDistanceBeforePlayer, level.CurrentLvl.Roads.GetMiddleRoad.TopYPoint);
        var boss = container.Spawn<BaseBoss>(template, level.CurrentLvl.Node, place);
        var health = config.Health(levelShowNumber, bossConfigService.GetBossMaxHpLevel());
        boss.Init(config, level.Tower.Node, shakeCameraService, health - receivedDamage, health);
        // The bar over the battle takes the place of his own.
        boss.HealthView.HealthBar?.Hide();
        boss.HealthView.HealthBar = null;
        if (boss.IsSpawnerForOtherEnemies)
            boss.SetCallbackForEnemiesSpawner(manuallySpawnCallback, level.LevelConfig.SimpleEnemiesList);
        return boss;
    }
}
