using System.Numerics;
using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Gameplay.Cameras;
using Zorvel.Gameplay.Level;
using Zorvel.Modes;

namespace Zorvel.Gameplay.Enemies;

/// <inheritdoc/>
public abstract class BaseBossFactory : IBossFactory
{
    [Inject] private readonly Container _container = null!;
    [Inject] private readonly IZorvelRuntimeService _runtimeService = null!;
    [Inject] private readonly IBossConfigService _bossConfigService = null!;
    [Inject] private readonly ShakeCameraService _shakeCameraService = null!;

    protected abstract BossConfig Config { get; }

    /// <summary>What he lacks of his full health when he comes.</summary>
    protected abstract float ReceivedDamage { get; }

    public BaseBoss CreateBoss(float maxXPos, LevelData lvl, int levelShowNumber, ManualSpawn manuallySpawnCallback)
    {
        var template = Config.BossPrefabContainer.Get();
        var place = new Vector2(maxXPos + template.Get<BaseBoss>()!.SpawnDistanceBeforePlayer, lvl.Roads.GetMiddleRoad.TopYPoint);
        var boss = _container.Spawn<BaseBoss>(template, lvl.Node, place);
        var health = Config.Health(levelShowNumber, _bossConfigService.GetBossMaxHpLevel());
        boss.Init(Config, _runtimeService.Tower.Node, _shakeCameraService, health - ReceivedDamage, health);
        // The bar over the battle takes the place of his own.
        boss.HealthView.HealthBar?.Hide();
        boss.HealthView.HealthBar = null;
        if (boss.IsSpawnerForOtherEnemies)
            boss.SetCallbackForEnemiesSpawner(manuallySpawnCallback, _runtimeService.LevelConfig.SimpleEnemiesList);
        return boss;
    }
}
